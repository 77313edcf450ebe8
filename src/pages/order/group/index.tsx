/*
 * Loads a group by the ids or the `scene` of the route and shows its item above its card.
 * `GroupCard` gets the whole answer besides the group, because `State` needs `refetch` and
 * `isLoading` to ask again when the time is up.
 */
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {findGroup} from './find-group'
import type {GroupParams} from './find-group'
import {GroupCard} from './group-card'
import {Item} from './item'

/**
 * Merges this page's params into the shared route types, so calls that open `GroupDetail` are
 * checked.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    GroupDetail: GroupParams
  }
}

export default function GroupDetail() {
  const {orderLineId, groupId, scene} = useRouteParams<'GroupDetail'>({orderLineId: 'number', groupId: 'number'})
  // `findGroup` gives null if it can't get both ids, and `empty` covers that case.
  const answer = useAnswer(findGroup, {orderLineId, groupId, scene}, {isLive: true})
  return (
    <PageContainer title={t('trade.groupDetail.pageTitle')}>
      <Answered answer={answer} empty={<NoData kind="people" hasLink />}>
        {(group) => (
          <Sections>
            <Item sku={group.shopSkuTO ?? {}} price={group.groupPurchasingPrice} />
            <GroupCard group={group} answer={answer} />
          </Sections>
        )}
      </Answered>
    </PageContainer>
  )
}
