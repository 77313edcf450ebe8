import {memo} from 'react'
import type {ColorValue, StyleProp, TextStyle} from 'react-native'
import {Text} from '@/kit/text'
import {splitPrice} from '@/utils/price'
import {styles} from './style'

interface Props {
  /** In yuan. An unknown amount shows as "-". */
  amount?: number | string | null | undefined
  /** The font size of the whole yuan. */
  size?: number
  /** The font size of the sign and the decimals. */
  sideSize?: number
  /** Leaves out ".00", as on coupons: "¥20". */
  isShort?: boolean
  /** Adds a plus sign to money that somebody gets: "+¥5.00". */
  isGain?: boolean
  color?: ColorValue | undefined
  style?: StyleProp<TextStyle>
  testID?: string
}

export const Money = memo(function Money({amount, size = 16, sideSize = 12, color, ...props}: Props) {
  const {sign, whole, decimals} = splitPrice(amount, props)
  const lineHeight = Math.ceil(Math.max(size, sideSize) * 1.25)
  return (
    <Text
      testID={props.testID}
      style={[styles.amount, {fontSize: sideSize, lineHeight}, color !== undefined && {color}, props.style]}
    >
      {sign}
      <Text style={[styles.whole, {fontSize: size}]}>{whole}</Text>
      {decimals}
    </Text>
  )
})
