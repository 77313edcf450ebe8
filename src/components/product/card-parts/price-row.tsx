import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {PointPrice} from '@/components/common/point-price'
import {Price} from '@/components/common/price'
import {AddCart} from '@/components/product/add-cart'
import type {AddCartProps} from '@/components/product/add-cart'
import {styles} from './style'

interface RowProps extends Omit<AddCartProps, 'item' | 'playType'> {
  item: FrontItem
  hasButton: boolean
  button?: ReactNode
  buttonStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A row that ends with the add-to-cart button. Its children never run under the button. */
export const ButtonRow = ({item, hasButton, button, style, buttonStyle, children, ...props}: RowProps) => (
  <View style={[styles.priceRow, hasButton && styles.besideButton, style]}>
    {children}
    {hasButton && (button || <AddCart item={item} playType={item.playType} style={buttonStyle} {...props} />)}
  </View>
)

interface PriceProps {
  item: FrontItem
  /** The size of the price in points. Only the points mall has it. */
  points?: 'xs' | 'sm' | false
  showLowPrice?: boolean
  showHighPrice?: boolean
  style?: StyleProp<ViewStyle>
}

/** A card's price. A price that is crossed out stands beside it, or below it if there is no room. */
export function CardPrice({item, points, style, ...shows}: PriceProps) {
  if (!points) return <Price item={item} {...shows} wrapStyle={[styles.price, style]} />
  const {pointPriceType, pointPrc, cashPrc} = item
  // Points and money together may wrap. Two lines fit into the row only in the smaller size.
  const size = pointPriceType === 'POINT_CASH' && cashPrc ? 'xs' : points
  return (
    <View style={styles.points}>
      <PointPrice {...{pointPriceType, pointPrc, cashPrc}} size={size} />
    </View>
  )
}
