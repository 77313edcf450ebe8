/*
 * Shows the contact, the phone number and the address to which goods go back, built from the
 * return address in the after-sale. Callers can add rows of their own to the same section.
 */
import type {ReactNode} from 'react'
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {areaNames, inOneLine} from '@/platform/geocoding/in-one-line'
import {t} from '@/services/intl'
import {regionOf} from '@/utils/address'

/** Where the buyer sends the goods. The children are further rows. */
export function ReturnAddress({afterSale, children}: {afterSale: ReverseTradeOrder; children?: ReactNode}) {
  const {personName, phone, address, district} = afterSale.baseDataInfo?.returnAddress ?? {}
  // The contact name decides whether there is an address to show. Without it the whole section is
  // left out, including the children.
  if (!personName) return null
  const {province, city, region} = regionOf(district)
  const wholeAddress = inOneLine(...areaNames(province, city, region), address)
  // The kind of after-sale changes the title alone; the rows stay the same.
  const isExchange = afterSale.reverseTradeOrderType === 'SALE_EXCHANGE'
  return (
    <Section title={t(isExchange ? 'trade.afterSales.reverseInfo' : 'trade.aftersale.detail.sendBackItemInfo')}>
      <InfoRow label={t('trade.common.contact')} value={personName} />
      <InfoRow label={t('trade.common.contactNumber')} value={phone} />
      <InfoRow label={t('trade.common.returnAddress')} value={wholeAddress} />
      {children}
    </Section>
  )
}
