import type {PropsWithChildren, ReactNode} from 'react'
import {View} from 'react-native'
import type {ShopItemDynamic} from '@/api/item/product'
import {Money} from '@/components/common/money'
import {ProductImage} from '@/components/common/product-image'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {offeredPicture} from '@/utils/picture-url'
import {styles} from './style'

type Props = PropsWithChildren<{
  dynamicData: Pick<ShopItemDynamic, 'image' | 'salePrc' | 'attributes'>
  price?: ReactNode
  /** `mainImage` or `image` shows if the SKU has no picture. */
  mainImage?: string | null
  image?: string | null
  /** Packages of prescription medicines are blurred. */
  medicineType?: string | null
}>

/** The picture and the price of the chosen SKU. `children` show below them. */
export function ItemInfo({dynamicData, price, mainImage, image, medicineType, children}: Props) {
  return (
    <View style={styles.info}>
      <ProductImage
        src={offeredPicture(dynamicData.image || mainImage || image, medicineType)}
        style={styles.picture}
      />
      <View style={styles.facts}>
        <View style={styles.price}>{price ?? <Money amount={dynamicData.salePrc} size={20} sideSize={16} />}</View>
        <Text numberOfLines={2} style={styles.values}>
          {dynamicData.attributes?.map(({attrVal}) => attrVal).join(' ') || t('trade.itemDetail.default')}
        </Text>
        {children}
      </View>
    </View>
  )
}
