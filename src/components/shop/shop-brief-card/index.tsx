/*
 * Shows a shop's logo, name and tags in one row. The name links to the shop's details only if
 * `showIcon` is set and the shop has an id; otherwise the same text stands there without a link or
 * an arrow.
 */
import {View} from 'react-native'
import type {ShopRecord} from '@/api/item/shop'
import {Icon} from '@/components/common/icon'
import {ProductImage} from '@/components/common/product-image'
import {NameTags} from '@/components/common/name-tags'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {Text} from '@/kit/text'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

interface Props {
  shopInfo?: Pick<Partial<ShopRecord>, 'id' | 'logo' | 'name' | 'tradeType'> | null
  /** Makes the name a link to the shop's details, with an arrow. */
  showIcon?: boolean
}

export function ShopBriefCard({shopInfo, showIcon = true}: Props) {
  // A missing record becomes an empty one, so the card can be drawn before the shop is known. Its
  // id is then undefined, which also rules out the link.
  const {id: shopId, logo, name, tradeType} = shopInfo ?? {}
  const title = (
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  )
  return (
    <View style={styles.card}>
      <ProductImage src={logo} size={40} style={styles.logo} />
      <View style={styles.beside}>
        {showIcon && shopId ? (
          <Touchable style={styles.link} onPress={() => NavigationService.push('ShopInfo', {shopId})}>
            {title}
            <Icon type="right" size={16} color={themes.$colorIconAssist} />
          </Touchable>
        ) : (
          title
        )}
        <NameTags shop={{tradeType}} containerStyle={styles.tags} />
      </View>
    </View>
  )
}
