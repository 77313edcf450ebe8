/*
 * Draws the map of an order, with a button on it that calls `refresh`. The three positions of the
 * order are turned into spots here, and these go both to the map's view and to `getMarkers`, which
 * decides who gets a marker.
 */
import type {Spot as Position, TradeOrder} from '@/api/trade/order'
import {Icon} from '@/components/common/icon'
import {MapView} from '@/components/common/map-view'
import {Touchable} from '@/components/common/touchable'
import {DEFAULT_LOCATION} from '@/constants/address'
import {themes} from '@/constants/themes'
import {t} from '@/services/intl'
import {toSpot} from '@/utils/spot'
import {getMarkers} from './markers'
import {styles} from './style'

interface Props {
  order: TradeOrder
  refresh: () => unknown
}

const spotOf = (position: Position | null | undefined) => toSpot(position?.lat, position?.lon)

/** Shows the positions in the order. The rider moves only when the order is loaded again. */
export function RiderMap({order, refresh}: Props) {
  const buyer = spotOf(order.receiveAddress?.location)
  const store = spotOf(order.warehouseLocation)
  const rider = spotOf(order.riderPosition)
  // The centre is the first known spot of buyer, store and rider. `fitTo` includes a known rider
  // even in states in which `getMarkers` leaves the rider out.
  return (
    <MapView
      style={styles.map}
      center={buyer ?? store ?? rider ?? DEFAULT_LOCATION}
      fitTo={[rider, store, buyer].filter((spot) => !!spot)}
      markers={getMarkers(order, {buyer, store, rider})}
    >
      <Touchable aria-label={t('order.delivery.refresh')} style={styles.refresh} onPress={() => refresh()}>
        <Icon type="icon-mapRefresh" size={22} color={themes.$colorText} />
      </Touchable>
    </MapView>
  )
}
