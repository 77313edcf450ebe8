import {postApiTradeFulfillmentPackagesSignSearch} from '@/api/trade/packages'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {useStillShown} from '@/hooks/use-still-shown'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {ParcelCard} from './parcel-card'

declare module '@/services/navigation/types' {
  interface RouteParams {
    OrderConfirm: {orderId: number}
  }
}

const findParcels = async (tradeOrderId: number) =>
  tradeOrderId ? postApiTradeFulfillmentPackagesSignSearch({tradeOrderId}) : null

export default function ConfirmReceipt() {
  const {orderId = 0} = useRouteParams<'OrderConfirm'>({orderId: 'number'})
  const parcels = useAnswer(findParcels, orderId)
  const isStillShown = useStillShown()

  async function refreshData() {
    const left = await parcels.refetch()
    if (!left?.length && (await isStillShown())) NavigationService.replace('OrderConfirmed', {orderId})
  }
  return (
    <PageContainer title={t('trade.afterSales.confirmReceipt')}>
      <Answered answer={parcels} skeleton={<Skeleton kind="cards" />} empty={<NoData kind="parcels" />}>
        {(rows) => (
          <Sections>
            {rows.map((parcel, index) => (
              <ParcelCard
                key={parcel.id}
                title={`${t('order.logistics.package')}${index + 1}`}
                {...{orderId, parcel, refreshData}}
              />
            ))}
          </Sections>
        )}
      </Answered>
    </PageContainer>
  )
}
