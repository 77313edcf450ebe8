import type {StyleProp, TextStyle} from 'react-native'
import type {BuyingGroup} from '@/api/trade/group-buying'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

/** A number that counts, within a text. */
export const strong = (value: number) => <Text style={styles.strong}>{value}</Text>

/** How many buy together. All groups of a promotion need as many. */
export const GroupTitle = ({groups: [first], style}: {groups: readonly BuyingGroup[]; style: StyleProp<TextStyle>}) =>
  first && (
    <Text role="heading" style={style}>
      {t('item.groupList.thresholdLabel', {num: strong(first.groupThreshold)})}
    </Text>
  )
