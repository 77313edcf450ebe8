/*
 * Writes a price as currency, whole part and decimals, so that the whole part can have a style of
 * its own.
 */
import type {ColorValue} from 'react-native'
import {Text} from '@/kit/text'
import {CURRENCY, formatPriceNumber} from '@/utils/price'
import {styles} from './style'

interface Props {
  price: number | null | undefined
  color?: ColorValue
}

/** The item's price, as large as it is on no card. */
export function Figure({price, color}: Props) {
  // "12.50" gives 12 and 50; without a dot, decimals is undefined and isn't drawn.
  const [whole, decimals] = String(formatPriceNumber({price, isPrefix: false})).split('.')
  return (
    <Text testID="item-price" style={[styles.price, color !== undefined && {color}]}>
      {CURRENCY}
      <Text style={styles.whole}>{whole}</Text>
      {decimals && `.${decimals}`}
    </Text>
  )
}
