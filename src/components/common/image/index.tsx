import type {PropsWithChildren} from 'react'
import {StyleSheet, View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {Image} from '@/kit/image'
import type {ImageProps} from '@/kit/image'

/** The kit's `Image` with the shop's placeholder. */
export const CommonImage = (props: ImageProps) => (
  <Image defaultSource={require('@/images/not-found.webp')} {...props} />
)

interface ImageBackgroundProps extends PropsWithChildren<Pick<ImageProps, 'source'>> {
  style?: StyleProp<ViewStyle>
}

/** Draws its children on a picture that covers the whole view. */
export const CommonImageBackground = ({source, style, children}: ImageBackgroundProps) => (
  <View style={style}>
    <Image source={source} resizeMode="cover" style={StyleSheet.absoluteFill} />
    {children}
  </View>
)
