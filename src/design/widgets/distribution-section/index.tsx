/*
 * Shows picked goods under a header, fetched by up to three queries: by shop item, by item and by
 * variety. The ids in the settings decide which of them run, and their answers are joined in that
 * order. Placeholder rows, an error or the list then follow from the state of all three together.
 */
import {View} from 'react-native'
import {postApiDistributeItemPage} from '@/api/distribute/shop'
import type {FrontItem} from '@/api/item/search'
import {LoadFailed} from '@/components/common/load-failed'
import {FlowList} from '@/components/common/scroller/flow-list'
import {ReferralCard} from '@/components/product/referral-card'
import {CARD_HEIGHT, PICTURE, PLAIN_HEIGHT} from '@/components/product/referral-card/style'
import {useFreshReward} from '@/components/product/referral-card/use-fresh-reward'
import {themes} from '@/constants/themes'
import {RowSkeletons} from '@/design/blocks/row-skeletons'
import {SectionHeader} from '@/design/blocks/section-header'
import type {HeaderSettings} from '@/design/blocks/section-header'
import {pickedIds} from '@/design/blocks/use-item-by-type'
import type {PickedItems} from '@/design/blocks/use-item-by-type'
import type {DesignWidgetProps} from '@/design/engine/types'
import {useAnswer} from '@/hooks/use-answer'
import {useSellerId} from '@/services/distribution'
import {styles} from './style'

interface Settings extends HeaderSettings, Required<PickedItems> {
  /** The shop items of older pages, which don't have the three lists. */
  shopItemIds: string
}

/** Goods that earn a commission, picked by the operator. */
export default function DistributionSection({designContext, gotoPage}: DesignWidgetProps<Settings>) {
  // The older ids serve only if the three lists are empty.
  const [shopItemIds, itemIds, varietyIds] = pickedIds(designContext, designContext.shopItemIds)
  const count = shopItemIds.length + itemIds.length + varietyIds.length
  useFreshReward()
  // The placeholders and the rows of the list share this height, so nothing jumps when the goods
  // arrive.
  const height = useSellerId() ? CARD_HEIGHT : PLAIN_HEIGHT

  // React needs the same hooks at each render, so a list without ids still calls `useAnswer`, but
  // with null in place of the request.
  const lists = [
    useAnswer(shopItemIds.length ? postApiDistributeItemPage : null, {shopItemIds, inStock: true}),
    useAnswer(itemIds.length ? postApiDistributeItemPage : null, {itemIds, inStock: true, isDecoration: true}),
    useAnswer(varietyIds.length ? postApiDistributeItemPage : null, {varietyIds, inStock: true, isDecoration: true}),
  ]
  const items = lists.flatMap(({data}) => data?.data ?? [])
  // If one query fails and another brings goods, those goods are shown without an error. Only a
  // section with no goods at all offers the retry, which repeats just the queries that failed.
  const failed = lists.filter(({isError}) => isError)

  return (
    <>
      <SectionHeader {...designContext} gotoPage={gotoPage} />
      {/* All lists are awaited, because a late one would push the others from their places. */}
      {lists.some(({isPending}) => isPending) ? (
        <RowSkeletons
          count={count}
          picture={{width: PICTURE, height: PICTURE}}
          rowStyle={[styles.skeleton, {height}]}
        />
      ) : !items.length && failed.length ? (
        <LoadFailed size="small" error={failed[0].error} onRetry={() => failed.forEach(({refetch}) => refetch())} />
      ) : (
        <FlowList data={items} renderRow={drawRow} rowHeight={height + themes.$cardGap} />
      )}
    </>
  )
}

/**
 * Stands outside the component, so the list gets the same function at each render. The margin
 * below the card is the gap that `rowHeight` counts in; change one and the other must follow.
 */
const drawRow = (item: FrontItem) => (
  <View style={styles.row}>
    <ReferralCard item={item} />
  </View>
)
