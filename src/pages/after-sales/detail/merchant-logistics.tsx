/*
 * Links to the tracking of an exchange's parcel, once there is an order for it and the shop no
 * longer has to ship.
 */
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import type {PackageSearchQuery} from '@/api/trade/packages'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

/**
 * These statuses only decide on the hint. The row itself stays after the parcel has come, so it
 * can still be tracked.
 */
const ON_ITS_WAY = ['WAITING_FOR_BUYER_CONFIRMED', 'BUYER_RECEIVING']

/** The parcel with the goods that the shop sends in exchange. */
export function MerchantLogistics({afterSale}: {afterSale: ReverseTradeOrder}) {
  const {derivativeTradeOrderId: tradeOrderId, reverseTradeOrderStatus: status} = afterSale
  if (!tradeOrderId || status === 'WAITING_FOR_SELLER_SHIP') return null
  // The route takes the query as one string: an id of 5 becomes {"tradeOrderId":5}.
  const sid = JSON.stringify({tradeOrderId} satisfies PackageSearchQuery)
  return (
    <Section>
      <InfoRow
        label={t('trade.afterSales.merchantLogistics')}
        hint={ON_ITS_WAY.includes(status ?? '') && t('common.orderTip.packageIsComing')}
        onPress={() => NavigationService.navigate('OrderLogistics', {sid})}
      />
    </Section>
  )
}
