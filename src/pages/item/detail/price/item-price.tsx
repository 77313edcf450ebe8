/*
 * Chooses how a price in money is shown: not at all while a promotion sets it, else as a member
 * price, else as the ordinary price with its unit and former price. The order counts, because a
 * promotion hides the member price too. getUnit writes the unit for goods sold by weight.
 */
import {View} from 'react-native'
import {FormerPrice} from '@/components/common/former-price'
import {MemberPrice} from '@/components/common/member-price'
import {Money} from '@/components/common/money'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {useItemDetail} from '../data/context'
import {isPriceOfPromotion} from '../data/promotion'
import {startOf} from '../data/quantity'
import type {ItemDynamicData} from '../data/records'
import {styles} from './style'

export function ItemPrice() {
  const {staticData, dynamicData, isInternal} = useItemDetail()
  const {medicineType, businessType} = staticData.itemInfo
  const {price, vipPrice, sku} = dynamicData
  // The staff's mall shows no promotions.
  if (!isInternal && isPriceOfPromotion(dynamicData)) return null
  // A vipPrice of 0 counts as none, like null, and the ordinary price is shown.
  if (vipPrice) {
    return <MemberPrice size="md" memberPrice={vipPrice} normalPrice={price} containerStyle={styles.member} />
  }
  return (
    <View style={styles.prices}>
      <View style={styles.row}>
        <Money testID="item-price" amount={price} size={24} sideSize={16} />
        {businessType === ITEM_BUSINESS_TYPE_DICT.weight && <Text style={styles.unit}>{getUnit(dynamicData)}</Text>}
      </View>
      <FormerPrice former={sku?.originalPrc} price={price} medicineType={medicineType} />
    </View>
  )
}

/** Such as "/ 500g (1000g起售)": the step, and the smallest quantity. */
export function getUnit(item: Pick<ItemDynamicData, 'sku' | 'purchaseAvailabilityTO'>) {
  const {adjustStep, unitName} = item.sku ?? {}
  if (!adjustStep) return ''
  const write = (amount: number) => `${amount}${unitName ?? ''}`
  const unit = `/ ${write(adjustStep)}`
  // Whatever type is set brings the brackets, NOT_LIMITED too: with a step of 500 g, startOf then
  // gives one step, so the text is "/ 500g (500g起售)".
  if (!item.purchaseAvailabilityTO?.initPurchaseType) return unit
  return `${unit} (${write(startOf(item))}${t('trade.itemDetail.limit.start')})`
}
