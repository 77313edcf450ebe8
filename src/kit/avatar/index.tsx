/*
 * Draws a frame around one content: an icon, a picture or a text, in that order of preference. The
 * size leads to one style for the frame and one for the text, taken from the themed sheet for a
 * name and built on the spot for a number. The frame styles go to both the wrapper and the
 * picture, so the two keep the same shape.
 */
import {View} from 'react-native'
import type {ColorValue, StyleProp, ViewStyle} from 'react-native'
import {KitIcon} from '@/kit/icon'
import type {IconName} from '@/kit/icon'
import {Image} from '@/kit/image'
import type {ImageProps} from '@/kit/image'
import {Text} from '@/kit/text'
import {themed} from '@/kit/theme'
import type {AnyStyle, StyleOverrides} from '@/kit/theme'
import {styles as sheet} from './style'

export interface KitAvatarProps extends Omit<ImageProps, 'source' | 'style'> {
  shape?: 'circle' | 'square'
  size?: 'xs' | 'sm' | 'md' | 'lg' | 'xl' | number
  src?: string | ImageProps['source']
  /** Initials or a name. They show when there is no picture. */
  text?: string
  icon?: IconName
  iconColor?: string
  /** This is ignored unless `size` is a number. */
  fontSize?: number
  fontColor?: string
  backgroundColor?: ColorValue
  borderRadius?: number
  style?: StyleProp<ViewStyle>
  styles?: StyleOverrides<typeof sheet>
}

/**
 * Matches exactly one character: '林' passes, but '小林', 'L' and an empty text don't.
 */
const CHINESE_CHARACTER = /^[\u4E00-\u9FA5]$/

export function KitAvatar({shape = 'circle', size = 'lg', src, defaultSource, text = '', ...props}: KitAvatarProps) {
  const {
    icon,
    iconColor,
    fontSize,
    fontColor = '#ffffff',
    backgroundColor,
    borderRadius,
    style,
    styles,
    ...picture
  } = props
  const look = themed(sheet, styles)
  const isNumber = typeof size === 'number'
  const sizeStyle: AnyStyle = isNumber ? {width: size, height: size} : look[`${size}SizeWrap`]
  const textStyle: AnyStyle = isNumber ? {fontSize, textAlign: 'center'} : look[`${size}SizeText`]
  // These styles follow the size wherever they are used, so a width set through `styles` beats the
  // size. The radius is compared with undefined, so that 0 still gives sharp corners.
  const frame = [
    shape === 'square' ? look.avatarSquareWrap : look.avatarCircleWrap,
    borderRadius !== undefined && {borderRadius},
  ]
  // A default picture is enough on its own, and an empty `src` counts as none.
  const hasPicture = !icon && !!(src || defaultSource)

  const content = () => {
    // With `md` the icon is as large as the text would be, 19.
    if (icon) return <KitIcon name={icon} size={isNumber ? size : textStyle.fontSize} color={iconColor} />
    if (hasPicture) {
      return (
        <Image
          testID="avatar-image"
          {...picture}
          source={typeof src === 'string' ? {uri: src} : src}
          defaultSource={defaultSource}
          style={[sizeStyle, frame]}
        />
      )
    }
    // Only named sizes have a `SingleSizeText` entry. With `md`, '林' goes from 19 to 32.
    const isSingle = !isNumber && CHINESE_CHARACTER.test(text)
    return (
      <Text
        testID="avatar-text"
        numberOfLines={1}
        style={[textStyle, isSingle && look[`${size}SingleSizeText`], {color: fontColor}]}
      >
        {text}
      </Text>
    )
  }
  // `style` comes before the size, so a width in it has no effect, while `backgroundColor` comes
  // last and wins.
  return (
    <View
      testID="avatar-wrapper"
      style={[!icon && !hasPicture && look.ground, style, sizeStyle, frame, !!backgroundColor && {backgroundColor}]}
    >
      {content()}
    </View>
  )
}
