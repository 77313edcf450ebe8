/*
 * Draws one medicine of a demand: its picture on the left, and its name, tags, specification,
 * price and quantity on the right. Any part of the product data may be missing.
 */
import {View} from 'react-native'
import type {PrescriptionDemandLine} from '@/api/item/purchase'
import {Money} from '@/components/common/money'
import {NameTags} from '@/components/common/name-tags'
import {LinePicture} from '@/components/order/line/picture'
import {MEDICINE_TYPE} from '@/constants/item'
import {Text} from '@/kit/text'
import {styles} from './style'

export function DemandLine({line}: {line: PrescriptionDemandLine}) {
  // Without `lineBaseData`, `sku` is `undefined`, and the line still shows its quantity.
  const {shopSku: sku} = line.lineBaseData ?? {}
  // `||` also replaces an empty type. A medicine of unknown type is thus tagged as a prescription
  // medicine of this kind.
  const medicineType = sku?.shopItem?.medicineType || MEDICINE_TYPE.singleTrackPrescription
  return (
    <View style={styles.line}>
      <LinePicture src={sku?.image || sku?.shopItem?.mainImage} size={88} isInsured={sku?.validMedicalInsuranceItem} />
      <View style={styles.facts}>
        <Text numberOfLines={2} style={styles.name}>
          {sku?.skuName}
        </Text>
        <NameTags medicine={{...sku, medicineType}} />
        {!!sku?.shopItem?.specification && <Text style={styles.note}>{sku.shopItem.specification}</Text>}
        <View style={styles.amounts}>
          <Money amount={sku?.salePrc} size={16} />
          <Text style={styles.note}>{`x${line.purchaseQty}`}</Text>
        </View>
      </View>
    </View>
  )
}
