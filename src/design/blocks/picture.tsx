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
  /** What screen readers say. */
  title?: string
}

export type LinkedPicture = Picture & Link

export interface Shape {
  /** Width by height. */
  _rate?: Numeric
}

/** How high a picture is that fills this width. */
export function heightAt(width: number, picture?: Shape) {
  const rate = positiveOr(picture?._rate, 0)
  return rate ? width / rate : scaleSize(200)
}

interface Size {
  /** What the picture is asked for in. */
  width?: number
  height: number
}

type DesignPictureProps = Picture & Size & Pick<ImageProps, 'resizeMode' | 'alt'> & {style: StyleProp<ImageStyle>}

/** A picture of the operator's. "Not found" shows only when that is so: before a banner it would flash. */
export function DesignPicture({src, width, height, resizeMode = 'stretch', style, alt}: DesignPictureProps) {
  const [failed, setFailed] = useState<string>()
  const isMissing = !src || src === failed
  return (
    <Image
      source={pictureSource({src: isMissing ? '' : src, width, height})}
      resizeMode={isMissing ? 'contain' : resizeMode}
      loading="eager" // a browser would wait until a slide is moving in
      alt={alt}
      style={[style, isMissing && styles.missing]}
      onError={() => isMissing || setFailed(src)}
    />
  )
}

type LinkAreaProps = PropsWithChildren<Link & {gotoPage: GotoPage; style?: StyleProp<ViewStyle>}>

/** Opens its link. Without one it is no button. */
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

/** A picture that fills the place which `style` gives it, and opens its link. Children lie over it. */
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
