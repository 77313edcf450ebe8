import type {Id} from '@/api/types'
import {PageContainer} from '@/components/common/page-container'
import {useRouteParams} from '@/hooks/use-route-params'
import {useOrderFromDesk} from '@/pages/order-management/shared/find-order'
import type {DeskPlace} from '@/pages/order-management/shared/find-order'
import {NoOrder} from '@/pages/order-management/shared/no-order'
import {t} from '@/services/intl'
import {PartRefund} from './part-refund'
import {Review} from './review'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** The page needs one of the two ids. */
    OmsRefund: DeskPlace & {
      fulfilmentOrderId?: Id<'order'>
      allotOrderId?: Id<'parcel'>
      /** The goods have left the store. */
      hasDelivery?: boolean
      /** "WAIT_DELIVERY" means that the goods are checked, not refunded. */
      from?: string
    }
  }
}

/** Refunds a part of an order, or checks its goods before they are handed over. */
export default function OrderGoods() {
  const {fulfilmentOrderId, allotOrderId, hasDelivery, from, ...place} = useRouteParams<'OmsRefund'>({
    fulfilmentOrderId: 'number',
    allotOrderId: 'number',
    hasDelivery: 'flag',
    storeId: 'number',
  })
  const id = fulfilmentOrderId ?? allotOrderId
  const isReview = from === 'WAIT_DELIVERY'
  const found = useOrderFromDesk(id, place, isReview ? 'ORDER_REVIEW' : undefined)
  return (
    <PageContainer title={t(isReview ? 'orderManagement.review.title' : 'orderManagement.refund.title')}>
      {!id ? (
        <NoOrder />
      ) : isReview ? (
        <Review orderId={id} {...{place, found}} />
      ) : (
        <PartRefund
          order={fulfilmentOrderId ? {fulfilmentOrderId} : {allotOrderId: allotOrderId!}}
          isSent={!!hasDelivery}
          found={found}
        />
      )}
    </PageContainer>
  )
}
