import {View} from 'react-native'
import {MemberPrice} from '@/components/common/member-price'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {showOTC} from '@/utils/medicine'
import {formatPriceNumber, isShowOriginPrice} from '@/utils/price'
import {useItemDetail} from '../data/context'
import type {ItemDynamicData} from '../data/records'
import {isPriceOfPromotion} from '../promotions/shown-price'
import {Figure} from './figure'
import {styles} from './style'

/** What the item costs, unless its promotion has shown that already. */
export function ItemPrice() {
  const {staticData, dynamicData, isInternal} = useItemDetail()
  const {medicineType, businessType} = staticData.itemInfo
  const {price, vipPrice, sku} = dynamicData
  // The staff's mall shows no promotions.
  if (!isInternal && isPriceOfPromotion(dynamicData)) return null
  if (vipPrice) {
    return <MemberPrice size="md" memberPrice={vipPrice} normalPrice={price ?? '-'} containerStyle={styles.member} />
  }
  const isReduced = isShowOriginPrice(price, sku?.originalPrc) && !showOTC(medicineType)
  return (
    <View style={styles.prices}>
      <View style={styles.row}>
        <Figure price={price} />
        {businessType === ITEM_BUSINESS_TYPE_DICT.weight && <Text style={styles.unit}>{getUnit(dynamicData)}</Text>}
      </View>
      {isReduced && <Text style={styles.higher}>{formatPriceNumber({price: sku?.originalPrc})}</Text>}
    </View>
  )
}

/** "/ 500g (1000g起售)" */
export function getUnit({sku, purchaseAvailabilityTO}: Pick<ItemDynamicData, 'sku' | 'purchaseAvailabilityTO'>) {
  const {adjustStep, unitName} = sku ?? {}
  if (!adjustStep) return ''
  const {initPurchaseType: rule, initPurchaseValue} = purchaseAvailabilityTO ?? {}
  const write = (amount: number | null | undefined) => `${amount ?? ''}${unitName ?? ''}`
  if (!rule || rule === 'NOT_LIMITED') return `/ ${write(adjustStep)}`
  const least = rule === 'QUANTITY' ? initPurchaseValue : adjustStep
  return `/ ${write(adjustStep)} (${write(least)}${t('trade.itemDetail.limit.start')})`
}
