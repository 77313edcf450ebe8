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

/** An item that the user has looked at or keeps as a favourite. It may have left the shelf since. */
export const OwnItem = memo(function OwnItem({item}: {item: ItemOfUser}) {
  const {shopItemId, shopId, isItemDelete} = item
  return (
    <View>
      <ProductHorizontal
        item={isItemDelete ? {...item, inStock: 0} : item} // its words are as pale as those of what is sold out
        isShowTag={false}
        hiddenRxFlag
        showLiving
        lowPriceColor={themes.$colorTextRed}
        bottomElement={isItemDelete ? <Price item={item} lowPriceColor={themes.$colorTextSecondary} /> : undefined}
        wrapStyle={styles.card}
        rightWrapStyle={styles.right}
        topWrapStyle={styles.names}
        imageStyle={[styles.picture, isItemDelete && styles.pale]}
        onPress={() => NavigationService.push('ItemDetail', {shopItemId, shopId})}
      />
      {isItemDelete && (
        <Tag viewStyle={styles.over} textStyle={styles.overText}>
          {t('trade.cart.table.expiredLabel')}
        </Tag>
      )}
    </View>
  )
})
