import {useCallback} from 'react'
import {CustomerBand} from '@/components/common/customer-band'
import {LoadFailed} from '@/components/common/load-failed'
import {Skeleton} from '@/components/common/skeleton'
import {useCartCommonParams} from '@/hooks/use-cart-common-params'
import {useIsSlow} from '@/hooks/use-is-slow'
import {useRouteParams} from '@/hooks/use-route-params'
import {Loading} from '@/kit/loading'
import {useCommonData} from '@/services/common-data'
import {useScreenFocusEffect} from '@/services/navigation'
import {useCart, useCartActions} from './context'
import {Goods} from './goods'
import {CartHeader} from './rows/cart-header'
import {styles} from './style'
import {LoginRow} from './toolbar'

interface Props {
  /** In the staff's malls. */
  from?: 'internal'
  /** Leads from an empty cart to the goods of that mall. Without it the way goes to Home. */
  onShop?: () => void
}

/** The whole cart, without a page's frame. It stands in a `CartProvider`. */
export function Cart({from, onShop}: Props) {
  const {user} = useCommonData()
  const {cart, isError} = useCart()
  const {reload} = useCartActions()
  useReload()
  return (
    <>
      <CartHeader />
      <CustomerBand />
      {!user.id && <LoginRow />}
      {cart ? (
        <Goods cart={cart} isInternal={from === 'internal'} onShop={onShop} />
      ) : isError ? (
        <LoadFailed onRetry={() => void reload()} />
      ) : (
        <Skeleton kind="products" style={styles.skeleton} />
      )}
      {cart && <Waiting />}
    </>
  )
}

/** Whenever the screen is shown, and when the cart is another one: it depends on who asks, and on where the goods go to. */
function useReload() {
  const {reload} = useCartActions()
  const {user} = useCommonData()
  const {shopId} = useRouteParams<'Cart'>({shopId: 'number'})
  const occasion = JSON.stringify([user.id, useCartCommonParams(shopId)])
  useScreenFocusEffect(useCallback(() => void reload(), [reload, occasion]))
}

const Waiting = () => <Loading toast visible={useIsSlow(useCart().isChanging)} />
