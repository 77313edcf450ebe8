import {getApiItemShopShopQuery} from '@/api/item/shop'
import type {ShopDetail} from '@/api/item/shop'
import {Answered} from '@/components/common/answered'
import {Header} from '@/components/common/header'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {ServiceIcon} from '@/components/shortcuts/service-button'
import {SHOP_TYPE} from '@/constants/shop'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {StoreSearchHeader} from './search-header'
import {StoreSkeleton} from './skeleton'
import {Store} from './store'
import type {StoreParams} from './store'

declare module '@/services/navigation/types' {
  interface RouteParams {
    ShopHome: {
      shopId: number
      /** "item" opens the tab with the goods. It takes precedence over `currentIndex`. */
      selectKey?: string
      /**
       * The tab to open: 0 shows the goods, 1 the pharmacists and 2 the information. The tab with the store's own page
       * isn't counted.
       */
      currentIndex?: number
      /** The names or ids of the categories to open, one for each level. */
      shopFId?: string
      shopSId?: string
      /** "1" shows a preview of the store's own page, even if it isn't published. */
      _pre_?: string
    }
  }
}

export default function ShopHome() {
  const params = useRouteParams<'ShopHome'>({shopId: 'number', currentIndex: 'number'})
  return (
    <PageContainer trackTitle={t('shop.page.title')}>
      {/* `navigate` can bring this page back with another store or tab. The key makes that a new visit. */}
      <Visit key={JSON.stringify(params)} {...params} />
    </PageContainer>
  )
}

const isClosed = ({status, qualityControlStatus}: ShopDetail) =>
  status === 'CLOSE' || qualityControlStatus === 'PLATFORM_DISABLE'

const noStore = <NoData kind="shops" hasLink />
const closed = () => <NoData kind="shops" text={t('shop.basic.emptyShop')} hasLink />

function Visit({shopId = 0, ...params}: StoreParams) {
  const shop = useAnswer(shopId ? getApiItemShopShopQuery : null, {id: shopId})
  const {data} = shop
  if (data && isClosed(data) && data.shopType === SHOP_TYPE.o2o) {
    return (
      <>
        <Header rightContent={<ServiceIcon />} />
        {closed()}
      </>
    )
  }
  return (
    <>
      <StoreSearchHeader shopId={shopId} merchantId={data?.merchantId} />
      <Answered answer={shop} empty={noStore} skeleton={shopId ? <StoreSkeleton /> : noStore}>
        {(found) => (isClosed(found) ? closed() : <Store {...params} shop={found} />)}
      </Answered>
    </>
  )
}
