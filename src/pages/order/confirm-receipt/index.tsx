/*
 * Lists the parcels of an order that can be confirmed and moves on once none is left. The cards
 * send the confirmations and then have the list loaded again, so the page judges its progress by
 * the list alone. It remembers the ids it has seen, both to number the parcels and to tell a
 * finished order from one that had no parcels.
 */
import {useEffect, useEffectEvent, useState} from 'react'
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

/**
 * Without an order id this gives null and sends no request, and the page shows its empty state.
 */
const findParcels = async (tradeOrderId: number) =>
  tradeOrderId ? postApiTradeFulfillmentPackagesSignSearch({tradeOrderId}) : null

export default function ConfirmReceipt() {
  const {orderId = 0} = useRouteParams<'OrderConfirm'>({orderId: 'number'})
  const parcels = useAnswer(findParcels, orderId)
  const isStillShown = useStillShown()
  // A parcel keeps its number when another one has been confirmed and is gone.
  const [numbered, setNumbered] = useState<number[]>([])
  // Known ids keep their places and new ones are added at the end. With 11 and 12 known and only
  // 12 in the new list, the result is still 11, 12, so parcel 12 has index 1 and the title number
  // 2.
  const ids = union(numbered, parcels.data?.map(({id}) => id) ?? [])
  // Setting state during rendering is allowed here because the condition ends it: after the update
  // both lists have the same length.
  if (ids.length > numbered.length) setNumbered(ids)

  // If only the answer to a confirmation was lost, the page learns that from the next list.
  const isAllConfirmed = numbered.length > 0 && parcels.data !== undefined && !parcels.data?.length
  // As an effect event this reads the current orderId without making the effect below depend on
  // it.
  const goOn = useEffectEvent(async () => {
    // If another page is on top, replacing would put the result page in its place.
    if (!(await isStillShown())) return
    Toast.hide() // A message may still say that the confirmation has failed.
    NavigationService.replace('OrderConfirmed', {orderId})
  })
  useEffect(() => {
    if (isAllConfirmed) void goOn()
  }, [isAllConfirmed])

  return (
    <PageContainer title={t('trade.afterSales.confirmReceipt')}>
      <Answered answer={parcels} skeleton={<Skeleton kind="cards" />} empty={<NoData kind="parcels" />}>
        {(rows) => (
          <Sections>
            <Rows rows={rows}>
              {(parcel) => (
                <ParcelCard
                  title={`${t('order.logistics.package')}${ids.indexOf(parcel.id) + 1}`}
                  {...{orderId, parcel}}
                  refreshData={parcels.refetch}
                />
              )}
            </Rows>
          </Sections>
        )}
      </Answered>
    </PageContainer>
  )
}
