/*
 * Shows a video with its children on top, and imports the player separately from this module.
 */
import {View} from 'react-native'
import {later} from '../later'
import {loadable} from '../own-endpoints'
import type {VideoViewProps} from './types'

export type {VideoHandle, VideoViewProps} from './types'

const Player = later(() => import('./player'))

/**
 * The key gives each source a new player, whose poster shows again.
 */
export const VideoView = ({source, poster, style, children, ...props}: VideoViewProps) => (
  <View style={style}>
    <Player key={source} source={loadable(source)} poster={poster && loadable(poster)} {...props} />
    {children}
  </View>
)
