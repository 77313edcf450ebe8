import {memo} from 'react'
import {View} from 'react-native'
import type {ItemOfUser} from '@/api/item/user-operations'
import {Price} from '@/components/common/price'
import {ProductHorizontal} from '@/components/product/product-horizontal'
import {themes} from '@/constants/themes'
import {Tag} from '@/kit/tag'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

const drawNothing = () => <></>

/** An item from the user's favourites or history. It may have been taken off sale since. */
export const SavedItem = memo(function SavedItem({item}: {item: ItemOfUser}) {
  const {shopItemId, shopId, isItemDelete} = item
  const card = (
    <ProductHorizontal
      item={isItemDelete ? {...item, inStock: 0} : item} // This greys the text, as for a sold-out item.
      isShowTag={false}
      hidesPrescriptionMark
      showLiving
      lowPriceColor={themes.$colorTextRed}
      // Without `defaultSkuId` the cart button would send the record's own id, and so add another product.
      renderButton={item.defaultSkuId ? undefined : drawNothing}
      bottomElement={isItemDelete ? <Price item={item} lowPriceColor={themes.$colorTextSecondary} /> : undefined}
      wrapStyle={styles.card}
      rightWrapStyle={styles.right}
      topWrapStyle={styles.names}
      imageStyle={[styles.picture, isItemDelete && styles.pale]}
      onPress={() => NavigationService.push('ItemDetail', {shopItemId, shopId})}
    />
  )
  if (!isItemDelete) return card
  return (
    <View>
      {card}
      <Tag viewStyle={styles.over} textStyle={styles.overText}>
        {t('trade.cart.table.expiredLabel')}
      </Tag>
    </View>
  )
})
