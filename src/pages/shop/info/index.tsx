/*
 * Shows a store's brief card with its name, phone and address, for the store whose id is in the
 * route. The store is loaded through `useAnswer`, and `Answered` chooses between the skeleton, the
 * message for no store and the content.
 */
import {getApiItemShopShopQuery} from '@/api/item/shop'
import {Answered} from '@/components/common/answered'
import {InfoRow} from '@/components/common/info-row'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {ShopBriefCard} from '@/components/shop/shop-brief-card'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'

/**
 * Adds this page's parameters to the shared `RouteParams`, so that navigation to it is checked by
 * type.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    ShopInfo: {shopId: number}
  }
}

/**
 * Serves two cases: an answer without a store, and a route without a usable id.
 */
const noStore = <NoData kind="shops" hasLink />

export default function ShopInfo() {
  const {shopId} = useRouteParams<'ShopInfo'>({shopId: 'number'})
  // Without an id the request is null and no answer will come. That is why the message also stands
  // in for the skeleton below, which would otherwise stay forever.
  const shop = useAnswer(shopId ? getApiItemShopShopQuery : null, {id: shopId ?? 0}, {once: true})
  return (
    <PageContainer title={t('shop.info.title')}>
      <Answered answer={shop} empty={noStore} skeleton={shopId ? <Skeleton /> : noStore}>
        {({address, mobile, ...store}) => (
          <Sections>
            <Section flush>
              <ShopBriefCard shopInfo={store} showIcon={false} />
            </Section>
            <Section>
              <InfoRow label={t('shop.info.name')} value={store.name} />
              <InfoRow label={t('shop.info.contact')} value={mobile} />
              <InfoRow
                label={t('shop.info.address')}
                value={typeof address === 'string' ? address : address?.fullAddress}
              />
            </Section>
          </Sections>
        )}
      </Answered>
    </PageContainer>
  )
}
