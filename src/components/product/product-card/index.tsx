/*
 * Draws the product card for rows of two, and reports presses and views of it on request.
 * `ProductCard` builds the card and its press handler, and with `isExpose` puts it into `Exposed`,
 * which carries the outer styles and the analytics view. Only that wrapper subscribes to the
 * common data; the card reads the user's id at the moment of a press. The shopping mode decides
 * between a price in money with a cart button and one in points without.
 */
import {memo} from 'react'
import type {PropsWithChildren, ReactNode} from 'react'
import {View} from 'react-native'
import type {ImageStyle, StyleProp, ViewStyle} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {MarkedProductImage} from '@/components/common/marked-product-image'
import {ProductName} from '@/components/common/product-name'
import {Touchable} from '@/components/common/touchable'
import {cardToPress, nameAsLink} from '@/components/common/touchable/card'
import {productNameOf} from '@/components/product/card-parts/name'
import {openItem} from '@/components/product/card-parts/open-item'
import {ButtonRow, CardPrice} from '@/components/product/card-parts/price-row'
import {itemFieldsOf, reportPress} from '@/components/product/card-parts/report'
import {TagRow} from '@/components/product/card-parts/tag-row'
import {Text} from '@/kit/text'
import {ExposeView} from '@/services/analytics'
import {getCommonData, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {useShoppingMode} from '@/services/shopping-mode'
import {cardStyle as styles} from './style'

export interface CardProps {
  item: FrontItem
  wrapStyle?: StyleProp<ViewStyle>
  /** By default the picture is a square as wide as the card. */
  imageStyle?: StyleProp<ImageStyle>
  /**
   * Replaces the whole default press, so the item isn't opened and the press isn't reported
   * either.
   */
  onPress?: () => void
}

interface Props extends CardProps {
  showPromotionTag?: boolean
  isShowShopName?: boolean
  /** Replaces the add-to-cart button. */
  renderButton?: (item: FrontItem) => ReactNode
  onAdded?: () => void
  /**
   * Passed on when the card opens the item's page itself.
   */
  from?: string

  /**
   * Reports presses to the analytics and, with a `wrapperId`, also that the card was seen. `exposeProps` then names the
   * event.
   */
  isExpose?: boolean
  exposeProps?: Record<string, string>
  wrapperId?: string
  index?: number
}

/** A product card for rows of two. Lists hold hundreds of them, so it must not subscribe to the common data. */
export const ProductCard = memo(function ProductCard(props: Props) {
  const {item, imageStyle, isShowShopName, isExpose} = props
  const {isPointsMall} = useShoppingMode()

  // The report goes out before the page opens. It reads the common data with a plain call instead
  // of a hook, which gives the current user without redrawing the card whenever that data changes.
  function open() {
    if (props.onPress) return props.onPress()
    if (isExpose) reportPress(item, itemFieldsOf(item, item.salePrc, getCommonData().user.id), props.exposeProps)
    openItem(item, {from: props.from})
  }

  // With `isExpose` the outer styles belong to `Exposed`, so the card takes only `face` here;
  // otherwise `wrapStyle` would apply twice. A shop name takes one line from the block of the
  // name, which shrinks from three lines to two. The sold-out corner needs a stock of exactly 0,
  // because `null` or a missing value means that the stock isn't known.
  const card = (
    <Touchable
      {...cardToPress}
      testID="product"
      onPress={open}
      style={isExpose ? styles.face : [styles.card, props.wrapStyle]}
    >
      <MarkedProductImage
        item={item}
        style={[styles.picture, imageStyle]}
        boxStyle={imageStyle ? undefined : styles.square}
        showPromotionTag={props.showPromotionTag}
      />
      <View style={styles.bottom}>
        <View style={isShowShopName ? styles.twoLines : styles.threeLines}>
          <ProductName {...nameAsLink} name={productNameOf(item)} size={item.specification} style={styles.name} />
          {!!item.advertise && (
            <Text numberOfLines={1} style={styles.line}>
              {item.advertise}
            </Text>
          )}
        </View>
        <ButtonRow
          item={item}
          hasButton={!isPointsMall}
          button={props.renderButton?.(item)}
          onAdded={props.onAdded}
          style={[styles.priceRow, isShowShopName && styles.aboveShop]}
        >
          <CardPrice item={item} points={isPointsMall && 'sm'} />
        </ButtonRow>
        {isShowShopName && (
          <Text numberOfLines={1} style={[styles.line, styles.shopName]}>
            {item.shopName}
          </Text>
        )}
        <TagRow item={item} />
      </View>
      {item.inStock === 0 && (
        <View style={styles.corner}>
          <Text style={styles.cornerText}>{t('common.product.mark.soldOut')}</Text>
        </View>
      )}
    </Touchable>
  )
  return isExpose ? <Exposed {...props}>{card}</Exposed> : card
})

/**
 * A component of its own, because a hook can't be called conditionally: in `ProductCard` it would
 * subscribe the cards that report nothing too. The item's fields are spread last and win over
 * equal names in `exposeProps`.
 */
function Exposed({item, exposeProps, wrapperId, index, wrapStyle, children}: PropsWithChildren<Props>) {
  const {user} = useCommonData()
  return (
    <ExposeView
      isExpose
      nativeID={wrapperId && `${wrapperId}${item.id}${index || ''}`}
      exposeParams={{...exposeProps, ...itemFieldsOf(item, item.salePrc, user.id)}}
      style={[styles.card, wrapStyle]}
    >
      {children}
    </ExposeView>
  )
}
