import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {LoadFailed} from '@/components/common/load-failed'
import {later} from '@/platform/later'
import type {MapProps} from '@/platform/map-view/types'
import {createStyle} from '@/utils/style'

interface Props extends MapProps {
  style?: StyleProp<ViewStyle>
  /** Drawn over the map. */
  children?: ReactNode
}

// The phone's map in map.tsx, the browser's in map.web.tsx.
const Map = later(() => import('@/platform/map-view/map'), {
  failed: (_, retry) => <LoadFailed size="small" onRetry={retry} />,
})

/** A map with markers. It needs a height. */
export const MapView = ({style, ...props}: Props) => (
  <View style={[styles.ground, style]}>
    <Map {...props} />
  </View>
)

// Like the map itself: nothing flashes when it comes. What lies on it stays in its own layers.
const styles = createStyle({ground: {overflow: 'hidden', zIndex: 0, backgroundColor: '#F3F1EB'}})
