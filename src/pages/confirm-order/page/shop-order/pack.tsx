import type {RenderedLine} from '@/api/trade/checkout'
import {Text} from '@/kit/text'
import {styles} from './style'

/** Which one of an item's packs it is. */
export const Pack = ({line}: {line: RenderedLine}) => (
  <Text numberOfLines={1} style={styles.note}>
    {line.shopSku?.attributes?.map(({attrVal}) => attrVal).join(' ')}
  </Text>
)
