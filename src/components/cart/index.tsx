/*
 * Chooses what the cart page shows from what `useCart` holds: the goods if there is a cart, else
 * the error with a retry, else a skeleton. As the cart is asked for first, an error beside an
 * existing cart doesn't hide the goods. `useReload` triggers the loading, and the result comes
 * back through the context.
 */
import {useCallback} from 'react'
import {CustomerBand} from '@/components/common/customer-band'
import {LoadFailed} from '@/components/common/load-failed'
import {Skeleton} from '@/components/common/skeleton'
import {useCartCommonParams} from '@/hooks/use-cart-common-params'
import {useReadAgain} from '@/hooks/use-read-again'
import {useRouteParams} from '@/hooks/use-route-params'
import {shopperIdOf, useCommonData} from '@/services/common-data'
import {useScreenFocusEffect} from '@/services/navigation'
import {useCart, useCartActions} from './context'
import {Goods} from './goods'
import {CartHeader} from './rows/cart-header'
import {styles} from './style'
import {LoginRow} from './toolbar'

/** The whole cart without a page's frame. It needs a `CartProvider` above it. */
export function Cart({from}: {from?: 'internal'}) {
  const {user} = useCommonData()
  const {cart, error} = useCart()
  const {reload} = useCartActions()
  useReload()
  const {totalLineCnt, platformCartCouponList: coupons} = cart?.group ?? {}
  const isInternal = from === 'internal'
  // A cart with zero lines passes `null` for the coupons, whereas a cart that hasn't loaded yet
  // passes `undefined`.
  return (
    <>
      <CartHeader coupons={totalLineCnt === 0 ? null : coupons} isInternal={isInternal} />
      <CustomerBand />
      {!user.id && <LoginRow />}
      {cart ? (
        <Goods isInternal={isInternal} />
      ) : error ? (
        <LoadFailed error={error} onRetry={() => void reload()} />
      ) : (
        <Skeleton kind="products" style={styles.skeleton} />
      )}
    </>
  )
}

/** Loads the cart whenever the page is shown or read again, and when the shopper or the delivery area changes. */
function useReload() {
  const {reload} = useCartActions()
  const shopperId = shopperIdOf(useCommonData())
  const {shopId} = useRouteParams<'Cart'>({shopId: 'number'})
  // As a string the values are compared by content, so a new params object with the same fields
  // causes no reload.
  const reloadKey = JSON.stringify([shopperId, useCartCommonParams(shopId)])
  // The callback doesn't read `reloadKey`. It is a dependency so that a new shopper or area yields
  // a new callback, which makes the effect run again.
  useScreenFocusEffect(useCallback(() => void reload(), [reload, reloadKey]))
  useReadAgain(reload)
}
