import {createContext, use, useCallback, useMemo, useRef, useState} from 'react'
import type {PropsWithChildren} from 'react'
import {replaceEqualDeep} from '@tanstack/react-query'
import {difference} from 'es-toolkit/array/difference'
import {RequestError} from '@/api/request'
import {postApiTradeCartRender} from '@/api/trade/cart'
import type {CalculatedCart, CartCommonParams} from '@/api/trade/cart'
import type {RequestOptions} from '@/api/types'
import {noteUnanswered} from '@/components/product/add-cart/use-add-to-cart'
import {DEFAULT_LOCATION} from '@/constants/address'
import {useCartCommonParams} from '@/hooks/use-cart-common-params'
import {asOfNow} from '@/hooks/use-debounced-action'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useRouteParams} from '@/hooks/use-route-params'
import {useStillShown} from '@/hooks/use-still-shown'
import {useTellChange} from '@/hooks/use-tell-change'
import {useTellFailure} from '@/hooks/use-tell-failure'
import {createCartCheck} from '@/services/checkout/cart-check'
import {getCommonData, refresh, shopperIdOf, useCommonData} from '@/services/common-data'
import {useScreenFocusEffect} from '@/services/navigation'
import {createChangeQueue} from './change-queue'
import type {Change, LineChange} from './change-queue'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** "O2O" shows the goods of nearby stores. `shopId` limits the cart to one shop. */
    Cart: {businessType?: string; shopId?: number}
  }
}

interface NewChange<Line extends LineChange> {
  /** The cart shows these at once, until the backend has answered. */
  lines: Line[]
  /** Changes with the same name that have to wait are sent as one. */
  name?: string
  request(common: CartCommonParams, lines: Line[]): Promise<CalculatedCart | null>
}

/**
 * The operations of a cart. This context changes only with the shopper, so a line that reads it isn't drawn again with
 * every change of the cart.
 */
interface CartActions {
  /**
   * Shows a change at once, sends it after those before it, and shows the cart that the backend returns. If it fails, the
   * request layer has shown the message, and the cart is loaded again, because another phone may have changed it.
   */
  change: <Line extends LineChange>(change: NewChange<Line>) => void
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
  /** The changes that the cart doesn't hold yet. */
  changes: readonly Change[]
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

type Request = (common: CartCommonParams) => Promise<CalculatedCart | null>

const check = createCartCheck()

/** The state of one cart. Each page with a cart has its own provider. */
export function CartProvider({isInTab = false, children}: PropsWithChildren<{isInTab?: boolean}>) {
  const {shopId, businessType} = useRouteParams<'Cart'>({shopId: 'number'})
  const common = useCartCommonParams(shopId)
  const [cart, setCart] = useState<CalculatedCart>()
  const [changes, setChanges] = useState<readonly Change[]>([])
  const [error, setError] = useState<unknown>()

  const shopperId = shopperIdOf(useCommonData())
  const [ownerId, setOwnerId] = useState(shopperId)
  if (shopperId !== ownerId) {
    setOwnerId(shopperId)
    setCart(undefined)
    setChanges([])
    setError(undefined)
  }

  useTellFailure(error)

  const forgetUnanswered = useRef(() => {})
  useScreenFocusEffect(
    useCallback(() => {
      forgetUnanswered.current = noteUnanswered()
      return () => {
        forgetUnanswered.current = () => {} // A buyer who leaves before the answer hasn't seen the cart.
      }
    }, []),
  )

  const requests = useRef({
    sent: 0,
    shown: 0, // The number of the newest request whose answer shows.
    failed: 0,
    settled: 0, // How many had failed when the cart was last read after a change.
  })
  const latest = useRef(cart) // The newest answer, which may not be drawn yet.

  /**
   * Sends a request and shows its answer, unless a later request was answered first. Returns `false` if the cart on the
   * screen may differ from the backend's.
   */
  const ask = usePersistFn(async (request: Request, isForChange = false) => {
    const number = ++requests.current.sent
    setError(undefined)
    try {
      const answer = await request(common)
      if (!answer) return false // The change was made, but nobody knows what the cart costs now.
      if (shopperIdOf(getCommonData()) !== shopperId || number <= requests.current.shown) return false
      requests.current.shown = number
      latest.current = replaceEqualDeep(latest.current, answer)
      setCart(latest.current)
      forgetUnanswered.current()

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
  const tellIfChanged = useTellChange()
  const actions = useMemo<CartActions>(() => {
    const load = (options?: RequestOptions, isForChange?: boolean) =>
      ask(async (now) => {
        const {longitude: lon, latitude: lat} = DEFAULT_LOCATION
        return (await postApiTradeCartRender({...now, geo: now.location.geo ?? {lon, lat}}, options)) ?? {}
      }, isForChange)

    const queue = createChangeQueue({
      async read() {
        const {failed} = requests.current
        await load({quiet: true}, true)
        if (failed > requests.current.settled) void tellIfChanged()
        requests.current.settled = failed
      },
      onEnd: (done) => setChanges((all) => difference(all, done)),
    })

    return {
      change({name, lines, request}) {
        const send = asOfNow(async (newest: typeof lines) => {
          if (shopperId && shopperId !== shopperIdOf(getCommonData())) return false // The next person has another cart.
          const isShown = await ask((now) => request(now, newest), true)
          if (isShown) requests.current.shown = requests.current.sent // What was read meanwhile may lack the change.
          return isShown
        })
        const change = {name, lines, send}
        setChanges((all) => [...all, change])
        queue.add(change)
      },
      async settle() {
        const hasFailed = queue.hasFailed()
        const {failed} = requests.current
        await queue.finish()
        const shopper = shopperIdOf(getCommonData())
        if (!check.isNeeded(shopper)) {
          return hasFailed || requests.current.failed !== failed ? undefined : latest.current
        }
        if ((await load()) && (await isStillShown())) await check.ask(shopper)
        return undefined
      },
      async reload() {
        queue.noteReading()
        await load({failsOnPage: true})
      },
      isInTab,
      businessType: businessType === 'O2O' ? 'O2O' : 'B2C',
    }
  }, [ask, isStillShown, tellIfChanged, isInTab, businessType, shopperId])

  const state = useMemo<CartState>(() => ({cart, changes, error: cart ? undefined : error}), [cart, changes, error])
  return (
    <ActionsContext value={actions}>
      <StateContext value={state}>{children}</StateContext>
    </ActionsContext>
  )
}
