import {Suspense, lazy} from 'react'
import {View} from 'react-native'
import type {VideoViewProps} from './types'

export type {VideoHandle, VideoViewProps} from './types'

const Player = lazy(() => import('./player'))

export const VideoView = ({style, children, ...props}: VideoViewProps) => (
  <View style={style}>
    <Suspense>
      <Player key={props.source} {...props} />
    </Suspense>
    {children}
  </View>
)
