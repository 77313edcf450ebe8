/*
 * Shows the item that the group buys, with its picture, name, pack and prices.
 */
import {View} from 'react-native'
import type {BoughtSku} from '@/api/trade/order'
import {FormerPrice} from '@/components/common/former-price'
import {Money} from '@/components/common/money'
import {ProductImage} from '@/components/common/product-image'
import {Section} from '@/components/common/section'
import {packOf} from '@/components/order/line/facts'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {styles} from './style'

/**
 * `price` is what a member of the group pays, and `salePrc` is the usual price. `FormerPrice` gets
 * both, as it has to stay away when they are equal. The prices sit at the lower end of the column
 * through `marginTop: 'auto'`.
 */
export const Item = ({sku, price}: {sku: BoughtSku; price: number | null | undefined}) => (
  <Section style={styles.item}>
    <ProductImage src={sku.image ?? ''} size={88} style={styles.picture} />
    <View style={styles.facts}>
      <Text numberOfLines={2} style={styles.name}>
        {sku.skuName}
      </Text>
      <Text numberOfLines={1} style={styles.pack}>
        {packOf({shopSku: sku})}
      </Text>
      <View style={styles.prices}>
        <Money amount={price} color={themes.$colorTextRed} />
        <FormerPrice former={sku.salePrc} price={price} />
      </View>
    </View>
  </Section>
)
