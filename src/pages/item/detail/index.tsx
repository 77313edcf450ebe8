/*
 * Loads an item and provides it to everything on its page. The route's parameters are first turned
 * into a query; without a valid one the page shows at once that there is no such item, and nothing
 * is requested. Otherwise `Item` merges the loaded item with its actions, the visit and the
 * shopping mode into one context value, and the layouts choose what to draw from the state.
 */
import {useMemo, useState} from 'react'
import type {StaticQuery} from '@/api/item/product'
import {getApiDistributeConfigDetail} from '@/api/distribute/distributor'
import {askUntilAnswered} from '@/api/request'
import {PageContainer} from '@/components/common/page-container'
import {useAnswer} from '@/hooks/use-answer'
import {Loading} from '@/kit/loading'
import {t} from '@/services/intl'
import {useShoppingMode} from '@/services/shopping-mode'
import {readJson} from '@/utils/json'
import {ItemDetailContext} from './data/context'
import type {ItemDetail as ItemDetailValue} from './data/context'
import {staticQueryOf, useItemParams} from './data/params'
import type {ItemParams} from './data/params'
import {useHasPaid} from './data/use-has-paid'
import {useItem} from './data/use-item'
import {ItemNotFound} from '../shared/item-not-found'
import {ItemLayouts} from './layouts'

const findRewards = (distributorId?: ItemParams['dId']) =>
  askUntilAnswered(() => getApiDistributeConfigDetail(distributorId))

export default function ItemDetail() {
  const params = useItemParams()
  const query = staticQueryOf(params)
  return (
    <PageContainer trackTitle="商品详情" name={t('item.page.title')}>
      {query ? <Item params={params} query={query} /> : <ItemNotFound />}
    </PageContainer>
  )
}

function Item({params, query}: {params: ItemParams; query: StaticQuery}) {
  // `item` is either the loaded data or a text that names a state, such as "loading" or "failed".
  const {item, error, unanswered, isBusy, retry, actions} = useItem(query, params)
  const hasPaid = useHasPaid(params)
  const {isInternal, isPointsMall} = useShoppingMode()
  const [showsEvaluations, showEvaluations] = useState(false)

  const isFound = typeof item !== 'string'
  // The check for a found item must come first, because a state text has no `staticData`.
  const hasReward = isFound && item.staticData.isDistributionItem
  const {data: distributeConfig} = useAnswer(hasReward ? findRewards : null, params.dId, {once: true})

  // The value keeps its identity until one of the listed inputs changes, so readers of the context
  // aren't drawn again for nothing. `showsEvaluations` goes to the layouts as a prop instead, so
  // opening the evaluations leaves the value as it is. An unanswered address takes precedence over
  // the item's own.
  const value = useMemo(
    (): ItemDetailValue | null =>
      typeof item === 'string'
        ? null
        : {
            ...item,
            ...actions,
            addressInfo: unanswered?.address ?? item.addressInfo,
            unanswered,
            visit: {...params, isFromLive: !!readJson(params.custom_params, '')},
            distributeConfig: distributeConfig ?? {},
            hasPaid,
            isInternal,
            isPointsMall,
            showEvaluations,
          },
    [item, unanswered, actions, params, distributeConfig, hasPaid, isInternal, isPointsMall],
  )
  return (
    <ItemDetailContext value={value}>
      <ItemLayouts state={isFound ? 'found' : item} showsEvaluations={showsEvaluations} error={error} onRetry={retry} />
      <Loading toast visible={isBusy} />
    </ItemDetailContext>
  )
}
