import {createContext, use, useMemo, useRef, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {replaceEqualDeep} from '@tanstack/react-query'
import {RequestError} from '@/api/request'
import {postApiTradeCartRender} from '@/api/trade/cart'
import type {CartCommonParams, CartRenderResult} from '@/api/trade/cart'
import {DEFAULT_LOCATION} from '@/constants/address'
import {useCartCommonParams} from '@/hooks/use-cart-common-params'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useRouteParams} from '@/hooks/use-route-params'
import {useCommonData} from '@/services/common-data'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** "O2O" asks for the stores' goods. `shopId`: one shop's own cart. */
    Cart: {businessType?: string; shopId?: number}
  }
}

/** What the parts of a cart do with it. It stays the same, so a line that reads it is not drawn anew with the cart. */
interface CartActions {
  /**
   * Sends a change, and shows the cart that comes back. Answers whether it succeeded; a failure has shown its message and
   * leaves the cart as it was.
   *
   *     await change((common) => postApiTradeCartUpdateQuantity({...common, cartLines: [{id, skuQty}]}))
   */
  change: (request: (common: CartCommonParams) => Promise<CartRenderResult | null>) => Promise<boolean>
  /** Asks for the cart anew. */
  reload: () => Promise<boolean>
  /** The cart's tab, not a page over it. */
  isInTab: boolean
  businessType: 'O2O' | 'B2C'
}

interface CartState {
  /** None before the first answer. Lines that an answer didn't change are the same records as before. */
  cart: CartRenderResult | undefined
  /** A change is under way. */
  isLoading: boolean
  /** There is no cart to show: it failed to load. */
  isError: boolean
}

const ActionsContext = createContext<CartActions | undefined>(undefined)
const StateContext = createContext<CartState | undefined>(undefined)

function useProvided<Value>(value: Value | undefined) {
  if (!value) throw new Error('There is no CartProvider above.')
  return value
}

export const useCartActions = () => useProvided(use(ActionsContext))
export const useCart = () => useProvided(use(StateContext))

/** Each screen with a cart has its own. */
export function CartProvider({isInTab = false, children}: PropsWithChildren<{isInTab?: boolean}>) {
  const {shopId, businessType} = useRouteParams<'Cart'>({shopId: 'number'})
  const getCommonParams = useCartCommonParams()
  const [cart, setCart] = useState<CartRenderResult>()
  const [underWay, setUnderWay] = useState(0)
  const [isError, setError] = useState(false)

  const {id: userId} = useCommonData().user
  const [ownerId, setOwnerId] = useState(userId)
  if (userId !== ownerId) {
    setOwnerId(userId)
    setCart(undefined)
  }

  // Answers can overtake each other. The one to the change that was sent last tells how the cart stands.
  const turns = useRef({begun: 0, taken: 0})

  const change = usePersistFn<[Parameters<CartActions['change']>[0]], Promise<boolean>>(async (request) => {
    const turn = ++turns.current.begun
    setUnderWay((count) => count + 1)
    try {
      const answer = await request(getCommonParams(shopId))
      if (turn > turns.current.taken) {
        turns.current.taken = turn
        setCart((old) => replaceEqualDeep(old, answer ?? {}))
        setError(false)
      }
      return true
    } catch (error) {
      if (!(error instanceof RequestError)) console.error(error)
      setError(true)
      return false
    } finally {
      setUnderWay((count) => count - 1)
    }
  })

  const actions = useMemo<CartActions>(
    () => ({
      change,
      reload: () =>
        change((common) => {
          const {longitude: lon, latitude: lat} = DEFAULT_LOCATION
          return postApiTradeCartRender({...common, geo: common.location.geo ?? {lon, lat}})
        }),
      isInTab,
      businessType: businessType === 'O2O' ? 'O2O' : 'B2C',
    }),
    [change, isInTab, businessType],
  )
  const state = useMemo<CartState>(
    () => ({cart, isLoading: underWay > 0, isError: isError && !cart}),
    [cart, underWay, isError],
  )
  return (
    <ActionsContext value={actions}>
      <StateContext value={state}>{children}</StateContext>
    </ActionsContext>
  )
}
