/*
 * Shows one parcel: its goods, its carrier and its route. Goods and carrier are left out if their
 * data is missing, while the route is rendered even without nodes.
 */
import type {FulfillmentPackage} from '@/api/trade/packages'
import {Section} from '@/components/common/section'
import {OrderLines} from '@/components/order/line/lines'
import {ExpressCompany} from '@/components/order/logistics/express-company'
import {LogisticsTimeline} from '@/components/order/logistics/tracking-card'
import {packedLines} from '@/pages/order/shared/packed-lines'

export function Parcel({parcel}: {parcel: FulfillmentPackage}) {
  const {fulfillmentProgressList, serviceCode, serviceProvider, logisticsList} = parcel
  // The goods come from the whole progress list, the route from its first entry. The parcel's own
  // `logisticsList` steps in only for null or undefined, not for an empty list.
  const lines = packedLines(fulfillmentProgressList)
  return (
    <>
      {lines.length > 0 && (
        <Section>
          <OrderLines lines={lines} source="detail" />
        </Section>
      )}
      {!!serviceCode && <ExpressCompany name={serviceProvider?.name} code={serviceCode} />}
      <LogisticsTimeline nodes={fulfillmentProgressList?.[0]?.logisticsList ?? logisticsList ?? []} />
    </>
  )
}
