import {memo} from 'react'
import {useCheckout} from '../context'
import {ShopOrder} from './shop-order'

/** The order of each shop. `memo` keeps the rows from being drawn again while the backend is calculating. */
export const ShopOrders = memo(function ShopOrders() {
  const {orders} = useCheckout()
  return orders.map((order, index) => <ShopOrder key={order.shop?.id ?? index} order={order} index={index} />)
})
