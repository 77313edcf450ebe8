import {postApiPurchasePage} from '@/api/item/purchase'
import {NoData} from '@/components/common/no-data'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {usePagination} from '@/hooks/use-pagination'
import {Tabs} from '@/kit/tabs'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import type {DemandHost} from './actions'
import {PrescriptionCard} from './card'
import {styles} from './style'

const tabs = [
  {tagFlag: '100', title: 'prescription.tab.all'},
  {tagFlag: '20', title: 'prescription.tab.waitsForDoctor'},
  {tagFlag: '30', title: 'prescription.tab.inReview'},
  {tagFlag: '40', title: 'prescription.tab.ready'},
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
  })
  return (
    <>
      {from !== 'customerMarket' && (
        <>
          <Tabs
            tabs={tabs.map(({title}) => ({title: t(title)}))}
            page={tabs.findIndex(({tagFlag}) => tagFlag === list.args.tagFlag)}
            onChange={(index) => list.reload({tagFlag: tabs[index]?.tagFlag})}
          />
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
