import {View} from 'react-native'
import {later} from '../later'
import type {VideoViewProps} from './types'

export type {VideoHandle, VideoViewProps} from './types'

const Player = later(() => import('./player'))

export const VideoView = ({style, children, ...props}: VideoViewProps) => (
  <View style={style}>
    <Player key={props.source} {...props} />
    {children}
  </View>
)
