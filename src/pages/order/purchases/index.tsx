/*
 * Shows the user's orders under two tabs, online orders and purchases in stores, and starts with
 * the stores. Purchases are loaded page by page with the user's phone number, which is fetched
 * first if it isn't known yet.
 */
import {useState} from 'react'
import {withOptionsOfNow} from '@/api/request'
import {postApiTradeConsumptionPage} from '@/api/trade/consumption'
import {getApiUserWebCurrentUser} from '@/api/user/account'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {PagedList} from '@/components/common/paged-list'
import {Skeleton} from '@/components/common/skeleton'
import {usePagination} from '@/hooks/use-pagination'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import {Tabs} from '@/kit/tabs'
import {OrderList} from '@/pages/order/shared/order-list'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {Purchase} from './purchase'

/** Stores know a buyer only by phone number. If a link opens this page first, the user hasn't been loaded yet. */
async function getPurchases({pageNo = 1, pageSize = 10}: PageArgs) {
  const getPage = withOptionsOfNow(postApiTradeConsumptionPage)
  // An empty number counts as unknown too, so `||` is needed here rather than `??`.
  const phone = getCommonData().user.mobile || (await getApiUserWebCurrentUser())?.mobile
  // Without a phone number no purchases are requested. The empty object has no `list`, the field
  // that the pagination reads.
  return (phone && (await getPage({pageNo, pageSize, phone}))) || {}
}

/**
 * These are positions in the `tabs` array below, so they have to change along with its order.
 */
const ONLINE = 0
const IN_STORES = 1

export default function Purchases() {
  const [tab, setTab] = useState(IN_STORES)
  // The list is held here and not inside its tab, so a visit to the online orders doesn't load the
  // purchases again.
  const list = usePagination({getData: getPurchases, dataPath: 'list'})
  return (
    <PageContainer title={t('order.manage.myOrder')}>
      <Tabs
        type="segmentation"
        tabs={[{title: t('trade.onLine.order')}, {title: t('trade.shop.order')}]}
        page={tab}
        onChange={setTab}
      />
      {tab === ONLINE ? (
        <OrderList />
      ) : (
        <PagedList
          list={list}
          keyExtractor={({id}) => `OM-${id}`}
          empty={<NoData kind="orders" text={t('trade.consumption.empty')} />}
          skeleton={<Skeleton kind="cards" />}
          renderItem={({item}) => <Purchase purchase={item} />}
        />
      )}
    </PageContainer>
  )
}
