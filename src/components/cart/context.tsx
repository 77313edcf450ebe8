import {createContext, use, useCallback, useMemo, useSyncExternalStore} from 'react'
import type {PropsWithChildren} from 'react'
import {notifyManager} from '@tanstack/react-query'
import {useStore} from 'zustand'
import {noteUnanswered} from '@/components/product/add-cart/use-add-to-cart'
import {useCartCommonParams} from '@/hooks/use-cart-common-params'
import {usePersistFn} from '@/hooks/use-persist-fn'
import {useRouteParams} from '@/hooks/use-route-params'
import {useTellChange} from '@/hooks/use-tell-change'
import {useTellFailure} from '@/hooks/use-tell-failure'
import {shopperIdOf, useCommonData} from '@/services/common-data'
import {useScreenFocusEffect} from '@/services/navigation'
import {createOpenCart, lackingAt} from './open-cart'
import type {OpenCart} from './open-cart'
import {queueOf} from './queue'
import type {CartQueue} from './queue'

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
interface CartActions extends Pick<OpenCart, 'change' | 'settle'> {
  reload: () => Promise<void>
  /** The cart is the tab's page, so there is nothing to go back to. */
  isInTab: boolean
  businessType: 'O2O' | 'B2C'
}

const ActionsContext = createContext<CartActions | undefined>(undefined)
/** The cart of the page and the queue of its shopper. These change only with the shopper, too. */
const StoresContext = createContext<{open: OpenCart; queue: CartQueue} | undefined>(undefined)

function useProvided<Value>(value: Value | undefined) {
  if (!value) throw new Error('There is no CartProvider above.')
  return value
}

export const useCartActions = () => useProvided(use(ActionsContext))

// Draws answers at the same time as `useAnswer` does, because `useTellChange` relies on that.
function useShown({shown}: OpenCart) {
  const follow = useCallback((draw: () => void) => shown.subscribe(notifyManager.batchCalls(draw)), [shown])
  return useSyncExternalStore(follow, shown.getState)
}

/** The newest answer. Its `cart` is `undefined` until the first one. */
export const useCart = () => useShown(useProvided(use(StoresContext)).open)

/** The changes that the answer may lack. Each press draws whoever calls this. */
export function useChangesSince({moment}: ReturnType<typeof useCart>) {
  const changes = useStore(useProvided(use(StoresContext)).queue.changes)
  return useMemo(() => lackingAt(moment, changes), [moment, changes])
}

/** The state of one cart. Each page with a cart has its own provider. */
export function CartProvider({isInTab = false, children}: PropsWithChildren<{isInTab?: boolean}>) {
  const {shopId, businessType} = useRouteParams<'Cart'>({shopId: 'number'})
  const shopperId = shopperIdOf(useCommonData())
  const tellIfChanged = usePersistFn(useTellChange())
  const stores = useMemo(() => {
    const queue = queueOf(shopperId)
    return {queue, open: createOpenCart(queue, tellIfChanged)}
  }, [shopperId, tellIfChanged])
  const {open} = stores
  useTellFailure(useShown(open).error)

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
  return (
    <ActionsContext value={actions}>
      <StoresContext value={stores}>{children}</StoresContext>
    </ActionsContext>
  )
}
