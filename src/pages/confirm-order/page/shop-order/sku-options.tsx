/*
 * Shows the attribute values of a line's SKU, joined with spaces and cut to one line.
 */
import type {CalculatedLine} from '@/api/trade/checkout'
import {Text} from '@/kit/text'
import {styles} from './style'

export const SkuOptions = ({line}: {line: CalculatedLine}) => (
  <Text numberOfLines={1} style={styles.note}>
    {line.shopSku?.attributes?.map(({attrVal}) => attrVal).join(' ')}
  </Text>
)
