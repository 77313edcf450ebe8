import type {BuyingGroup} from '@/api/trade/group-buying'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

export const strong = (value: number) => <Text style={styles.strong}>{value}</Text>

/** How many people have to buy together. The number is the same for all groups of a promotion. */
export const GroupTitle = ({groups: [first]}: {groups: readonly BuyingGroup[]}) =>
  first && (
    <Text role="heading" style={styles.title}>
      {t('item.groupList.thresholdLabel', {num: strong(first.groupThreshold)})}
    </Text>
  )
