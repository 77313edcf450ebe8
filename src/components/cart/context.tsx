import {createContext, use, useMemo, useRef, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {replaceEqualDeep} from '@tanstack/react-query'
import {isUnanswered, RequestError} from '@/api/request'
import {postApiTradeCartRender} from '@/api/trade/cart'
import type {CartCommonParams, CartRenderResult} from '@/api/trade/cart'
import type {RequestOptions} from '@/api/types'
import {DEFAULT_LOCATION} from '@/constants/address'
import {useCartCommonParams} from '@/hooks/use-cart-common-params'
import {createPendingChanges} from '@/hooks/use-debounced-action'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useRouteParams} from '@/hooks/use-route-params'
import {getCommonData, refresh, shopperIdOf, useCommonData} from '@/services/common-data'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** "O2O" asks for the stores' goods. `shopId`: one shop's own cart. */
    Cart: {businessType?: string; shopId?: number}
  }
}

/** What the parts of a cart do with it. It stays the same, so a line that reads it is not drawn anew with the cart. */
interface CartActions {
  /**
   * Sends a change, and shows the cart that comes back. A failure has shown its message, and leaves the cart as it was.
   *
   *     await change((common) => postApiTradeCartUpdateQuantity({...common, cartLines: [{id, skuQty}]}))
   */
  change: (request: (common: CartCommonParams) => Promise<CartRenderResult | null>) => Promise<void>
  /** Asks for the cart anew. */
  reload: () => Promise<void>
  /**
   * Waits for every change, also for one that a field is about to send. Answers the cart as it is then, or nothing if a
   * change has failed: the buyer sees first what has become of it.
   */
  settle: () => Promise<CartRenderResult | undefined>
  /** The cart's tab, not a page over it. */
  isInTab: boolean
  businessType: 'O2O' | 'B2C'
}

interface CartState {
  /** None before the first answer. Lines that an answer didn't change are the same records as before. */
  cart: CartRenderResult | undefined
  /** A change is under way. */
  isChanging: boolean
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

type Change = Parameters<CartActions['change']>[0]

/** Each screen with a cart has its own. */
export function CartProvider({isInTab = false, children}: PropsWithChildren<{isInTab?: boolean}>) {
  const {shopId, businessType} = useRouteParams<'Cart'>({shopId: 'number'})
  const common = useCartCommonParams(shopId)
  const [cart, setCart] = useState<CartRenderResult>()
  const [changes, setChanges] = useState(0)
  const [isError, setError] = useState(false)

  const shopperId = shopperIdOf(useCommonData())
  const [ownerId, setOwnerId] = useState(shopperId)
  if (shopperId !== ownerId) {
    setOwnerId(shopperId)
    setCart(undefined)
    setError(false)
  }

  const turns = useRef({begun: 0, shown: 0, failed: 0})
  const latest = useRef(cart) // the next drawing shows it

  /**
   * Shows the answer, unless it has been overtaken by that to a later request. False: what is shown may not be what the
   * backend holds.
   */
  const ask = usePersistFn(async (request: Change) => {
    const turn = ++turns.current.begun
    setError(false)
    try {
      const answer = await request(common)
      if (shopperIdOf(getCommonData()) !== shopperId || turn < turns.current.shown) return false
      turns.current.shown = turn
      latest.current = replaceEqualDeep(latest.current, answer ?? {})
      setCart(latest.current)

      if (shopperId && cart && answer?.group?.totalLineCnt !== cart.group?.totalLineCnt) void refresh('cartCount')
      return true
    } catch (error) {
      if (!(error instanceof RequestError)) console.error(error)
      if (turn === turns.current.begun) setError(true)
      turns.current.failed++
      return !isUnanswered(error)
    }
  })

  const actions = useMemo<CartActions>(() => {
    const render = (options?: RequestOptions) =>
      ask((common) => {
        const {longitude: lon, latitude: lat} = DEFAULT_LOCATION
        return postApiTradeCartRender({...common, geo: common.location.geo ?? {lon, lat}}, options)
      })
    const {add, finish} = createPendingChanges()
    const make = async (request: Change) => {
      setChanges((count) => count + 1)
      // The backend may have taken up overlapping changes in another order, or one that it never answered.
      if (!(await ask(request))) await render({quiet: true})
      setChanges((count) => count - 1)
    }
    return {
      change: (request) => add(make(request)),
      async settle() {
        const {failed} = turns.current
        await finish()
        return turns.current.failed === failed ? latest.current : undefined
      },
      async reload() {
        await render()
      },
      isInTab,
      businessType: businessType === 'O2O' ? 'O2O' : 'B2C',
    }
  }, [ask, isInTab, businessType])

  const state = useMemo<CartState>(
    () => ({cart, isChanging: changes > 0, isError: isError && !cart}),
    [cart, changes, isError],
  )
  return (
    <ActionsContext value={actions}>
      <StateContext value={state}>{children}</StateContext>
    </ActionsContext>
  )
}
