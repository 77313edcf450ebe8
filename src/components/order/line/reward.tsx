/*
 * Draws a gift or an exchange as a smaller row than a usual line, with a picture of 48 instead of
 * 88. It has the name, the pack, the price and the quantity, but no member price, tax or delivered
 * weight.
 */
import {View} from 'react-native'
import type {TradeOrderLine} from '@/api/trade/order'
import {Money} from '@/components/common/money'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {getRewardTag} from '@/utils/product'
import {orderLineNameOf, packOf, quantityOf} from './facts'
import {LinePicture} from './picture'
import {styles} from './style'

/**
 * The source isn't passed in, so a reward shows its price in a list too, where a usual line may
 * hide it.
 */
export function Reward({line}: {line: TradeOrderLine}) {
  const {shopSku, priceInfo, businessType} = line
  return (
    <>
      <LinePicture
        src={shopSku?.image}
        size={48}
        isInsured={shopSku?.validMedicalInsuranceItem}
        tag={getRewardTag(businessType)}
      />
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.name}>
          {orderLineNameOf(line)}
        </Text>
        <Text numberOfLines={2} style={styles.note}>
          {packOf(line)}
        </Text>
      </View>
      <View style={styles.amounts}>
        <Money amount={priceInfo?.displayUnitAmt} size={14} color={themes.$colorText} />
        <Text style={styles.note}>{quantityOf(line)}</Text>
      </View>
    </>
  )
}
