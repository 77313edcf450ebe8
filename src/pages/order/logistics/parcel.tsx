import type {FulfillmentPackage} from '@/api/trade/packages'
import {Section} from '@/components/common/section'
import {OrderLineItem} from '@/components/order/line'
import {ExpressCompany} from '@/components/order/logistics/express-company'
import {LogisticsTimeline} from '@/components/order/logistics/tracking-card'

/** What is in a parcel, who carries it, and where it has been. */
export function Parcel({parcel}: {parcel: FulfillmentPackage}) {
  const {fulfillmentProgressList, serviceCode, serviceProvider, logisticsList} = parcel
  const goods = fulfillmentProgressList ?? []
  const lines = goods.flatMap(({tradeOrderLine, actualExecuteQty}) =>
    tradeOrderLine ? {...tradeOrderLine, tradeQty: actualExecuteQty} : [],
  )
  return (
    <>
      {lines.length > 0 && (
        <Section>
          {lines.map((line) => (
            <OrderLineItem key={line.id} line={line} source="detail" />
          ))}
        </Section>
      )}
      {!!serviceCode && <ExpressCompany name={serviceProvider?.name} code={serviceCode} />}
      <LogisticsTimeline nodes={goods[0]?.logisticsList ?? logisticsList ?? []} />
    </>
  )
}
