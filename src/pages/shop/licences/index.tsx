/*
 * Lists the licences of a store and the certificates of its pharmacists, each with its pictures.
 * The shop is loaded by the id in the route, and `certificatesOf` turns it into the list, once to
 * see whether it is empty and once to draw it.
 */
import {getApiItemShopShopQuery} from '@/api/item/shop'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {Certificate} from '../shared/certificate'
import {certificatesOf} from './certificates'

/**
 * The id may be undefined, because a loaded shop's own id, which callers pass on, can be missing.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    ShopQualificationInfo: {shopId: number | undefined}
  }
}

export default function ShopLicences() {
  const {shopId} = useRouteParams<'ShopQualificationInfo'>({shopId: 'number'})
  // Without an id nothing is requested, so the message replaces the skeleton too. A store that
  // exists but has no certificates leads to the same message through `isEmpty`.
  const shop = useAnswer(shopId ? getApiItemShopShopQuery : null, {id: shopId ?? 0})
  const none = <NoData text={t('shop.licences.none')} />
  return (
    <PageContainer title={t('shop.licences.title')}>
      <Answered
        answer={shop}
        isEmpty={(found) => !certificatesOf(found).length}
        empty={none}
        skeleton={shopId ? <Skeleton kind="detail" /> : none}
      >
        {(found) => (
          <Sections>
            {certificatesOf(found).map((certificate, index) => (
              <Certificate key={index} {...certificate} />
            ))}
          </Sections>
        )}
      </Answered>
    </PageContainer>
  )
}
