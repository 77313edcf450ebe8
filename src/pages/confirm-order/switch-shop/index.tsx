import {PageContainer} from '@/components/common/page-container'
import {Skeleton} from '@/components/common/skeleton'
import {DISTRIBUTE_MODE, ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import {useLeaveWithoutCheckout} from '@/hooks/use-leave-without-checkout'
import {useCommonPosition, useIsLocating} from '@/hooks/use-common-position'
import {useRouteParams} from '@/hooks/use-route-params'
import {readAddress} from '@/services/address'
import type {CheckoutCommonData} from '@/services/checkout'
import {useCommonData} from '@/services/common-data'
import type {PositionInfo} from '@/services/common-data'
import {t} from '@/services/intl'
import {Stores} from './stores'

declare module '@/services/navigation/types' {
  interface RouteParams {
    PreorderSwitchShop: {
      shopId?: number
      tradeType?: string
      /** The index of the shop's order in the checkout. */
      tradeOrderListIndex?: number
    }
  }
}

export default function SwitchShop() {
  const {
    shopId,
    tradeType,
    tradeOrderListIndex = 0,
  } = useRouteParams<'PreorderSwitchShop'>({
    shopId: 'number',
    tradeOrderListIndex: 'number',
  })
  const {preOrderCommonData: slot} = useCommonData()
  const order = slot?.renderTradeOrderTOList?.[tradeOrderListIndex]
  const {location, loading} = useCommonPosition()
  const isLocating = useIsLocating()
  const address = slot?.selectedAddress ? readAddress(slot.selectedAddress) : undefined
  // Without an address, nothing but the phone's place tells which stores are near.
  const isWaiting = location.isDefault && (address?.latitude ? isLocating : loading)
  useLeaveWithoutCheckout(!!order)

  return (
    <PageContainer title={t('trade.preorder.switchShop.title')}>
      {slot && order && !isWaiting ? (
        <Stores
          order={order}
          currentId={shopId}
          filters={{
            location: placeOfStores(slot, location, address),
            type: shopTypeOf(slot, tradeType),
            shipType: [shipTypeOf(slot, order.rapidDistributeType)],
          }}
        />
      ) : (
        <Skeleton kind="cards" />
      )}
    </PageContainer>
  )
}

/**
 * Riders need a store near the address. Without riders, the buyer goes to a store near the phone, or near the address if
 * the phone hasn't been located.
 */
function placeOfStores(
  {selectedDeliveryMethod: method}: CheckoutCommonData,
  buyer: PositionInfo,
  address?: Pick<PositionInfo, 'latitude' | 'longitude'>,
) {
  const isFromAddress = method === ORDER_DELIVERY_METHOD.quickonline || buyer.isDefault
  const {latitude = null, longitude = null} = isFromAddress && address?.latitude ? address : buyer
  return {lat: latitude, lon: longitude}
}

/** The type of the shops. A trade type ends in it, but the goods may have moved to another type since. */
const shopTypeOf = ({deliveryTypeChangeInfo}: CheckoutCommonData, tradeType = 'NORMAL_SALE_O2O') =>
  deliveryTypeChangeInfo?.afterTradeType ?? tradeType.split('_')[2]

function shipTypeOf({selectedDeliveryMethod: method}: CheckoutCommonData, riders: string | null | undefined) {
  if (method === ORDER_DELIVERY_METHOD.pickup) return DISTRIBUTE_MODE.SELF
  const isByRider = method === ORDER_DELIVERY_METHOD.quickonline
  return isByRider && (riders === 'RAPID' || riders === 'CITY') ? riders : DISTRIBUTE_MODE.EXPRESS
}
