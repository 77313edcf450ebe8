import {createContext, use, useCallback, useMemo, useSyncExternalStore} from 'react'
import type {PropsWithChildren} from 'react'
import {notifyManager} from '@tanstack/react-query'
import {useStore} from 'zustand'
import type {CalculatedCart} from '@/api/trade/cart'
import {noteUnanswered} from '@/components/product/add-cart/use-add-to-cart'
import {useCartCommonParams} from '@/hooks/use-cart-common-params'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useRouteParams} from '@/hooks/use-route-params'
import {useTellChange} from '@/hooks/use-tell-change'
import {useTellFailure} from '@/hooks/use-tell-failure'
import {shopperIdOf, useCommonData} from '@/services/common-data'
import {useScreenFocusEffect} from '@/services/navigation'
import {createOpenCart, lackingAt} from './open-cart'
import {queueOf} from './queue'
import type {Change} from './queue'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** "O2O" shows the goods of nearby stores. `shopId` limits the cart to one shop. */
    Cart: {businessType?: string; shopId?: number}
  }
}

/**
 * The operations of a cart. This context changes only with the shopper, so a line that reads it isn't drawn again with
 * every change of the cart.
 */
interface CartActions extends Pick<ReturnType<typeof createOpenCart>, 'change' | 'settle'> {
  reload: () => Promise<void>
  /** The cart is the tab's page, so there is nothing to go back to. */
  isInTab: boolean
  businessType: 'O2O' | 'B2C'
}

interface CartState {
  /** `undefined` until the first answer. */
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

/** The state of one cart. Each page with a cart has its own provider. */
export function CartProvider({isInTab = false, children}: PropsWithChildren<{isInTab?: boolean}>) {
  const {shopId, businessType} = useRouteParams<'Cart'>({shopId: 'number'})
  const shopperId = shopperIdOf(useCommonData())
  const tellIfChanged = usePersistFn(useTellChange())
  const [queue, open] = useMemo(() => {
    const own = queueOf(shopperId)
    return [own, createOpenCart(own, tellIfChanged)]
  }, [shopperId, tellIfChanged])

  // Draws answers at the same time as `useAnswer` does, because `useTellChange` relies on that.
  const follow = useCallback((draw: () => void) => open.shown.subscribe(notifyManager.batchCalls(draw)), [open])
  const {cart, moment, error} = useSyncExternalStore(follow, open.shown.getState)
  const all = useStore(queue.changes)
  const changes = useMemo(() => lackingAt(moment, all), [moment, all])
  useTellFailure(error)

  useScreenFocusEffect(
    useCallback(() => {
      // A buyer who leaves before the answer hasn't seen the cart.
      const forgetUnanswered = noteUnanswered()
      return open.shown.subscribe((now, before) => now.moment > before.moment && forgetUnanswered())
    }, [open]),
  )

  const common = useCartCommonParams(shopId)
  const reload = usePersistFn(() => open.reload(common))
  const actions = useMemo<CartActions>(() => {
    const {change, settle} = open
    return {change, settle, reload, isInTab, businessType: businessType === 'O2O' ? 'O2O' : 'B2C'}
  }, [open, reload, isInTab, businessType])
  const state = useMemo<CartState>(() => ({cart, changes, error: cart ? undefined : error}), [cart, changes, error])
  return (
    <ActionsContext value={actions}>
      <StateContext value={state}>{children}</StateContext>
    </ActionsContext>
  )
}
