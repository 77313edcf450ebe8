import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {later} from '@/platform/later'
import type {MapProps} from '@/platform/map-view/types'
import {t} from '@/services/intl'
import {createStyle} from '@/utils/style'

interface Props extends MapProps {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const Map = later(() => import('@/platform/map-view/map'), {
  failed: (_, retry) => <LoadFailed size="small" onRetry={retry} />,
})

/** The map needs a height. */
export const MapView = ({style, ...props}: Props) => (
  <View style={[styles.ground, style]}>
    <Map withoutMaps={<NoData kind="addresses" size="small" text={t('common.map.none')} />} {...props} />
  </View>
)

// The background has the map's colour, so nothing flashes when the map appears. `zIndex` keeps the map's own layers
// from covering other elements.
const styles = createStyle({ground: {overflow: 'hidden', zIndex: 0, backgroundColor: '#F3F1EB'}})
