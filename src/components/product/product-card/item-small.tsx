/*
 * Draws the small product card for rows of three, with small marks on the picture, then the name,
 * the price and the tags. It has no cart button, so the whole card can be a single link. It does
 * no reporting of its own, unlike the card for rows of two.
 */
import {memo} from 'react'
import {View} from 'react-native'
import {MarkedProductImage} from '@/components/common/marked-product-image'
import {ProductName} from '@/components/common/product-name'
import {NameTags} from '@/components/common/name-tags'
import {Touchable} from '@/components/common/touchable'
import {itemNameOf} from '@/components/product/card-parts/name'
import {openItem} from '@/components/product/card-parts/open-item'
import {ButtonRow, CardPrice} from '@/components/product/card-parts/price-row'
import {useShoppingMode} from '@/services/shopping-mode'
import type {CardProps} from '.'
import {cardStyle, smallStyle as styles} from './style'

/** A product card for rows of three. */
export const ItemSmall = memo(function ItemSmall({item, imageStyle, onPress, ...props}: CardProps) {
  // `memo` compares only the props, so a change of the mode has to reach the card through this
  // hook. `points` is "sm" in the points mall and `false` elsewhere.
  const {isPointsMall} = useShoppingMode()
  // A given `onPress` runs instead of opening the item, not in addition to it.
  const open = () => (onPress ? onPress() : openItem(item))
  return (
    <Touchable role="link" onPress={open} style={[styles.card, props.wrapStyle]}>
      <MarkedProductImage
        item={item}
        hasSmallMarks
        style={[styles.picture, imageStyle]}
        boxStyle={imageStyle ? undefined : cardStyle.square}
      />
      <View style={styles.bottom}>
        <ProductName name={itemNameOf(item)} size={item.specification} style={styles.name} />
        <View style={styles.foot}>
          <ButtonRow item={item} hasButton={false} style={styles.price}>
            <CardPrice item={item} points={isPointsMall && 'sm'} />
          </ButtonRow>
          <View style={styles.tags}>
            <NameTags shop={{tradeType: item.commerceType}} promotionList={item.campaigns} />
          </View>
        </View>
      </View>
    </Touchable>
  )
})
