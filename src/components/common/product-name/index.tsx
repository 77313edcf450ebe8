import {useState} from 'react'
import {StyleSheet} from 'react-native'
import type {StyleProp, TextStyle} from 'react-native'
import {Text} from '@/kit/text'
import type {TextProps} from '@/kit/text'
import {withWidth} from '@/platform/width'
import {shorten, withSize} from './shorten'

interface Props extends Pick<TextProps, 'role' | 'accessible'> {
  name: string
  /** The size of the pack. It is added to the name, unless the name already ends with it. */
  size?: string | null | undefined
  lines?: number
  /** Its `fontSize` decides how much of the name fits. The width must come from the card, not from the text. */
  style: StyleProp<TextStyle>
}

/** A product's name on a card. A long name is cut before the size or dose at its end, which always shows. */
export function ProductName({name, size, lines = 2, style, ...props}: Props) {
  const whole = withSize(name, size)
  const fontSize = StyleSheet.flatten(style)?.fontSize ?? 14
  const shortenTo = (width: number) => shorten(whole, size, width / fontSize, lines)
  // Set only if the name has to be changed to fit, so that all other names render once.
  const [width, setWidth] = useState<number>()
  return (
    <Text
      {...props}
      numberOfLines={lines}
      style={style}
      {...withWidth((now) => {
        if (width || shortenTo(now) !== whole) setWidth(now)
      })}
    >
      {/* The inner `Text` is needed, because a text with `numberOfLines` loses its line breaks. */}
      {width ? <Text>{shortenTo(width)}</Text> : whole}
    </Text>
  )
}
