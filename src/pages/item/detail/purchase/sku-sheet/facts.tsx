/*
 * Shows the facts about the chosen SKU in the sheet: its price, stock, picture and an insurance
 * tag. The name and picture follow the choice at once, while price and stock come from the data
 * that was loaded last. While the new SKU is loading, the old figures therefore stay but turn
 * pale, and after a failure they are blanked.
 */
import {View} from 'react-native'
import type {ShopSku} from '@/api/item/product'
import {InsuranceTag} from '@/components/common/insurance-tag'
import {MemberPrice} from '@/components/common/member-price'
import {Money} from '@/components/common/money'
import {PointPrice} from '@/components/common/point-price'
import {ItemInfo} from '@/components/product/sku-modal/item-info'
import {themes} from '@/constants/themes'
import {Outdated} from '@/kit/outdated'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {isReduced} from '@/utils/price'
import type {ItemDetail} from '../../data/context'
import {termsOf} from '../../data/promotion'
import type {PurchaseSource} from '../../data/vocabulary'
import {styles} from './style'

interface Props {
  item: ItemDetail
  /** The chosen SKU, until the page has loaded it. The price and stock of the last one then turn pale. */
  awaited: ShopSku | undefined
  /** The chosen SKU couldn't be loaded, so its price and stock aren't known. */
  hasFailed: boolean
  source: PurchaseSource
  /** The unit of goods that are sold by weight. */
  unit: string | undefined
}

export function SkuFacts({item, awaited, hasFailed, source, unit}: Props) {
  const {staticData, dynamicData, hasPaid, isPointsMall} = item
  const {itemInfo} = staticData
  const {vipPrice, shopItemLiveStatusTO} = dynamicData
  // The awaited SKU goes first, so the buyer sees the new choice before its data arrives.
  const sku = awaited ?? dynamicData.sku
  const {price, stock} = termsOf(dynamicData, source)
  // After a failure nothing is pale, because no old figures are left on show.
  const isOutdated = !!awaited && !hasFailed

  // The order decides: a failure hides every price, and points come before the member price, which
  // shows only if it is a reduction on the price for this source.
  const getPrice = () => {
    if (hasFailed) return <Money size={20} sideSize={16} />
    if (isPointsMall) return <PointPrice {...dynamicData} />
    if (vipPrice && isReduced(vipPrice, price)) return <MemberPrice memberPrice={vipPrice} normalPrice={price} />
    return (
      <View style={styles.price}>
        <Money amount={price} size={20} sideSize={16} color={themes.$colorTextRed} />
        {unit !== undefined && <Text style={styles.unit}>{` / ${sku?.adjustStep}${unit}`}</Text>}
      </View>
    )
  }
  // Goods sold by weight show the unit behind the stock, so 12 with the unit kg ends in "12kg".
  const stockText =
    unit === undefined
      ? t('trade.itemDetail.stock', {value: stock})
      : `${t('trade.itemDetail.stock.label')}${stock}${unit}`
  // An infinite stock gets no line at all, since there is no number to tell.
  return (
    <View>
      <ItemInfo
        dynamicData={sku ?? {}}
        price={<Outdated isOutdated={isOutdated}>{getPrice()}</Outdated>}
        mainImage={itemInfo.mainImage}
        medicineType={hasPaid ? null : itemInfo.medicineType}
      >
        {/* The blank line keeps the others in their place. */}
        {stock < Infinity && (
          <Outdated isOutdated={isOutdated}>
            <Text style={styles.stock}>{hasFailed ? ' ' : stockText}</Text>
          </Outdated>
        )}
      </ItemInfo>
      {shopItemLiveStatusTO.validMedicalInsuranceItem && (
        <View style={styles.insured}>
          <InsuranceTag />
        </View>
      )}
    </View>
  )
}
