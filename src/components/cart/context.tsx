import {createContext, use, useMemo, useRef, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {replaceEqualDeep} from '@tanstack/react-query'
import {RequestError} from '@/api/request'
import {postApiTradeCartRender} from '@/api/trade/cart'
import type {CalculatedCart, CartCommonParams} from '@/api/trade/cart'
import type {RequestOptions} from '@/api/types'
import {forgetUnanswered} from '@/components/product/add-cart/use-add-to-cart'
import {DEFAULT_LOCATION} from '@/constants/address'
import {useCartCommonParams} from '@/hooks/use-cart-common-params'
import {createPendingChanges} from '@/hooks/use-debounced-action'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useRouteParams} from '@/hooks/use-route-params'
import {useStillShown} from '@/hooks/use-still-shown'
import {useTellFailure} from '@/hooks/use-tell-failure'
import {createCartCheck} from '@/services/checkout/cart-check'
import {getCommonData, refresh, shopperIdOf, useCommonData} from '@/services/common-data'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** "O2O" shows the goods of nearby stores. `shopId` limits the cart to one shop. */
    Cart: {businessType?: string; shopId?: number}
  }
}

/**
 * The operations of a cart. This context never changes, so a line that reads it isn't drawn again with every change of
 * the cart.
 */
interface CartActions {
  /**
   * Sends a change and shows the cart that the backend returns. If it fails, the request layer has shown the message,
   * and the cart is loaded again, because another phone may have changed it.
   *
   *     await change((common) => postApiTradeCartUpdateQuantity({...common, cartLines: [{id, skuQty}]}))
   */
  change: (request: (common: CartCommonParams) => Promise<CalculatedCart | null>) => Promise<void>
  reload: () => Promise<void>
  /**
   * Waits for all changes, even those that a quantity field hasn't sent yet, and returns the newest cart. It returns
   * `undefined` if one of them is refused, and once after a change without an answer, so that the buyer first sees the
   * cart as it is.
   */
  settle: () => Promise<CalculatedCart | undefined>
  /** The cart is the tab's page, so there is nothing to go back to. */
  isInTab: boolean
  businessType: 'O2O' | 'B2C'
}

interface CartState {
  /** `undefined` until the first answer. Lines that an answer didn't change stay the same objects. */
  cart: CalculatedCart | undefined
  isChanging: boolean
  /** The cart failed to load, and there is no older one to show. */
  error: unknown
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

const check = createCartCheck()

/** The state of one cart. Each page with a cart has its own provider. */
export function CartProvider({isInTab = false, children}: PropsWithChildren<{isInTab?: boolean}>) {
  const {shopId, businessType} = useRouteParams<'Cart'>({shopId: 'number'})
  const common = useCartCommonParams(shopId)
  const [cart, setCart] = useState<CalculatedCart>()
  const [changes, setChanges] = useState(0)
  const [error, setError] = useState<unknown>()

  const shopperId = shopperIdOf(useCommonData())
  const [ownerId, setOwnerId] = useState(shopperId)
  if (shopperId !== ownerId) {
    setOwnerId(shopperId)
    setCart(undefined)
    setError(undefined)
  }

  useTellFailure(error)

  // The numbers of the newest request and of the newest one that was answered, and how many have failed.
  const requests = useRef({sent: 0, shown: 0, failed: 0})
  const latest = useRef(cart) // The newest answer, which may not be drawn yet.

  /**
   * Sends a request and shows its answer, unless a later request was answered first. Returns `false` if the cart on the
   * screen may differ from the backend's.
   */
  const ask = usePersistFn(async (request: Change, isForChange = false) => {
    const number = ++requests.current.sent
    setError(undefined)
    try {
      const answer = await request(common)
      if (!answer) return false // The change was made, but nobody knows what the cart costs now.
      if (shopperIdOf(getCommonData()) !== shopperId || number < requests.current.shown) return false
      requests.current.shown = number
      latest.current = replaceEqualDeep(latest.current, answer)
      setCart(latest.current)
      forgetUnanswered()

      if (shopperId && cart && answer.group?.totalLineCnt !== cart.group?.totalLineCnt) void refresh('cartCount')
      return true
    } catch (reason) {
      if (!(reason instanceof RequestError)) console.error(reason)
      if (number === requests.current.sent) setError(reason)
      requests.current.failed++
      if (isForChange) check.follow(reason, shopperId)
      return false
    }
  })

  const isStillShown = useStillShown()
  const actions = useMemo<CartActions>(() => {
    const load = (options?: RequestOptions, isForChange?: boolean) =>
      ask(async (common) => {
        const {longitude: lon, latitude: lat} = DEFAULT_LOCATION
        return (await postApiTradeCartRender({...common, geo: common.location.geo ?? {lon, lat}}, options)) ?? {}
      }, isForChange)
    const {add, finish} = createPendingChanges()
    const sendChange = async (request: Change) => {
      setChanges((count) => count + 1)
      // If changes overlap, or one fails or has no answer, only the backend knows what is in the cart. So it is asked.
      if (!(await ask(request, true))) await load({quiet: true}, true)
      setChanges((count) => count - 1)
    }
    return {
      change: (request) => add(sendChange(request)),
      async settle() {
        const {failed} = requests.current
        await finish()
        const shopper = shopperIdOf(getCommonData())
        if (!check.isNeeded(shopper)) return requests.current.failed === failed ? latest.current : undefined
        if ((await load()) && (await isStillShown())) await check.ask(shopper)
        return undefined
      },
      async reload() {
        await load({failsOnPage: true})
      },
      isInTab,
      businessType: businessType === 'O2O' ? 'O2O' : 'B2C',
    }
  }, [ask, isStillShown, isInTab, businessType])

  const state = useMemo<CartState>(
    () => ({cart, isChanging: changes > 0, error: cart ? undefined : error}),
    [cart, changes, error],
  )
  return (
    <ActionsContext value={actions}>
      <StateContext value={state}>{children}</StateContext>
    </ActionsContext>
  )
}
