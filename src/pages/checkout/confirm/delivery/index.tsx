import {Section} from '@/components/common/section'
import {useCheckout} from '../context'

/** Where the order goes, or where it can be fetched. */
export function DeliverySection() {
  const {method, contract} = useCheckout()
  return <Section title={`${method} ${contract.selectedAddress?.id}`} />
}
