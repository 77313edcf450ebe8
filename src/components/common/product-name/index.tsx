import {useState} from 'react'
import {StyleSheet} from 'react-native'
import type {StyleProp, TextStyle} from 'react-native'
import {Text} from '@/kit/text'
import type {TextProps} from '@/kit/text'
import {shorten, withSize} from './shorten'

interface Props extends Pick<TextProps, 'role' | 'accessible'> {
  name: string
  /** The size of the pack. It stands behind the name, unless the merchant has written it there already. */
  size?: string | null | undefined
  lines?: number
  /** Its `fontSize` tells how much of the name fits. The width must come from the card, not from the text. */
  style: StyleProp<TextStyle>
}

/** What a product is called on a card. A name that is too long is cut before its size or dose, never after it. */
export function ProductName({name, size, lines = 2, style, ...props}: Props) {
  const whole = withSize(name, size)
  const {fontSize = 14} = StyleSheet.flatten(style)
  const shortenTo = (width: number) => shorten(whole, size, width / fontSize, lines)
  // Kept only for a name that takes more than a line, so the others are drawn once.
  const [width, setWidth] = useState<number>()
  return (
    <Text
      {...props}
      numberOfLines={lines}
      style={style}
      onLayout={({nativeEvent: {layout}}) => {
        if (width || shortenTo(layout.width) !== whole) setWidth(layout.width)
      }}
    >
      {/* Two texts, as one with `numberOfLines` loses its line breaks. */}
      {width ? <Text>{shortenTo(width)}</Text> : whole}
    </Text>
  )
}
