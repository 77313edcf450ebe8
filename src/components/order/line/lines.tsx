/*
 * Draws lines in the order given, with rewards that follow each other inside one border. A missing
 * list draws nothing.
 */
import {View} from 'react-native'
import type {TradeOrderLine} from '@/api/trade/order'
import {groupRewards, isReward} from './facts'
import {OrderLineItem} from './index'
import type {LineProps} from './index'
import {styles} from './style'

interface Props extends Omit<LineProps, 'line'> {
  lines: readonly TradeOrderLine[] | null | undefined
}

/**
 * A group is never empty, so its first line can give the key and tell whether the group needs a
 * border.
 */
export const OrderLines = ({lines, ...props}: Props) =>
  groupRewards(lines ?? []).map((group) => (
    <View key={group[0].id} style={isReward(group[0]) && styles.rewards}>
      {group.map((line, index) => (
        <View key={line.id} style={isReward(line) && [styles.reward, index > 0 && styles.nextReward]}>
          <OrderLineItem {...props} line={line} />
        </View>
      ))}
    </View>
  ))
