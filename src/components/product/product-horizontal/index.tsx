/*
 * Draws a product as a row with its picture on one side and name, price and tags on the other. The
 * route and the shopping mode decide between two layouts: on a store's page the card gets a
 * quantity label, a stepper and the other packs that the buyer holds, elsewhere a plain
 * add-to-cart button. `PriceBlock` draws the price for both and swaps in points for the points
 * mall. If `isExpose` is set, the item's analytics fields are computed once per render and serve
 * both the press report and the wrapper that reports the card as seen.
 */
import {memo, use} from 'react'
import type {ReactNode} from 'react'
import {NavigationRouteContext} from '@react-navigation/native'
import {View} from 'react-native'
import type {ColorValue, StyleProp, ViewStyle} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {Mark} from '@/components/common/mark'
import {MarkedProductImage} from '@/components/common/marked-product-image'
import {PointPrice} from '@/components/common/point-price'
import {Price} from '@/components/common/price'
import {ProductName} from '@/components/common/product-name'
import {Touchable} from '@/components/common/touchable'
import {cardToPress, nameAsLink} from '@/components/common/touchable/card'
import {AddCart} from '@/components/product/add-cart'
import {LiveBadge} from '@/components/product/card-parts/live-badge'
import {productNameOf} from '@/components/product/card-parts/name'
import {openItem} from '@/components/product/card-parts/open-item'
import {itemFieldsOf, reportPress} from '@/components/product/card-parts/report'
import {styles as parts} from '@/components/product/card-parts/style'
import {TagRow} from '@/components/product/card-parts/tag-row'
import type {ImageProps} from '@/kit/image'
import {Text} from '@/kit/text'
import {ExposeView} from '@/services/analytics'
import {getCommonData} from '@/services/common-data'
import {useShoppingMode} from '@/services/shopping-mode'
import {needsPrescription} from '@/utils/medicine'
import {OtherPacks, PurchaseStepper, QuantityLabel} from './stepper'
import {horizontalStyle as styles} from './style'

interface Props {
  item: FrontItem
  /**
   * Replaces the whole default press: neither the report nor the opening of the item page happens
   * then.
   */
  onPress?: () => void

  isShowTag?: boolean
  isShowShopName?: boolean
  showPromotionTag?: boolean
  showSoldout?: boolean
  /** Shows a badge while the item is in a live stream. */
  showLiving?: boolean
  hidesPrescriptionMark?: boolean
  lowPriceColor?: ColorValue
  /** Replaces the price. */
  bottomElement?: ReactNode
  /** Replaces the add-to-cart button. */
  renderButton?: (item: FrontItem) => ReactNode

  /** The user and the distributor who led the buyer here. They get a commission. */
  fromUserId?: number
  fromUserDid?: number

  /** Reports to the analytics that the card was seen and pressed. `exposeProps` then names the event. */
  isExpose?: boolean
  /**
   * These are also passed to the report of a press, not only to that of the exposure.
   */
  exposeProps?: Record<string, string>
  wrapperId?: string

  /**
   * The card is memoised and compares its props shallowly, so a style object built on each render
   * of the parent makes it redraw each time.
   */
  wrapStyle?: StyleProp<ViewStyle>
  rightWrapStyle?: StyleProp<ViewStyle>
  /** The style of the box around the name and the line below it. */
  topWrapStyle?: StyleProp<ViewStyle>
  /**
   * Applied after the default picture style, so a width and height given here win.
   */
  imageStyle?: ImageProps['style']
  pointPriceStyle?: StyleProp<ViewStyle>
}

/** A product card as wide as the list. On a store's own page, its buttons fill the cart of that page. */
export const ProductHorizontal = memo(function ProductHorizontal({item, isShowTag = true, ...props}: Props) {
  const {isExpose, exposeProps, wrapperId, fromUserDid, fromUserId} = props
  const {isPointsMall} = useShoppingMode()
  // Outside of a navigator the context has no value, hence the `?.`. The points mall rules the
  // store layout out, even on a store's page.
  const isInStore = use(NavigationRouteContext)?.name === 'ShopHome' && !isPointsMall
  // Only an exact 0 counts. An item without `inStock` is treated as available.
  const isSoldOut = item.inStock === 0
  // Without `isExpose` this stays undefined, which switches off the press report as well as the
  // `ExposeView`.
  const goods = isExpose ? itemFieldsOf(item, item.lowPrc, getCommonData().user.id) : undefined

  const open = () => {
    if (props.onPress) return props.onPress()
    if (goods) reportPress(item, goods, exposeProps)
    openItem(item, {dId: fromUserDid, duid: fromUserId})
  }

  // The `!!` turns an empty text into false. React Native doesn't accept a bare string inside a
  // `View`.
  const line = !!item.advertise && (
    <Text numberOfLines={1} style={[styles.line, isInStore && styles.besideLimit, isSoldOut && styles.soldOutLine]}>
      {item.advertise}
    </Text>
  )
  // Only null or undefined brings the price back, so `false` as `bottomElement` leaves the place
  // empty. The three values after the spread win over props of the same name.
  const price = props.bottomElement ?? <PriceBlock {...props} {...{item, isPointsMall, isInStore}} />
  // The stepper in here is keyed by the pack's id or, without one, the item's. A row that is
  // reused for another pack thus gets a new stepper and not the number typed for the old one.
  const card = (
    <Touchable
      {...cardToPress}
      testID="product"
      onPress={open}
      style={[styles.card, isInStore && styles.withPacks, props.wrapStyle]}
    >
      <MarkedProductImage
        item={item}
        showSoldout={props.showSoldout}
        showPromotionTag={props.showPromotionTag}
        hasSmallMarks
        watermarkSize={64}
        style={[styles.picture, props.imageStyle]}
        otherElement={
          // If the medicine type asks for a prescription mark, the picture already has one.
          !!item.rxFlag &&
          !props.hidesPrescriptionMark &&
          !needsPrescription(item.medicineType) && <Mark name="prescription" style={styles.prescription} />
        }
      />

      <View style={[styles.right, props.rightWrapStyle]}>
        <View style={[styles.names, isInStore && styles.withLimit, props.topWrapStyle]}>
          <ProductName
            {...nameAsLink}
            name={productNameOf(item)}
            size={item.specification}
            style={[styles.name, isSoldOut && styles.soldOutName]}
          />
          {isInStore ? (
            <View style={styles.lineRow}>
              {line}
              <QuantityLabel item={item} />
            </View>
          ) : (
            line
          )}
        </View>

        {isInStore ? (
          <View style={styles.priceRow}>
            {price}
            <PurchaseStepper key={item.defaultSkuId || item.id} item={item} />
          </View>
        ) : (
          price
        )}

        {props.isShowShopName && (
          <Text numberOfLines={1} style={styles.shopName}>
            {item.shopName}
          </Text>
        )}
        {isShowTag && <TagRow item={item} style={styles.tags} />}
      </View>

      {isInStore && <OtherPacks item={item} />}

      {props.showLiving && item.shopItemLiveStatusTO?.living && <LiveBadge status={item.shopItemLiveStatusTO} />}
    </Touchable>
  )
  if (!goods) return card
  // The item's own fields come last and win over equal keys in `exposeProps`. The id is joined
  // without a separator: `hot-` and item 12 give `hot-12`.
  const exposure = {exposeParams: {...exposeProps, ...goods}, nativeID: wrapperId && `${wrapperId}${item.id}`}
  return (
    <ExposeView isExpose {...exposure}>
      {card}
    </ExposeView>
  )
})

interface PriceBlockProps extends Pick<Props, 'item' | 'pointPriceStyle' | 'lowPriceColor' | 'renderButton'> {
  isPointsMall: boolean
  isInStore: boolean
}

function PriceBlock({item, isPointsMall, isInStore, ...props}: PriceBlockProps) {
  // `renderButton` and the add-to-cart button are both left out here, so a prize shows only its
  // price.
  if (isPointsMall) {
    return (
      <View style={[styles.points, props.pointPriceStyle]}>
        <PointPrice pointPriceType={item.pointPriceType} pointPrc={item.pointPrc} cashPrc={item.cashPrc} size="sm" />
      </View>
    )
  }
  // A `renderButton` that returns null doesn't hide the button: outside of a store the `||` then
  // falls back to `AddCart`. In a store the stepper stands beside this block, so no room is kept
  // for a button.
  return (
    <View style={[styles.price, !isInStore && parts.besideButton]}>
      <Price
        item={item}
        lowPriceColor={props.lowPriceColor}
        isPrescription={!!item.rxFlag}
        wrapStyle={!isInStore && styles.besideOldPrice}
      />
      {props.renderButton?.(item) || (!isInStore && <AddCart item={item} playType={item.playType} />)}
    </View>
  )
}
