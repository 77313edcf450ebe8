import {View} from 'react-native'
import type {BoughtSku} from '@/api/trade/order'
import {FormatFee} from '@/components/common/format-fee'
import {MarkedProductImage} from '@/components/common/marked-product-image'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {styles} from './style'

interface Props {
  sku: BoughtSku | null | undefined
  price: number | string | null | undefined
  quantity: string
  /** Over the picture's lower edge: "gift". */
  tag?: string | false | undefined
}

/** What was bought, and how much of it can be claimed. */
export const Product = ({sku, price, quantity, tag}: Props) => (
  <View style={styles.product}>
    <MarkedProductImage
      item={{
        mainImage: sku?.image,
        medicineType: sku?.medicineType,
        validMedicalInsuranceItem: sku?.validMedicalInsuranceItem,
      }}
      style={styles.picture}
      shopInfoSign={1}
      otherElement={!!tag && <Text style={styles.tag}>{tag}</Text>}
    />
    <View style={styles.facts}>
      <Text numberOfLines={2} style={styles.name}>
        {sku?.skuName}
      </Text>
      <Text numberOfLines={1} style={styles.note}>
        {sku?.attributes?.map(({attrVal}) => attrVal).join('/')}
      </Text>
      <View style={styles.amounts}>
        <FormatFee fee={price} color={themes.$colorText} />
        <Text style={styles.note}>{quantity}</Text>
      </View>
    </View>
  </View>
)
