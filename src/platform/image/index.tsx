import {Image} from 'expo-image'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import type {CachedImageProps} from './types'

export const CachedImage = ({isZoomable, ...props}: CachedImageProps) =>
  isZoomable ? <ZoomableImage {...props} /> : <Image {...props} placeholderContentFit="contain" />

// The print on a prescription stays readable. More pixels would cost too much memory, because a gallery keeps five
// pictures. A page of A4 takes 24 MB.
const ZOOMABLE_WIDTH_PX = 2048

/**
 * `expo-image` shrinks each picture to the size of its view, so this view is laid out larger and drawn smaller. The
 * `transform` is on the parent, because on iPhones the size that `expo-image` measures includes its own `transform`.
 * `allowDownscaling={false}` would keep all pixels, but then a huge picture crashes the app on Android.
 */
function ZoomableImage({style, ...props}: CachedImageProps) {
  const {width, scale} = useWindowDimensions()
  const times = Math.max(1, ZOOMABLE_WIDTH_PX / (width * scale))
  const side = `${100 * times}%` as const
  return (
    <View style={[styles.centred, style]}>
      <View style={{width: side, height: side, transform: [{scale: 1 / times}]}}>
        <Image {...props} placeholderContentFit="contain" style={StyleSheet.absoluteFill} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({centred: {justifyContent: 'center', alignItems: 'center'}})
