import {memo} from 'react'
import {useCheckout} from '../context'
import {ShopOrder} from './shop-order'

/** What each shop sells, with what is chosen for it. It isn't drawn anew while the backend is only being asked. */
export const ShopOrders = memo(function ShopOrders() {
  const {orders} = useCheckout()
  return orders.map((order, index) => <ShopOrder key={order.shop?.id ?? index} order={order} index={index} />)
})
