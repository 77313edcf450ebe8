/*
 * Shows the logo and name of the shop that sells the item and, outside the points mall, links them
 * to the shop's page. The shop comes from the item's static data, and the bar disappears if that
 * shop has no page to open.
 */
import {View} from 'react-native'
import {ProductImage} from '@/components/common/product-image'
import {Section} from '@/components/common/section'
import {Arrow} from '@/components/common/section/arrow'
import {Touchable} from '@/components/common/touchable'
import {SHOP_TYPE} from '@/constants/shop'
import {Text} from '@/kit/text'
import {NavigationService} from '@/services/navigation'
import {useItemDetail} from '../data/context'
import {styles} from './style'

/** Shops of these types have a page in the app. */
const VISITED: readonly unknown[] = [SHOP_TYPE.o2o, SHOP_TYPE.b2c, SHOP_TYPE.bbc]

export function ShopBar() {
  const {staticData, isPointsMall} = useItemDetail()
  const {id: shopId, shopType, shopName, logo} = staticData.site
  // The list is typed as unknown, so a missing `shopType` can be looked up too and simply isn't
  // found.
  if (!shopId || !VISITED.includes(shopType)) return null

  // Built once for both variants, so they differ only in the link and its arrow.
  const shop = (
    <>
      <ProductImage src={logo ?? ''} size={40} style={styles.logo} />
      <Text numberOfLines={2} style={styles.shopName}>
        {shopName}
      </Text>
    </>
  )
  return (
    <Section flush>
      {isPointsMall ? (
        <View style={styles.shop}>{shop}</View>
      ) : (
        <Touchable role="link" style={styles.shop} onPress={() => NavigationService.push('ShopHome', {shopId})}>
          {shop}
          <Arrow />
        </Touchable>
      )}
    </Section>
  )
}
