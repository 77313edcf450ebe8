/*
 * Shows how the goods of an after-sale travel back, and tells whether they are on their way at
 * all. The after-sale itself gives the return method. A package search by its id gives the pickup
 * status, the carrier and the tracking number. Two of the rows lead on to the pickup page and to
 * the logistics page.
 */
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {postApiTradeFulfillmentPackagesAllSearch} from '@/api/trade/packages'
import {InfoRow} from '@/components/common/info-row'
import {useAnswer} from '@/hooks/use-answer'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'

const WAYS: Record<string, MessageId | undefined> = {
  SELF_DELIVERY: 'trade.afterSales.selfPickup',
  SF_PICK_UP: 'trade.afterSales.sfPickup',
}

const PICKUPS: Record<string, MessageId | undefined> = {
  WAITING_FOR_PICKUP: 'trade.afterSales.waitingForPickup',
  FAILED_CONTACT_CUSTOMER: 'trade.afterSales.failedContractCustomer',
  CHANGED_PICKUP_TIME: 'trade.afterSales.changedPickupTime',
  DELAYED_PICKUP: 'trade.afterSales.delayedPickup',
  FAILED_PICKUP: 'trade.afterSales.failedPickup',
  CANCELED_PICKUP: 'trade.afterSales.canceledPickup',
  COMPLETED_PICKUP: 'trade.afterSales.completedPickup',
}

const NOTHING_SENT = ['WAITING_FOR_AUDIT_BY_SELLER', 'REVERSE_CANCELED', 'WAITING_FOR_BUYER_RETURN']

/**
 * A missing status becomes an empty string, which is not in the list, so then the type alone
 * decides.
 */
export const isSentBack = ({reverseTradeOrderStatus: status, reverseTradeOrderType: type}: ReverseTradeOrder) =>
  type !== 'SALE_REFUND' && status !== 'WAITING_FOR_SELLER_SHIP' && !NOTHING_SENT.includes(status ?? '')

/**
 * A code that is not in the table gives undefined, so its row shows the label without a value.
 */
const textOf = (names: typeof WAYS, code: string) => {
  const name = names[code]
  return name && t(name)
}

export function ShippingWay({afterSale}: {afterSale: ReverseTradeOrder}) {
  const {id, returnMode, reverseTradeOrderCode} = afterSale
  // Serves twice: as the search for the parcels and, turned into JSON, as the sid of the logistics
  // page.
  const query = {reverseTradeOrderId: id}
  const {data: parcels} = useAnswer(postApiTradeFulfillmentPackagesAllSearch, query)
  // The first parcel stands for the whole return. Without one all three are undefined: the pickup
  // row is hidden, and the carrier rows show without values.
  const {pickupStatus, serviceProvider, serviceCode} = parcels?.[0] ?? {}

  const openPickup = () =>
    NavigationService.navigate('ASPickupDetail', {
      reverseOrderId: id,
      ...(reverseTradeOrderCode && {reverseTradeOrderCode}),
    })
  const track = () => NavigationService.navigate('OrderLogistics', {sid: JSON.stringify(query)})
  return (
    <>
      {!!returnMode && <InfoRow label={t('trade.common.shippingMethod')} value={textOf(WAYS, returnMode)} />}
      {!!pickupStatus && (
        <InfoRow label={t('trade.common.pickupStatus')} value={textOf(PICKUPS, pickupStatus)} onPress={openPickup} />
      )}
      {pickupStatus !== 'WAITING_FOR_PICKUP' && (
        <>
          <InfoRow label={t('common.expressCompany.company')} value={serviceProvider?.name} />
          <InfoRow label={t('common.expressCompany.trackingCode')} value={serviceCode} onPress={track} />
        </>
      )}
    </>
  )
}
