import {Answered} from '@/components/common/answered'
import {PageContainer} from '@/components/common/page-container'
import {Skeleton} from '@/components/common/skeleton'
import {useRouteParams} from '@/hooks/use-route-params'
import {useOrderFromDesk} from '@/pages/order-management/shared/find-order'
import type {DeskPlace} from '@/pages/order-management/shared/find-order'
import {NoOrder} from '@/pages/order-management/shared/no-order'
import type {DeskRecord} from '@/pages/order-management/shared/search-desk'
import {t} from '@/services/intl'
import {AfterSaleAudit} from './after-sale-audit'
import {PrescriptionAudit} from './prescription-audit'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** For an after-sale, `tabType` is "REVERSE". */
    OrderAudit: DeskPlace & {
      id: DeskRecord['id']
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
  const {id, storeId, channelId, ...params} = useRouteParams<'OrderAudit'>({
    id: 'number',
    storeId: 'number',
    channelId: 'number',
  })
  const {orderType, tabType = ''} = params
  const code = codeOf(params)
  // A link to an after-sale may name neither its tab nor a code.
  const place = {storeId, orderType, tabType: code || tabType === 'WAIT_AUDIT' ? tabType : 'REVERSE', ...code}
  const found = useOrderFromDesk(id, place)
  if (!found) return <NoOrder />
  // Nobody can decide before the order is shown.
  return (
    <Answered answer={found} skeleton={<Skeleton kind="detail" />} empty={<NoOrder />}>
      {(order) =>
        order.kind === 'after-sale' ? (
          <AfterSaleAudit {...{claim: order, place, channelId}} />
        ) : (
          <PrescriptionAudit {...{order, place}} />
        )
      }
    </Answered>
  )
}

function codeOf({prescriptionOMSCode, fulfilmentOrderCode, allotOrderCode}: DeskPlace) {
  if (prescriptionOMSCode) return {prescriptionOMSCode}
  if (fulfilmentOrderCode) return {fulfilmentOrderCode}
  return allotOrderCode ? {allotOrderCode} : undefined
}
