/*
 * Turns an order and the known spots into map markers. `bubblesOf` picks from the order's state
 * who gets a bubble and with which words. `getMarkers` then lines up buyer, store and rider, and
 * drops those without a spot. A rider without a bubble isn't drawn at all, so the choice of bubble
 * also decides who is on the map.
 */
import {View} from 'react-native'
import type {TradeOrder} from '@/api/trade/order'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {themes} from '@/constants/themes'
import type {MapMarker, Spot} from '@/platform/map-view/types'
import {t} from '@/services/intl'
import {formatDistance} from '@/utils/distance'
import {styles} from './style'

type Spots = Record<'buyer' | 'store' | 'rider', Spot | undefined>

/** A bubble tells what is happening to the order. It belongs to the store or the rider, whoever has the goods. */
function bubblesOf({displayStatus, distance}: TradeOrder): Partial<Record<keyof Spots, [string, string?]>> {
  // An order with distance 350 passes 0.35 on and shows "350m". If `far` is empty, the bubble has
  // no second text.
  const far = formatDistance(Number(distance) / 1000)
  switch (displayStatus) {
    case 'PICKING':
    case 'PENDING_PICK':
      return {store: [t('order.delivery.preparing')]}
    case 'PENDING_CARRIER_ACCEPT':
      return {store: [t('common.helper.orderPendingCarrierAccept')]}
    case 'PENDING_CARRIER_PICK':
      return {rider: [t('order.delivery.riderToStore'), far && t('order.delivery.toStore', {distance: far})]}
    case 'CARRIER_DELIVERING':
      return {rider: [t('order.delivery.riderToYou'), far && t('order.delivery.toYou', {distance: far})]}
    default:
      return {}
  }
}

export function getMarkers(order: TradeOrder, {buyer, store, rider}: Spots): MapMarker[] {
  const bubbles = bubblesOf(order)
  // Returns a list of one marker or none, so the caller can spread the result without a check.
  const marker = (who: keyof Spots, spot: Spot | undefined, name: string, icon: IconType) => {
    if (!spot) return []
    const [title = name, description] = bubbles[who] ?? []
    const picture = (
      <View style={[styles.marker, who === 'rider' && styles.rider]}>
        <Icon type={icon} size={20} color={who === 'rider' ? themes.$white : themes.$primaryDeep} />
      </View>
    )
    // A bubble stays open for as long as its marker exists, so each state gets a new marker.
    const id = `${who} ${order.displayStatus}`
    return [{id, ...spot, title, description, hasBubble: !!bubbles[who], picture}]
  }
  // The rider's name is empty because a rider is drawn just with a bubble, whose title takes the
  // name's place.
  return [
    ...marker('buyer', buyer, t('order.delivery.buyer'), 'user-home'),
    ...marker('store', store, order.shop?.shopName ?? '', 'outlet-fill'),
    ...(bubbles.rider ? marker('rider', rider, '', 'rider') : []),
  ]
}
