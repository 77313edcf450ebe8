import type {OmsOrderQuery} from '@/api/order-management/orders'
import type {Id} from '@/api/types'
import {Answered} from '@/components/common/answered'
import {PageContainer} from '@/components/common/page-container'
import {Skeleton} from '@/components/common/skeleton'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {findOrder} from '@/pages/order-management/shared/find-order'
import {NoOrder} from '@/pages/order-management/shared/no-order'
import type {DeskRecord} from '@/pages/order-management/shared/search-desk'
import {t} from '@/services/intl'
import type {RouteParams} from '@/services/navigation/types'
import {AfterSaleAudit} from './after-sale-audit'
import {PrescriptionAudit} from './prescription-audit'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OrderAudit: {
      id: DeskRecord['id']
      storeId?: Id<'store'>
      orderType?: string
      /** "REVERSE" for an after-sale. */
      tabType?: string
      // One of these codes finds the order. An after-sale is found by the code of its order.
      allotOrderCode?: string | undefined
      fulfilmentOrderCode?: string | undefined
      prescriptionOMSCode?: string | undefined
      /** The reasons for a refusal depend on this channel. */
      channelId?: number | undefined
    }
  }
}

/** The staff approve or refuse a prescription or an after-sale. */
export default function OrderAudit() {
  return (
    <PageContainer title={t('trade.order.management1')}>
      <Audit />
    </PageContainer>
  )
}

function Audit() {
  const {
    id = 0,
    storeId,
    ...params
  } = useRouteParams<'OrderAudit'>({id: 'number', storeId: 'number', channelId: 'number'})
  const {orderType = '', tabType = '', channelId} = params
  const code = codeOf(params)
  const isClaim = tabType === 'REVERSE' || (!code && tabType !== 'WAIT_AUDIT')
  const query: OmsOrderQuery = isClaim
    ? {orderType, storeId, tabType: 'REVERSE', queryParams: params.fulfilmentOrderCode, pageSize: 100}
    : {orderType, storeId, tabType, ...code}
  const found = useAnswer(id && storeId ? findOrder : null, {id, query}, {once: true})
  if (!id || !storeId) return <NoOrder />
  // Nobody can decide before the order is shown.
  return (
    <Answered answer={found} skeleton={<Skeleton kind="detail" />} empty={<NoOrder />}>
      {(order) =>
        order.kind === 'after-sale' ? (
          <AfterSaleAudit {...{claim: order, query, channelId}} />
        ) : (
          <PrescriptionAudit {...{order, query}} />
        )
      }
    </Answered>
  )
}

/** The code that finds an order with a prescription. */
function codeOf({prescriptionOMSCode, fulfilmentOrderCode, allotOrderCode}: Partial<RouteParams['OrderAudit']>) {
  if (prescriptionOMSCode) return {prescriptionOMSCode}
  if (fulfilmentOrderCode) return {fulfilmentOrderCode}
  return allotOrderCode ? {allotOrderCode} : undefined
}
