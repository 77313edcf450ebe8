import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {useCheckout} from '../context'
import {AddressSection} from './address-section'
import {PickupSection} from './pickup-section'

/** Where the order goes, or where it can be fetched. */
export function DeliverySection() {
  const {method} = useCheckout()
  return method === ORDER_DELIVERY_METHOD.pickup ? <PickupSection /> : <AddressSection />
}
