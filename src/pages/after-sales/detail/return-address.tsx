/*
 * Shows where the buyer sends the goods, and how they were sent once they can be on their way.
 * Everything hangs on the contact's name: without it there is no section.
 */
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {areaNames, inOneLine} from '@/platform/geocoding/in-one-line'
import {t} from '@/services/intl'
import {regionOf} from '@/utils/address'
import {ShippingWay} from './shipping-way'

const NOTHING_SENT = ['WAITING_FOR_AUDIT_BY_SELLER', 'REVERSE_CANCELED', 'WAITING_FOR_BUYER_RETURN']

/**
 * A SALE_REFUND involves no return of goods. In an exchange, WAITING_FOR_SELLER_SHIP also hides
 * the way of shipping.
 */
const isSentBack = ({reverseTradeOrderStatus: status, reverseTradeOrderType: type}: ReverseTradeOrder) =>
  type !== 'SALE_REFUND' && status !== 'WAITING_FOR_SELLER_SHIP' && !NOTHING_SENT.includes(status ?? '')

export function ReturnAddress({afterSale}: {afterSale: ReverseTradeOrder}) {
  // A missing address becomes an empty object, so personName is undefined and the next line ends
  // the matter.
  const {personName, phone, address, district} = afterSale.baseDataInfo?.returnAddress ?? {}
  if (!personName) return null
  const {province, city, region} = regionOf(district)
  const wholeAddress = inOneLine(...areaNames(province, city, region), address)
  const isExchange = afterSale.reverseTradeOrderType === 'SALE_EXCHANGE'
  return (
    <Section title={t(isExchange ? 'trade.afterSales.reverseInfo' : 'trade.aftersale.detail.sendBackItemInfo')}>
      <InfoRow label={t('trade.common.contact')} value={personName} />
      <InfoRow label={t('trade.common.contactNumber')} value={phone} />
      <InfoRow label={t('trade.common.returnAddress')} value={wholeAddress} />
      {isSentBack(afterSale) && <ShippingWay afterSale={afterSale} />}
    </Section>
  )
}
