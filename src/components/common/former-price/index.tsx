import type {StyleProp, TextStyle} from 'react-native'
import {Text} from '@/kit/text'
import {formatPrice, isReduced} from '@/utils/price'
import {styles} from './style'

type Amount = number | string | null | undefined

interface Props {
  former: Amount
  /** Today's price. */
  price: Amount
  style?: StyleProp<TextStyle>
}

/** A former price, crossed out. Nothing shows unless it was higher than today's. */
export const FormerPrice = ({former, price, style}: Props) =>
  isReduced(price, former) && <Text style={[styles.former, style]}>{formatPrice({price: former})}</Text>
