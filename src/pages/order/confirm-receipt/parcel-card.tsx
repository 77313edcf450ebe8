/*
 * Shows one parcel with its status, tracking code, goods and buttons. The shared order buttons
 * expect an order, so the card puts one together from the order's id and the parcel's own shop,
 * operations and lines. The buttons therefore follow what is allowed for this parcel and not for
 * the whole order.
 */
import type {PackageToSign} from '@/api/trade/packages'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {OrderActions} from '@/components/order/actions'
import {CardHeader, StatusLabel} from '@/components/order/card/header'
import {OrderLines} from '@/components/order/line/lines'
import {PKG_STATUS_MAP} from '@/constants/order'
import {packedLines} from '@/pages/order/shared/packed-lines'

interface Props {
  title: string
  orderId: number
  parcel: PackageToSign
  refreshData: () => unknown
}

export function ParcelCard({title, orderId, parcel, refreshData}: Props) {
  const {shop, packageStatus, serviceCode, serviceProvider, operationList, packageLineList} = parcel
  // The list and the buttons get the same lines, so an action concerns exactly the goods shown on
  // the card.
  const lines = packedLines(packageLineList)
  // The tracking row needs a code. If only the carrier's name is missing, the row stays and its
  // label is empty.
  return (
    <Section>
      <CardHeader
        title={title}
        status={<StatusLabel status={packageStatus} label={PKG_STATUS_MAP[packageStatus ?? '']} />}
      />
      {!!serviceCode && <InfoRow label={serviceProvider?.name ?? ''} value={serviceCode} copy />}
      <OrderLines lines={lines} source="confirmation" />
      <OrderActions
        order={{id: orderId, shop, operationList, tradeOrderLineList: lines}}
        source="confirmation"
        parcel={parcel}
        refreshData={refreshData}
      />
    </Section>
  )
}
