import {memo} from 'react'
import type {ColorValue, StyleProp, TextStyle} from 'react-native'
import {Text} from '@/kit/text'
import {splitPrice} from '@/utils/price'
import {styles} from './style'

interface Props {
  /** In yuan. Nothing shows without it. */
  fee?: number | string | null | undefined
  /** Of the whole yuan. */
  size?: number
  /** Of the sign and the decimals. */
  sideSize?: number
  /** As coupons are written: "¥20". */
  isShort?: boolean
  /** What somebody gets has a plus: "+¥5.00". */
  isGain?: boolean
  color?: ColorValue | undefined
  style?: StyleProp<TextStyle>
  testID?: string
}

/** An amount of money, its whole yuan larger than the rest. */
export const FormatFee = memo(function FormatFee({fee, size = 16, sideSize = 12, color, ...props}: Props) {
  if (fee === null || fee === undefined) return null
  const {sign, whole, decimals} = splitPrice(fee, props)
  const lineHeight = Math.ceil(Math.max(size, sideSize) * 1.25)
  return (
    <Text
      testID={props.testID}
      style={[styles.fee, {fontSize: sideSize, lineHeight}, color !== undefined && {color}, props.style]}
    >
      {sign}
      <Text style={[styles.whole, {fontSize: size}]}>{whole}</Text>
      {decimals}
    </Text>
  )
})
