import {memo} from 'react'
import {useCheckout} from '../context'
import {ShopOrder} from './shop-order'

/** `memo` keeps the orders from being redrawn while a request is under way. */
export const ShopOrders = memo(function ShopOrders() {
  const {orders} = useCheckout()
  return orders.map((order, index) => <ShopOrder key={order.shop?.id ?? index} order={order} index={index} />)
})
