/*
 * Shows an item's evaluations as a layer over its page, with filter tabs above a paged list. The
 * ids of the item's SKUs feed two separate requests: one for the counts on the tabs, one for the
 * pages of the list. The chosen filter is kept in the paging arguments and nowhere else, so the
 * tabs and the list can't disagree about it. The layer closes through `showEvaluations` of the
 * item's context, so it can be rendered only where an item has been found.
 */
import {useEffect, useRef} from 'react'
import type {ViewInstance} from 'react-native'
import {getApiItemContentCommentPageCommentWithChildren} from '@/api/item/comment'
import {getApiItemContentUpQueryStatistics} from '@/api/item/user-operations'
import {Header} from '@/components/common/header'
import {NoData} from '@/components/common/no-data'
import {SafeAreaView} from '@/components/common/page-container/safe-area-view'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {EvaluationCard} from '@/components/evaluation/card'
import {useAnswer} from '@/hooks/use-answer'
import {usePagination} from '@/hooks/use-pagination'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {keyboard} from '@/platform/keyboard'
import {t} from '@/services/intl'
import {useItemDetail} from '../data/context'
import {Filters} from './filters'
import type {Filter} from './filters'
import {styles} from './style'

interface Query extends PageArgs {
  /** The ids of the item's shop SKUs, joined by commas. */
  assistTargetId: string
  filter?: Filter | undefined
}

async function getEvaluations({filter, pageNo = 1, pageSize = 10, assistTargetId}: Query) {
  // The filter's own name becomes a key of the query: `hasImage` adds `{hasImage: true}`, and no
  // filter adds nothing.
  const query = {pageNo, pageSize, targetType: 'ORDER_LINE', assistTargetId, ...(filter && {[filter]: true})}
  // An answer without a body counts as an empty page, so the list always gets an array and a
  // total.
  return (await getApiItemContentCommentPageCommentWithChildren(query)) ?? {data: [], total: 0}
}

export function AllEvaluations() {
  const {staticData, showEvaluations} = useItemDetail()
  const skuIds = staticData.shopSkuList.map(({id}) => id)
  const counts = useAnswer(getApiItemContentUpQueryStatistics, {targetId: skuIds, targetType: 'ORDER_LINE_SKU'})
  const evaluations = usePagination({getData: getEvaluations, initArgs: {assistTargetId: skuIds.join(',')}})
  useBackKey(() => showEvaluations(false))
  const view = useRef<ViewInstance>(null)
  useEffect(() => keyboard.focusLayer(view.current!), [])

  const reload = (change?: Pick<Query, 'filter'>) => {
    // `PagedList` gets this function in place of the hook's own `reload`, so a reload from the
    // list refreshes the counts on the tabs as well.
    evaluations.reload(change)
    void counts.refetch()
  }
  // A press on the filter that is already chosen asks for more entries instead of starting the
  // list again.
  const choose = (filter: Filter | undefined) =>
    filter === evaluations.args.filter ? evaluations.loadMore() : reload({filter})
  return (
    <SafeAreaView ref={view} role="region" aria-label={t('trade.itemDetail.evaluation')} style={styles.cover}>
      <Header title={t('trade.itemDetail.evaluation')} />
      <Filters counts={counts} chosen={evaluations.args.filter} onChoose={choose} />
      <PagedList
        list={{...evaluations, reload}}
        renderItem={({item}) => (
          <EvaluationCard evaluation={item} answersOnly={evaluations.shownArgs?.filter === 'isFeature'} />
        )}
        skeleton={<Skeleton kind="cards" />}
        empty={<NoData kind="reviews" />}
      />
    </SafeAreaView>
  )
}
