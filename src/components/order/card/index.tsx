/*
 * Draws one order as a card, either in a list or on the order's own page. The source decides most
 * of the layout: in a list the card adds a status label, totals, hints and buttons, and a press on
 * a line opens the order's page. On that page only the seller, the warehouse note and the lines
 * remain. What the buyer may claim comes from `offersOf`, and the lines are trimmed to match
 * before `OrderLines` gets them.
 */
import {memo} from 'react'
import type {TradeOrder, TradeOrderLine} from '@/api/trade/order'
import {Section} from '@/components/common/section'
import {OrderActions} from '@/components/order/actions'
import {offersOf} from '@/components/order/actions/operations'
import {OrderLines} from '@/components/order/line/lines'
import {TRADE_TYPE} from '@/constants/order'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {enterInternalMall} from '@/services/shopping-mode'
import {getBuyerOrderStatus} from '@/utils/order-status'
import {CardHeader, StatusLabel} from './header'
import {Hints} from './hints'
import type {ListedOrder} from './listed'
import {Seller} from './seller'
import {styles} from './style'
import {Summary} from './summary'

interface Props {
  order: ListedOrder
  /** "detail" is the order's own page, which has the buttons in its bottom bar. */
  source?: 'manage' | 'detail'
  /** The order belongs to another platform, and is paid and changed there. */
  isOfOtherPlatform?: boolean
  refreshData: (delayMs?: number) => unknown
}

const CLAIM = 'buyerApplyReverse'

/**
 * Makes a copy, because the order object is shared with the other parts of the card and must keep
 * its list. A null list becomes an empty one.
 */
const withoutClaim = (line: TradeOrderLine): TradeOrderLine => ({
  ...line,
  operationList: (line.operationList ?? []).filter(({operation}) => operation !== CLAIM),
})

export const OrderItem = memo(function OrderItem({
  order,
  source = 'manage',
  isOfOtherPlatform = false,
  refreshData,
}: Props) {
  const {displayStatus: status, fulfillmentType: deliveryMode, bondedWarehouse, tradeOrderLineList: lines} = order
  const isListed = source === 'manage'
  // The archive time counts only in a list. On the order's own page the flag does nothing but feed
  // `offersClaim`.
  const hasButtons = !isOfOtherPlatform && !(isListed && order.archivedTime)
  const offersClaim = hasButtons && offersOf(order, source).buttons.some(({code}) => code === CLAIM)
  // Children of a group are hidden in a list, yet the check for a single line below counts the
  // full list. A main line with two children shows as 1 line but counts as 3, so it keeps its own
  // claim button.
  const shownLines = isListed ? lines?.filter(({groupType}) => groupType !== 'GROUP_CHILD') : lines
  return (
    <Section>
      <CardHeader
        title={<Seller order={order} hasLicences={!isListed} />}
        status={isListed && <StatusLabel status={status} label={getBuyerOrderStatus(status, {deliveryMode})} />}
      />
      {order.tradeType === TRADE_TYPE.cbe && !!bondedWarehouse && (
        <Text style={styles.warehouse}>{t('trade.order.cbe.bondedWarehouse', {bondedWarehouse})}</Text>
      )}
      <OrderLines
        // If the order has one line, the order's own button already opens that line's after-sale.
        lines={offersClaim && lines?.length === 1 ? shownLines?.map(withoutClaim) : shownLines}
        order={order}
        source={source}
        onPress={isListed ? () => openOrder(order, isOfOtherPlatform) : undefined}
      />
      {isListed && (
        <>
          <Summary order={order} />
          <Hints order={order} refreshData={refreshData} />
          {hasButtons && <OrderActions order={order} source="manage" refreshData={refreshData} />}
          {isOfOtherPlatform && order.salesPlatform === 'ALIPAY' && (
            <Text style={styles.platform}>{t('trade.order.fromPlatform', {platform: t('trade.pay.Alipay')})}</Text>
          )}
        </>
      )}
    </Section>
  )
})

/**
 * The two optional parameters are left out, not sent as false or null, when they don't apply.
 */
function openOrder({id: orderId, archivedTime, tradeSource}: TradeOrder, isOfOtherPlatform: boolean) {
  NavigationService.navigate('OrderDetail', {
    orderId,
    ...(archivedTime && {archivedTime}),
    ...(isOfOtherPlatform && {hiddenOperations: true}),
  })
  // An order from the staff's mall can only be loaded there, so the order's page must enter that mall.
  if (tradeSource?.channel?.code === 'INTERNAL') void enterInternalMall()
}
