import {ImageBackground} from 'react-native'
import type {ImageBackgroundProps} from 'react-native'
import {completeSource, Image} from '@/kit/image'
import type {ImageProps} from '@/kit/image'

/** A picture as the shop shows it: whole, and with a stand-in while it isn't there. */
export const CommonImage = (props: ImageProps) => (
  <Image defaultSource={require('@/images/not-found.webp')} {...props} />
)

/** A picture with content over it. */
export const CommonImageBackground = ({source, imageStyle, ...props}: ImageBackgroundProps) => (
  // Left alone, the browser draws one of the app's own pictures in the size of its file.
  <ImageBackground {...props} source={completeSource(source)} imageStyle={[fill, imageStyle]} />
)

const fill = {width: '100%', height: '100%'} as const
