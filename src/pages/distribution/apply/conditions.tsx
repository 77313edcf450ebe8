/*
 * Lists the operator's conditions for applicants as numbered sentences: the amount spent, the
 * number of orders, and an item to buy. Each sentence comes from a translation with its goal set
 * in as a styled element, and the one about the item also opens that item.
 */
import {View} from 'react-native'
import type {DistributionConfig} from '@/api/distribute/distributor'
import {Section} from '@/components/common/section'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatThreshold} from '@/utils/price'
import {styles} from './style'

const goal = (text: string) => <Text style={styles.goal}>{text}</Text>

/** The conditions for applicants. Only the backend checks whether the user meets them. */
export function Conditions({config}: {config: DistributionConfig}) {
  const {recruitTitle, orderAmtThreshold: price, orderQtyThreshold: order, shopItemsThreshold} = config
  // Only the first item counts. The empty object keeps the destructuring from failing if there is
  // none.
  const {itemId, itemName = '', shopId, shopSkus} = shopItemsThreshold?.[0] ?? {}
  const openItem = () => NavigationService.push('ItemDetail', {shopId, shopItemId: shopSkus?.[0]?.shopItemId})

  // Conditions that are missing or 0 become false and are removed before the numbering. With an
  // amount of 0, 5 orders and an item, the orders get 1 and the item 2.
  const terms = [
    !!price && {
      text: t('distribution.apply.amountTerm', {
        goal: goal(t('distribution.apply.amountGoal', {fee: formatThreshold(price)})),
      }),
    },
    !!order && {
      text: t('distribution.apply.countTerm', {goal: goal(t('distribution.apply.countGoal', {order}))}),
    },
    !!itemId && {
      text: t('distribution.apply.itemTerm', {item: goal(itemName)}),
      onPress: openItem,
    },
  ].filter((term) => !!term)

  return (
    <Section title={recruitTitle}>
      {terms.map(({text, onPress}, index) => {
        // Only a line that can be pressed is cut to one line; the others wrap.
        const line = (
          <Text numberOfLines={onPress && 1} style={styles.term}>
            {index + 1}. {text}
          </Text>
        )
        return onPress ? (
          <Touchable key={index} role="link" style={styles.reach} onPress={onPress}>
            {line}
          </Touchable>
        ) : (
          <View key={index}>{line}</View>
        )
      })}
    </Section>
  )
}
