import {postApiPurchasePage} from '@/api/item/purchase'
import {ListTabs} from '@/components/common/list-tabs'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {usePagination} from '@/hooks/use-pagination'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import type {DemandHost} from './actions'
import {PrescriptionCard} from './card'
import {styles} from './style'

const tabs = [
  {value: '100', title: 'prescription.tab.all'},
  {value: '20', title: 'prescription.tab.waitsForDoctor'},
  {value: '30', title: 'prescription.tab.inReview'},
  {value: '40', title: 'prescription.tab.ready'},
] as const

/** The user's prescription demands, without a page's frame. `from` is the staff mall that shows them. */
export function PrescriptionList({from}: {from?: DemandHost}) {
  const list = usePagination({
    getData: postApiPurchasePage,
    initArgs: {
      includeLine: true,
      outCode: '',
      purchaseOrderCode: '',
      status: '',
      channel: from === 'internal' ? 'EMPLOYEE_INTERNAL' : 'NORMAL',
      tagFlag: '100',
    },
    dataPath: 'paging.data',
    totalPath: 'paging.total',
    refreshOnReturn: true, // The user may have bought a medicine on the page from which they return.
    isLive: true, // Doctors and pharmacists answer within minutes.
  })
  return (
    <>
      {from !== 'customerMarket' && (
        <>
          <ListTabs list={list} by="tagFlag" tabs={tabs} />
          <Text style={styles.notice}>{t('prescription.list.notice')}</Text>
        </>
      )}
      <PagedList
        list={list}
        empty={<NoData kind="orders" text={t('design.rankingList.temporarilyNoData')} hasLink={!from} />}
        skeleton={<Skeleton kind="cards" />}
        renderItem={({item}) => <PrescriptionCard data={item} from={from} />}
      />
    </>
  )
}
