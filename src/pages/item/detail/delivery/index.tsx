/*
 * Stacks the bars between a buyer's choice and the delivery of the item. The SKU and address bars
 * are drawn for every item; the others depend on trade type and item type. A cross-border item
 * adds its way and its tax, a common item its freight, and a service item its validity.
 */
import {Section} from '@/components/common/section'
import {CROSS_BORDER} from '@/constants/shop'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'
import {Bar} from '../bar'
import {useItemDetail} from '../data/context'
import type {OpenSkuSheet} from '../data/context'
import {ITEM_TYPE_MAP} from '../data/vocabulary'
import {AddressBar} from './address-bar'
import {BondedBar} from './bonded-bar'
import {SkuBar} from './sku-bar'
import {ValidityBar} from './validity-bar'

export function DeliveryBars({openSkuSheet}: {openSkuSheet: OpenSkuSheet}) {
  const {staticData, dynamicData} = useItemDetail()
  const {itemInfo, site} = staticData
  const {taxRateFee} = dynamicData
  // Free delivery wins over an amount. An amount of 0 is still shown as a price, and only a
  // missing one drops the bar.
  const {isFree, shipAmt} = dynamicData.deliveryFeeTemplate
  const isBonded = site.tradeType === CROSS_BORDER
  // Puts the word for an expected price before the amount, as in 预计¥8.00.
  const estimate = (price: number | null | undefined) => t('trade.itemDetail.Expected') + formatPrice({price})
  return (
    <Section>
      <SkuBar openSkuSheet={openSkuSheet} />
      <AddressBar />
      {isBonded && (
        <>
          <BondedBar />
          <Bar label={t('trade.itemDetail.Taxes')}>
            {itemInfo.taxRateBearer === 'BUYER' ? estimate(taxRateFee) : t('trade.itemDetail.Taxes.included')}
          </Bar>
        </>
      )}
      {itemInfo.itemType === ITEM_TYPE_MAP.common && (isFree || shipAmt != null) && (
        <Bar label={t('trade.itemDetail.Freight')}>
          {isFree ? t('trade.itemDetail.Freight.free') : estimate(shipAmt)}
        </Bar>
      )}
      {itemInfo.itemType === ITEM_TYPE_MAP.service && <ValidityBar />}
    </Section>
  )
}
