/*
 * Loads a distributor's subordinates page by page and draws a card for each of them.
 * `usePagination` holds the state of the list, which goes as a whole to `PagedList` together with
 * the skeleton, the empty state and the way to draw a row. The empty state leads to the page where
 * others can be invited.
 */
import {getApiDistributeDistributorSubordinates} from '@/api/distribute/customers'
import type {Subordinate} from '@/api/distribute/customers'
import {InfoRow} from '@/components/common/info-row'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {usePagination} from '@/hooks/use-pagination'
import {PersonCard} from '@/pages/distribution/shared/people'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDate} from '@/utils/date'
import {maskMobile} from '@/utils/mask'

/** The distributors whom the user has invited. */
export default function Subordinates() {
  const list = usePagination({getData: getApiDistributeDistributorSubordinates})
  // The distributor's own page has the button that invites others.
  const invite = {
    text: t('distribution.invitation.title'),
    onPress: () => NavigationService.navigate('DistributionProfile'),
  }
  return (
    <PageContainer title={t('distribution.subordinate.title')}>
      <PagedList
        list={list}
        skeleton={<Skeleton kind="cards" />}
        empty={<NoData kind="people" text={t('distribution.mySubordinate.noSubordinate')} actions={[invite]} />}
        renderItem={({item}) => <SubordinateCard subordinate={item} />}
      />
    </PageContainer>
  )
}

/**
 * The name falls back with `||`, so an empty one is replaced too: first by the masked mobile
 * number, then by "-". The number of orders uses `??`, so only a missing value turns into 0.
 */
const SubordinateCard = ({subordinate}: {subordinate: Subordinate}) => {
  const {avatar, name, mobile, createdAt, profitOrderQuantity} = subordinate
  return (
    <PersonCard picture={avatar} name={name || maskMobile(mobile) || '-'}>
      <InfoRow label={t('distribution.income.created')} value={formatDate(createdAt, 'day')} />
      {/* The backend doesn't tell the time of the last order. */}
      <InfoRow label={t('distribution.customer.latestOrderTime')} value="-" />
      <InfoRow label={t('distribution.customer.orderQuantity')} value={profitOrderQuantity ?? 0} />
    </PersonCard>
  )
}
