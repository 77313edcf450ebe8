import type {TradeOrder, TradeOrderLine} from '@/api/trade/order'
import {postApiTradeFulfillmentPackagesAllSearch} from '@/api/trade/packages'
import {NavigationService} from '@/services/navigation'

/** Opens a conversation with the customer service, which then knows the order. */
export async function askService(order: TradeOrder, isStillShown: () => Promise<boolean>) {
  const {tradeOrderLineList: lines, timeline, paymentRecord} = order
  const logisticInfo = await findCarrier(order)
  if (!(await isStillShown())) return
  NavigationService.navigate('CustomerService', {
    type: 'ORDER',
    orderCode: order.orderCode,
    itemCodes: listOf(lines, ({shopSku}) => shopSku?.shopItem?.itemCode),
    itemNames: listOf(lines, ({shopSku}) => shopSku?.skuName),
    needPayAmt: order.needPayAmt ?? undefined,
    shippingAmt: order.realShippingAmt ?? undefined,
    paidAmt: order.paidAmt ?? undefined,
    createTime: timeline?.orderedTime ?? undefined,
    payTime: timeline?.paidTime ?? '',
    payProductCode: JSON.stringify(paymentRecord?.map(({payProductCode}) => payProductCode) ?? []),
    note: order.buyerNote ?? undefined,
    activityList: JSON.stringify(order.activityList ?? []),
    skuTotalCount: order.skuTotalCount ?? undefined,
    logisticInfo,
  })
}

/** If the first line lacks it, so do the others. */
function listOf(lines: TradeOrderLine[] | null = [], pick: (line: TradeOrderLine) => string | null | undefined) {
  return JSON.stringify(lines?.[0] && pick(lines[0]) ? lines.map(pick) : [])
}

const SENT = ['UN_RECEIVED', 'COMPLETE']

async function findCarrier({id: tradeOrderId, displayStatus}: TradeOrder) {
  const isSent = SENT.includes(displayStatus ?? '')
  // Without it the service can still help.
  const parcels = isSent ? await postApiTradeFulfillmentPackagesAllSearch({tradeOrderId}).catch(() => null) : null
  const {serviceProvider, serviceCode} = parcels?.[0] ?? {}
  return {serviceName: serviceProvider?.name ?? '', serviceCode: serviceCode ?? ''}
}
