/*
 * Shows the carrier and waybill number of a parcel, and below them the steps of its way. The id
 * from the route goes through `getTrack` to the backend, and `Answered` hands the result to
 * `Parcel`. If there is no tracking record, the same `Parcel` is drawn without props, so the page
 * keeps its layout and says that nothing was found.
 */
import {getLogisticsDetail} from '@/api/order-management/delivery'
import type {LogisticsDetail} from '@/api/order-management/delivery'
import type {Id} from '@/api/types'
import {Answered} from '@/components/common/answered'
import {InfoRow} from '@/components/common/info-row'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {LogisticsTimeline} from '@/components/order/logistics/tracking-card'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'

/**
 * Adds the parameters of this page to the shared route types, from which `useRouteParams` below
 * takes its type.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    OmsExpressLogistics: {allotOrderId: Id<'parcel'>}
  }
}

/**
 * Without an id there is nothing to ask for, so this resolves to null and sends no request.
 */
const getTrack = async (allotOrderId: Id<'parcel'> | undefined) =>
  allotOrderId ? getLogisticsDetail({allotOrderId}) : null

export default function ParcelTracking() {
  const {allotOrderId} = useRouteParams<'OmsExpressLogistics'>({allotOrderId: 'number'})
  const answer = useAnswer(getTrack, allotOrderId)
  return (
    <PageContainer title={t('order.logistics.logisticsDetail')}>
      <Answered answer={answer} empty={<Parcel />}>
        {({logisticTrackResponse}) => <Parcel {...logisticTrackResponse?.channelKdLogisticTrack} />}
      </Answered>
    </PageContainer>
  )
}

/**
 * Taken from the type of the answer, so a field renamed there shows up here as a type error.
 */
type Track = NonNullable<NonNullable<LogisticsDetail['logisticTrackResponse']>['channelKdLogisticTrack']>

function Parcel({logisticName, waybillNumber, tracksList}: Track) {
  // A missing text becomes empty, and a missing list gives no steps. The order stays that of the
  // backend, oldest first; it is turned round only for the timeline, where the latest step stands
  // on top.
  const nodes = (tracksList ?? []).map(({acceptContext, acceptTime}) => ({
    context: acceptContext ?? '',
    ftime: formatDate(acceptTime),
  }))
  return (
    <Sections>
      <Section>
        <InfoRow label={t('orderManagement.tracking.carrier')} value={logisticName} />
        <InfoRow label={t('orderManagement.tracking.waybill')} value={waybillNumber} copy />
      </Section>
      {nodes.length > 0 ? (
        <LogisticsTimeline title={t('orderManagement.tracking.title')} nodes={nodes.toReversed()} />
      ) : (
        <NoData kind="parcels" text={t('order.logistics.cantFindLogisticsInfo')} />
      )}
    </Sections>
  )
}
