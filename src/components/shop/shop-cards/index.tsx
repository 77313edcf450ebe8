/*
 * Draws a shop as a row or as a centred column. Both cards open the shop's home page through
 * `open`, and both spread the whole record into `Distance` and `Tags`, which pick the fields they
 * need.
 */
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {ShopRecord} from '@/api/item/shop'
import {ProductImage} from '@/components/common/product-image'
import {NameTags} from '@/components/common/name-tags'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDistance} from '@/utils/distance'
import {styles} from './style'

interface Props {
  shop: ShopRecord
  style?: StyleProp<ViewStyle>
}

/**
 * `shopId` wins if the record has both ids, and `id` steps in when `shopId` is missing or 0.
 */
const open = ({shopId, id}: ShopRecord) => NavigationService.push('ShopHome', {shopId: shopId || id})

export const ShopHorizontal = ({shop, style}: Props) => (
  <Touchable role="link" style={[styles.row, style]} onPress={() => open(shop)}>
    <ProductImage src={shop.logo} size={96} style={styles.logo} />
    <View style={styles.beside}>
      <Text numberOfLines={2} style={styles.name}>
        {shop.name || shop.siteName}
      </Text>
      <Distance {...shop} />
      <Tags {...shop} />
    </View>
  </Touchable>
)

export const ShopCard = ({shop, style}: Props) => (
  <Touchable role="link" style={[styles.column, style]} onPress={() => open(shop)}>
    <ProductImage src={shop.logo} size={96} style={[styles.logo, styles.topLogo]} />
    <Text numberOfLines={2} style={[styles.name, styles.centred]}>
      {shop.name || shop.siteName}
    </Text>
    <Distance {...shop} />
    <Tags {...shop} isCentred />
  </Touchable>
)

function Distance({distance}: ShopRecord) {
  const text = formatDistance(distance)
  // An empty text gives `false`, which React doesn't draw, so the card's gap isn't spent on a
  // blank line.
  return !!text && <Text style={styles.distance}>{text}</Text>
}

/**
 * Without `event` the appended tags are undefined, while the list in front is empty but never
 * missing. `centredTags` comes last so that it can override `tags`.
 */
const Tags = ({selfManagement, tradeType, event, isCentred}: ShopRecord & {isCentred?: boolean}) => (
  <NameTags
    shop={{tradeType}}
    unshiftTags={selfManagement ? [{label: t('design.shopList.selfEmployed')}] : []}
    appendTags={event?.map(({tag}) => ({label: tag}))}
    containerStyle={[styles.tags, isCentred && styles.centredTags]}
  />
)
