import {useState} from 'react'
import {union} from 'es-toolkit/array/union'
import {postApiTradeFulfillmentPackagesSignSearch} from '@/api/trade/packages'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Rows} from '@/components/common/rows'
import {Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {useStillShown} from '@/hooks/use-still-shown'
import {Toast} from '@/kit/toast'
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
  // A parcel keeps its number when another one has been confirmed and is gone.
  const [numbered, setNumbered] = useState<number[]>([])
  const ids = union(numbered, parcels.data?.map(({id}) => id) ?? [])
  if (ids.length > numbered.length) setNumbered(ids)

  async function refreshData() {
    const left = await parcels.refetch()
    if (left?.length || !(await isStillShown())) return
    Toast.hide() // If only the answer was lost, a message still says that the request has failed.
    NavigationService.replace('OrderConfirmed', {orderId})
  }
  return (
    <PageContainer title={t('trade.afterSales.confirmReceipt')}>
      <Answered answer={parcels} skeleton={<Skeleton kind="cards" />} empty={<NoData kind="parcels" />}>
        {(rows) => (
          <Sections>
            <Rows rows={rows}>
              {(parcel) => (
                <ParcelCard
                  title={`${t('order.logistics.package')}${ids.indexOf(parcel.id) + 1}`}
                  {...{orderId, parcel, refreshData}}
                />
              )}
            </Rows>
          </Sections>
        )}
      </Answered>
    </PageContainer>
  )
}
