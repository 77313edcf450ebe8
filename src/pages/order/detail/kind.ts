import type {TradeOrder} from '@/api/trade/order'
import {CAMPAIGN_SUB_TYPE, PRESALE_TYPE} from '@/constants/campaign'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {GROUP_PURCHASING_STATUS, TRADE_TYPE} from '@/constants/order'
import {isDelivered} from '@/utils/product'

const COMING = [
  'PENDING_PICK',
  'PICKING',
  'PENDING_CARRIER_ACCEPT',
  'PENDING_CARRIER_PICK',
  'CARRIER_DELIVERING',
  'DELIVERING',
]

const {online, quickonline, pickup} = ORDER_DELIVERY_METHOD

const GROUPS: readonly string[] = Object.values(GROUP_PURCHASING_STATUS)

/** In milliseconds. This is negative if the time is over, and the backend has yet to close the order. */
export const timeToPayOf = ({displayStatus, payDeadlineMillis}: TradeOrder) =>
  displayStatus === 'PENDING_PAY' || displayStatus === 'PENDING_DEPOSIT' ? (payDeadlineMillis ?? 0) : 0

export function kindOf(order: TradeOrder) {
  const {tradeType, displayStatus, fulfillmentType, itemBusinessType, groupPurchasingStatus} = order
  const [first] = order.tradeOrderLineList ?? []
  const isPresale = first?.campaignSubType === CAMPAIGN_SUB_TYPE.presale
  const isService = itemBusinessType === ITEM_BUSINESS_TYPE_DICT.service
  const isPickUp = fulfillmentType === pickup
  return {
    isPresale,
    isService,
    /** The service may have been bought together with goods that are delivered. */
    hasService: !!order.tradeOrderLineList?.some(
      ({shopSku}) => shopSku?.businessType === ITEM_BUSINESS_TYPE_DICT.service,
    ),
    isPickUp,
    /** The buyer pays a deposit first and the balance later. */
    hasDeposit: isPresale && first.preSaleEventType !== PRESALE_TYPE.payAll,
    hasPresaleSteps: isPresale && order.preSaleInfo?.preSaleEventType !== PRESALE_TYPE.payAll,
    isDelivered: (fulfillmentType === online || fulfillmentType === quickonline) && isDelivered(itemBusinessType),
    /** A store nearby is packing or delivering the order. */
    isComing: tradeType === TRADE_TYPE.o2o && !isPickUp && COMING.includes(displayStatus ?? ''),
    isGroup: GROUPS.includes(groupPurchasingStatus ?? ''),
  }
}
