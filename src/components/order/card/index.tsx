import {memo} from 'react'
import type {TradeOrder} from '@/api/trade/order'
import {Section} from '@/components/common/section'
import {OrderActions} from '@/components/order/actions'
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
  /** A list gets its orders from `getListedOrders`. */
  order: ListedOrder
  /** "detail": on the order's own page, which has its buttons below. */
  source?: 'manage' | 'detail'
  /** Of another platform: there it is paid and changed. */
  isForeign?: boolean
  /** Shows what has become of the order, after so many milliseconds. */
  refreshData: (delay?: number) => unknown
}

/** One order: who sells it, what is in it, what it comes to, and what can be done with it. */
export const OrderItem = memo(function OrderItem({order, source = 'manage', isForeign = false, refreshData}: Props) {
  const {displayStatus: status, fulfillmentType: deliveryMode, bondedWarehouse, tradeOrderLineList: lines} = order
  const isListed = source === 'manage'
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
        lines={isListed ? lines?.filter(({groupType}) => groupType !== 'GROUP_CHILD') : lines}
        order={order}
        source={source}
        onPress={isListed ? () => openOrder(order, isForeign) : undefined}
      />
      {isListed && (
        <>
          <Summary order={order} />
          <Hints order={order} refreshData={refreshData} />
          {!isForeign && !order.archivedTime && (
            <OrderActions order={order} source="manage" refreshData={refreshData} />
          )}
          {isForeign && order.salesPlatform === 'ALIPAY' && (
            <Text style={styles.platform}>{t('trade.order.fromPlatform', {platform: t('trade.pay.Alipay')})}</Text>
          )}
        </>
      )}
    </Section>
  )
})

function openOrder({id: orderId, archivedTime, tradeSource}: TradeOrder, isForeign: boolean) {
  NavigationService.navigate('OrderDetail', {
    orderId,
    ...(archivedTime && {archivedTime}),
    ...(isForeign && {hiddenOperations: true}),
  })
  // Its page asks for it in the mall where it was bought.
  if (tradeSource?.channel?.code === 'INTERNAL') void enterInternalMall()
}
