import {memo} from 'react'
import type {ColorValue, StyleProp, TextStyle} from 'react-native'
import {Text} from '@/kit/text'
import {CURRENCY} from '@/utils/price'
import {splitFee} from './fee'
import {styles} from './style'

interface Props {
  /** In yuan. Nothing shows without it. */
  fee?: number | string | null | undefined
  /** Of the whole yuan. */
  size?: number
  /** Of the sign and the decimals. */
  sideSize?: number
  precision?: number
  showSign?: boolean
  /** In place of the currency's own, such as "-¥" for a discount. */
  sign?: string | undefined
  /** Fills the decimals up with zeros. */
  padFloat?: boolean
  color?: ColorValue | undefined
  style?: StyleProp<TextStyle>
}

/** An amount of money, its whole yuan larger than the rest. */
export const FormatFee = memo(function FormatFee({fee, size = 16, sideSize = 12, color, ...props}: Props) {
  if (fee === null || fee === undefined) return null
  const {isAmount, whole, rest} = splitFee(fee, props.precision, props.padFloat)
  const lineHeight = Math.ceil(Math.max(size, sideSize) * 1.25)
  return (
    <Text style={[styles.fee, {fontSize: sideSize, lineHeight}, color !== undefined && {color}, props.style]}>
      {isAmount && props.showSign !== false && (props.sign || CURRENCY)}
      <Text style={[styles.whole, {fontSize: size}]}>{whole}</Text>
      {rest}
    </Text>
  )
})
