import {useState} from 'react'
import type {PropsWithChildren} from 'react'
import {Pressable, View} from 'react-native'
import type {ImageStyle, StyleProp, ViewStyle} from 'react-native'
import type {GotoPage, Picture} from '@/design/engine/types'
import {Image} from '@/kit/image'
import type {ImageProps} from '@/kit/image'
import {t} from '@/services/intl'
import {pictureSource, scaleSize} from '@/utils/scale'
import {createStyle} from '@/utils/style'
import {positiveOr} from './settings'
import type {Numeric} from './settings'

export interface Link {
  link?: string
  /** The text for screen readers. */
  title?: string
}

export type LinkedPicture = Picture & Link

export interface Shape {
  /** The width divided by the height. */
  _rate?: Numeric
}

export function heightAt(width: number, picture?: Shape) {
  const rate = positiveOr(picture?._rate, 0)
  return rate ? width / rate : scaleSize(200)
}

interface Size {
  /** The width in which the picture is loaded. */
  width?: number
  height: number
}

type DesignPictureProps = Picture & Size & Pick<ImageProps, 'resizeMode' | 'alt'> & {style: StyleProp<ImageStyle>}

/**
 * An operator's picture. "Not found" is shown only after a failure. Shown earlier, it would flash before each banner.
 */
export function DesignPicture({src, width, height, resizeMode = 'stretch', style, alt}: DesignPictureProps) {
  const [failed, setFailed] = useState<string>()
  const isMissing = !src || src === failed
  return (
    <Image
      source={pictureSource({src: isMissing ? '' : src, width, height})}
      resizeMode={isMissing ? 'contain' : resizeMode}
      loading="eager" // A browser would load a slide only when it moves into view.
      alt={alt}
      style={[style, isMissing && styles.missing]}
      onError={() => isMissing || setFailed(src)}
    />
  )
}

type LinkAreaProps = PropsWithChildren<Link & {gotoPage: GotoPage; style?: StyleProp<ViewStyle>}>

export function LinkArea({link, title, gotoPage, style, children}: LinkAreaProps) {
  if (!link) return <View style={style}>{children}</View>
  return (
    <Pressable
      role="link"
      aria-label={title || t('design.image.open')}
      style={({pressed}) => [style, pressed && styles.pressed]}
      onPress={() => gotoPage(link)}
    >
      {children}
    </Pressable>
  )
}

type PressablePictureProps = Omit<LinkAreaProps, keyof Link> & Size & {picture?: LinkedPicture}

/** A picture that fills the place that `style` gives it, and opens its link. Children lie over the picture. */
export function PressablePicture({picture, width, height, children, ...area}: PressablePictureProps) {
  const {src, link, title} = picture ?? {}
  return (
    <LinkArea {...area} {...{link, title}}>
      <DesignPicture {...{src, width, height}} alt={link ? undefined : title} style={styles.filling} />
      {children}
    </LinkArea>
  )
}

const styles = createStyle({
  filling: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  missing: {backgroundColor: '$colorBackground'},
  pressed: {opacity: 0.85},
})
