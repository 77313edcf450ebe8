/*
 * Draws the stores around a place as markers and fits the map to them and to the place itself.
 * Pressing a marker only reports the store's id, and the caller decides what follows.
 */
import {View} from 'react-native'
import type {ShopRecord} from '@/api/item/shop'
import {MapView} from '@/components/common/map-view'
import type {MapMarker} from '@/platform/map-view/types'
import {t} from '@/services/intl'
import {toSpot} from '@/utils/spot'
import {styles} from './style'
import type {NamedPlace} from './use-place'

interface Props {
  place: NamedPlace
  stores: readonly ShopRecord[]
  onPick: (id: number) => void
}

export function StoresMap({place, stores, onPick}: Props) {
  const center = {latitude: place.latitude ?? 0, longitude: place.longitude ?? 0}
  // A store without a usable position gives an empty array, so flatMap leaves it out and the
  // others still show.
  const markers = stores.flatMap(({id, name, geoLocation}): MapMarker[] => {
    const spot = toSpot(geoLocation?.lat, geoLocation?.lon)
    return spot ? [{id, title: name, ...spot, onPress: () => onPick(id)}] : []
  })
  const here = {
    id: 'here',
    title: place.name ?? t('address.poiPicker.nearestLocation'),
    ...center,
    picture: <View style={styles.here} />,
  }
  return <MapView center={center} fitTo={[here, ...markers]} markers={[...markers, here]} style={styles.map} />
}
