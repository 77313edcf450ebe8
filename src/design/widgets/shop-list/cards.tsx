/*
 * Draws a shop as a row or as a centred column. Both layouts take their name, tags and distance
 * text from the same parts, and a press on either goes through `open` to the shop's index path.
 */
import {View} from 'react-native'
import type {ShopRecord} from '@/api/item/shop'
import {ProductImage} from '@/components/common/product-image'
import {ShopTags} from '@/components/common/shop-tags'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

/**
 * The record's own `distance` is left out, so these cards can only read `metres`, which is a plain
 * number or undefined.
 */
type Shop = Omit<ShopRecord, 'distance'> & {metres?: number}

/**
 * A missing or zero `shopId` gives way to `id`.
 */
const open = ({shopId, id}: Shop) => NavigationService.navigate({path: `/shops/${shopId || id}/index`})

/**
 * The distance is compared with undefined and not tested for truth, so a shop at 0 metres still
 * shows "0m".
 */
export const ShopHorizontal = ({shop}: {shop: Shop}) => (
  <Touchable style={styles.row} onPress={() => open(shop)}>
    <ProductImage src={shop.logo} size={96} style={styles.logo} />
    <View style={styles.beside}>
      <Text numberOfLines={2} style={styles.name}>
        {shop.name || shop.siteName}
      </Text>
      {shop.metres !== undefined && <Distance metres={shop.metres} />}
      <Tags {...shop} />
    </View>
  </Touchable>
)

export const ShopCard = ({shop, width}: {shop: Shop; width: number}) => (
  <Touchable style={[styles.column, {width}]} onPress={() => open(shop)}>
    <ProductImage src={shop.logo} size={96} style={[styles.logo, styles.topLogo]} />
    <Text numberOfLines={2} style={[styles.name, styles.centred]}>
      {shop.name || shop.siteName}
    </Text>
    <Distance metres={shop.metres ?? 0} />
    <Tags {...shop} isCentred />
  </Touchable>
)

/**
 * Exactly 1000 still reads "1000m". Above that the figure is in kilometres with two decimals, so
 * 1900 reads "1.90km".
 */
const Distance = ({metres}: {metres: number}) => (
  <Text style={styles.distance}>
    {t('design.shopList.distance', {value: metres > 1000 ? `${(metres / 1000).toFixed(2)}km` : `${metres}m`})}
  </Text>
)

const Tags = ({selfManagement, event, isCentred}: Shop & {isCentred?: boolean}) => (
  <ShopTags
    unshiftTags={selfManagement ? [{label: t('design.shopList.selfEmployed')}] : []}
    appendTags={event?.map(({tag}) => ({label: tag}))}
    containerStyle={[styles.tags, isCentred && styles.centredTags]}
  />
)
