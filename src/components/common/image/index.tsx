import {ImageBackground} from 'react-native'
import type {ImageBackgroundProps} from 'react-native'
import {completeSource, Image} from '@/kit/image'
import type {ImageProps} from '@/kit/image'

/** The kit's `Image` with the shop's placeholder. */
export const CommonImage = (props: ImageProps) => (
  <Image defaultSource={require('@/images/not-found.webp')} {...props} />
)

export const CommonImageBackground = ({source, imageStyle, ...props}: ImageBackgroundProps) => (
  // Without a size, browsers draw one of the app's own pictures as large as its file.
  <ImageBackground {...props} source={completeSource(source)} imageStyle={[fill, imageStyle]} />
)

const fill = {width: '100%', height: '100%'} as const
