/*
 * Draws the row of tabs that narrows the evaluations, each with its count. It keeps no state: the
 * chosen filter and the counts come from the parent, and a press only reports the tab's filter
 * back. While the counts are pending, blocks stand in for the tabs, so no filter can be chosen
 * yet.
 */
import {View} from 'react-native'
import {sumBy} from 'es-toolkit/math/sumBy'
import type {CommentStatistics} from '@/api/item/user-operations'
import {SideScroller} from '@/components/common/side-scroller'
import {SkeletonBlock} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

/** Evaluations with pictures, with a later addition, or picked out by the shop. */
export type Filter = 'hasImage' | 'hasReview' | 'isFeature'

/**
 * The tabs appear in this order. The first has no filter and no count, and `as const` keeps the
 * names literal, so the types can check them as message ids and as fields of the statistics.
 */
const filters = [
  {filter: undefined, name: 'trade.itemDetail.all'},
  {filter: 'hasImage', name: 'trade.itemDetail.withImage', count: 'hasImagesCount'},
  {filter: 'hasReview', name: 'trade.itemDetail.afterEvaluation', count: 'hasReviewCount'},
  {filter: 'isFeature', name: 'trade.itemDetail.featureEvaluation', count: 'featureCount'},
] as const

interface Props {
  /** One record for each SKU. Their counts are added up. */
  counts: {data: CommentStatistics[] | null | undefined; isPending: boolean}
  chosen: Filter | undefined
  onChoose: (filter: Filter | undefined) => void
}

export const Filters = ({counts, chosen, onChoose}: Props) => (
  <View style={styles.filters}>
    {counts.isPending ? (
      <View style={styles.filterRow}>
        {filters.map(({name}) => (
          <SkeletonBlock key={name} round width={72} height={28} />
        ))}
      </View>
    ) : (
      <SideScroller role="tablist" contentContainerStyle={styles.filterRow}>
        {filters.map(({filter, name, ...kind}) => {
          const isChosen = filter === chosen
          // Two SKUs with 4 and 5 pictured evaluations show 9. A SKU without that count adds 0,
          // and so does a missing answer.
          const num = 'count' in kind ? sumBy(counts.data ?? [], (sku) => sku[kind.count] ?? 0) : 0
          return (
            <Touchable
              key={name}
              role="tab"
              aria-selected={isChosen}
              style={styles.filterReach}
              onPress={() => onChoose(filter)}
            >
              <Text style={[styles.filter, isChosen && styles.chosenFilter]}>{t(name, {num})}</Text>
            </Touchable>
          )
        })}
      </SideScroller>
    )}
  </View>
)
