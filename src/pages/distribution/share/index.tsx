/*
 * Prepares the sharing of one item: it takes the item from the route, loads the pictures and texts
 * for it and passes both to MaterialChoice. Without an item the page gives way to the item's
 * detail page.
 */
import {getDistributeMaterialListService} from '@/api/distribute/sharing'
import type {ShareMaterial} from '@/api/distribute/sharing'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {useAnswer} from '@/hooks/use-answer'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import type {SharedItem} from './draw-posters'
import {MaterialChoice} from './material-choice'
import {MaterialSkeleton} from './skeleton'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionShare: {
      shopItemId: number
      shopId: number
      /**
       * Title, price and link for the posters come from here, as the two ids alone don't provide
       * them.
       */
      item?: SharedItem
    }
  }
}

/**
 * One picture or one text is enough to share. A missing list counts as an empty one.
 */
const isEmpty = ({images, texts}: ShareMaterial) => !images?.length && !texts?.length

/** Posters and texts with which a distributor recommends an item. */
export default function ShareItem() {
  const params = useRouteParams<'DistributionShare'>({shopItemId: 'number', shopId: 'number', item: 'object'})
  const {shopItemId = 0, shopId = 0, item} = params
  useLeaveEmptyPage(!item, () => NavigationService.replace('ItemDetail', {shopId, shopItemId}))
  // A hook can't be called conditionally, so a missing item passes null in place of the request.
  const material = useAnswer(item ? getDistributeMaterialListService : null, {shopItemId}, {once: true})
  return (
    <PageContainer title={t('distribution.share.title')}>
      <Answered
        answer={material}
        isEmpty={isEmpty}
        empty={<NoData kind="products" hasLink />}
        skeleton={<MaterialSkeleton />}
      >
        {(data) => item && <MaterialChoice item={item} material={data} />}
      </Answered>
    </PageContainer>
  )
}
