import {ImageBackground} from 'react-native'
import type {ImageBackgroundProps} from 'react-native'
import {completeSource, Image} from '@/kit/image'
import type {ImageProps} from '@/kit/image'

/** A picture as the shop shows it: whole, and with a stand-in while it isn't there. */
export const CommonImage = (props: ImageProps) => (
  <Image defaultSource={require('@/images/not-found.webp')} {...props} />
)

/** A picture with content over it. */
export const CommonImageBackground = ({source, ...props}: ImageBackgroundProps) => (
  <ImageBackground {...props} source={completeSource(source)} />
)
