import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {MapView} from '@/components/common/map-view'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {useSendOnce} from '@/hooks/use-send-once'
import {Loading} from '@/kit/loading'
import {Toast} from '@/kit/toast'
import type {Spot} from '@/platform/map-view/types'
import {Vector} from '@/platform/vector'
import {t} from '@/services/intl'
import {addPlaceNames, findPhone, locateInBackground} from '@/services/position'
import {styles} from './style'

interface Props {
  center: Spot
  /** Whether the app may move to the phone's place. While somebody fills in an address, a checkout may be open. */
  movesApp: boolean | undefined
  onMove: (center: Spot) => void
}

/** A map under a fixed pin. Moving the map changes the place. */
export function PlaceMap({center, movesApp, onMove}: Props) {
  const [locate, isLocating] = useSendOnce(async () => {
    const find = movesApp ? locateInBackground : findPhone
    const {latitude, longitude} = (await find()) ?? {}
    void addPlaceNames()
    if (latitude && longitude) onMove({latitude, longitude})
    else Toast.info(t('address.poiPicker.notLocated'))
  })
  return (
    <MapView center={center} style={styles.map} onMoveEnd={onMove}>
      <View style={styles.pin}>
        <Vector viewBox="0 0 42 42" paths={PIN} style={styles.drawing} />
      </View>
      <Touchable aria-label={t('item.store.locateMe')} style={styles.locate} onPress={locate}>
        {isLocating ? <Loading size={24} /> : <Icon type="icon-fouce" size={24} color={themes.$colorText} />}
      </Touchable>
    </MapView>
  )
}

// The pin's tip is at 21, 35. `styles.pin` puts this point into the middle of the map.
const PIN = [
  {d: 'M21 32.5a6 2.5 0 1 0 .01 0Z', fill: 'rgba(20, 40, 60, 0.25)'},
  {d: 'M21 35C21 35 33 24 33 14A12 12 0 0 0 9 14C9 24 21 35 21 35Z', fill: '#1296FB'},
  {d: 'M21 9.5a4.5 4.5 0 1 0 .01 0Z', fill: '#FFFFFF'},
]
