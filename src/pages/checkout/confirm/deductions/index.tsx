/*
 * Shows the freight from the rendered contract as it stands there, with no sums of its own.
 */
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {useCheckout} from '../context'

/** What counts for all shops together. */
export function PlatformTotals() {
  const {contract} = useCheckout()
  return (
    <Section>
      <InfoRow label="运费" value={contract.shippingAmtExcludeShopDiscount} />
    </Section>
  )
}
