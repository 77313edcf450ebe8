/*
 * Opens customer service with a summary of the order, so that the conversation starts with its
 * facts. The carrier has to be looked up first, which takes a request for orders that have been
 * sent. Missing times become empty strings and missing lists become empty lists.
 */
import type {TradeOrder, TradeOrderLine} from '@/api/trade/order'
import {postApiTradeFulfillmentPackagesAllSearch} from '@/api/trade/packages'
import {NavigationService} from '@/services/navigation'

export async function askService(order: TradeOrder, isStillShown: () => Promise<boolean>) {
  const {tradeOrderLineList: lines, timeline, paymentRecord} = order
  const logisticInfo = await findCarrier(order)
  // The lookup can take a while. If the user has left the page by then, customer service must not
  // open over the one they are on.
  if (!(await isStillShown())) return
  NavigationService.navigate('CustomerService', {
    orderCode: order.orderCode,
    order: {
      itemCodes: listOf(lines, ({shopSku}) => shopSku?.shopItem?.itemCode),
      itemNames: listOf(lines, ({shopSku}) => shopSku?.skuName),
      needPayAmt: order.needPayAmt,
      shippingAmt: order.realShippingAmt,
      paidAmt: order.paidAmt,
      createTime: timeline?.orderedTime || '',
      payTime: timeline?.paidTime || '',
      payProductCode: paymentRecord?.map(({payProductCode}) => payProductCode) ?? [],
      note: order.buyerNote,
      activityList: order.activityList ?? [],
      skuTotalCount: order.skuTotalCount,
      logisticInfo,
    },
  })
}

/** Either all lines have the value or none has. */
const listOf = (lines: TradeOrderLine[] | null = [], pick: (line: TradeOrderLine) => string | null | undefined) =>
  lines?.[0] && pick(lines[0]) ? lines.map(pick) : []

/**
 * Orders in other states are not looked up, and their carrier fields stay empty.
 */
const SENT = ['UN_RECEIVED', 'COMPLETE']

/**
 * Only the first parcel is reported, even if there are several. A failed request counts as no
 * parcels, so both fields are then '' and customer service opens all the same.
 */
async function findCarrier({id: tradeOrderId, displayStatus}: TradeOrder) {
  const isSent = SENT.includes(displayStatus ?? '')
  const parcels = isSent ? await postApiTradeFulfillmentPackagesAllSearch({tradeOrderId}).catch(() => null) : null
  const {serviceProvider, serviceCode} = parcels?.[0] ?? {}
  return {serviceName: serviceProvider?.name ?? '', serviceCode: serviceCode ?? ''}
}
