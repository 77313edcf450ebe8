/*
 * Shows the pickup store or else the delivery address, depending on the method that the checkout
 * currently uses.
 */
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {useCheckout} from '../context'
import {AddressSection} from './address-section'
import {PickupSection} from './pickup-section'

export function DeliverySection() {
  const {method} = useCheckout()
  return method === ORDER_DELIVERY_METHOD.pickup ? <PickupSection /> : <AddressSection />
}
