import {memo} from 'react'
import {View} from 'react-native'
import {MarkedProductImage} from '@/components/common/marked-product-image'
import {ShopTags} from '@/components/common/shop-tags'
import {Touchable} from '@/components/common/touchable'
import {itemNameOf} from '@/components/product/card-parts/name'
import {ButtonRow, CardPrice} from '@/components/product/card-parts/price-row'
import {useIntegralMall} from '@/hooks/use-integral-mall'
import {Text} from '@/kit/text'
import {NavigationService} from '@/services/navigation'
import type {CardProps} from '.'
import {cardStyle, smallStyle as styles} from './style'

/** A product as one of three cards in a row. */
export const ItemSmall = memo(function ItemSmall({item, imageStyle, nameLines = 1, onPress, ...props}: CardProps) {
  const {isIntegralMall} = useIntegralMall()
  const open = () =>
    onPress ? onPress() : NavigationService.push('ItemDetail', {shopItemId: item.id, shopId: item.shopId})
  return (
    <Touchable role="link" onPress={open} style={[styles.card, props.wrapStyle]}>
      <MarkedProductImage
        item={item}
        shopInfoSign={1}
        style={[styles.picture, imageStyle]}
        boxStyle={imageStyle ? undefined : cardStyle.square}
      />
      <View style={styles.bottom}>
        <Text numberOfLines={nameLines} style={styles.name}>
          {itemNameOf(item)}
        </Text>
        <ButtonRow item={item} hasButton={false} style={isIntegralMall && props.pointPriceStyle}>
          <CardPrice item={item} points={isIntegralMall && 'sm'} />
        </ButtonRow>
        <View style={styles.tags}>
          <ShopTags shop={{tradeType: item.commerceType}} promotionList={item.campaigns} />
        </View>
      </View>
    </Touchable>
  )
})
