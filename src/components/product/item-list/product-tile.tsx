import {memo} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {MarkedProductImage, widthOfMarks} from '@/components/common/marked-product-image'
import {ProductImage} from '@/components/common/product-image'
import {Touchable} from '@/components/common/touchable'
import {cardToPress} from '@/components/common/touchable/card'
import {openItem} from '@/components/product/card-parts/open-item'
import {itemFieldsOf, reportClick} from '@/components/product/card-parts/report'
import {Text} from '@/kit/text'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {BaseInfo} from './base-info'
import {isNarrow, SHAPES} from './layouts'
import type {Shape} from './layouts'
import {BADGE_ROOM, styles} from './style'
import type {TileLook} from './types'

interface Props {
  /** Without an item, a grey card of the same size shows. */
  item?: FrontItem
  shape: Shape
  look: TileLook
  style: StyleProp<ViewStyle>
}

export const ProductTile = memo(function ProductTile({item, shape, look, style}: Props) {
  const {picture, box, soldOut} = SHAPES[shape]
  // True for the shapes whose `soldOut` is 48: third, strip and row.
  const hasSmallMarks = soldOut < 64
  const card = [style, shape === 'row' && styles.sideBySide]
  const info = <BaseInfo {...{item, shape, look}} />
  if (!item) {
    return (
      <View style={card}>
        <View style={[box ?? picture, styles.grey]} />
        {info}
      </View>
    )
  }
  // `cardToPress` is spread after `role`, so it wins where both set the same prop, while `onPress`
  // and `style` win over it.
  return (
    <Touchable
      testID="product"
      role="link"
      {...(look.hasButton && look.showName && cardToPress)}
      onPress={() => open(item, shape, look)}
      style={card}
    >
      <MarkedProductImage
        item={item}
        style={picture}
        boxStyle={box}
        showSoldout
        watermarkSize={soldOut}
        hasSmallMarks={hasSmallMarks}
        otherElement={
          !!look.cornerMark && (
            <CornerMark shape={shape} look={look} room={Number(picture.width) - widthOfMarks(item, hasSmallMarks)} />
          )
        }
      />
      {info}
    </Touchable>
  )
})

/**
 * `itemId` falls back to `id`. Empty `clickArgs` still count as a wish to report, since only
 * `undefined` turns reporting off.
 */
function open(item: FrontItem, shape: Shape, {clickArgs, dataFrom}: TileLook) {
  const {id, shopId, itemId = id} = item
  if (clickArgs)
    reportClick(item, {...clickArgs, ...itemFieldsOf({id: itemId, shopId}, item.lowPrc, getCommonData().user.id)})
  // With "live", a card in a row of three passes on `dataFrom` and `itemId`, and a big card passes
  // on neither.
  openItem(item, dataFrom && isNarrow(shape) ? {dataFrom, itemId} : {})
}

/** The operator's mark is left out if the marks for insurance and prescription leave too little `room`. */
function CornerMark({shape, look: {cornerMark, markImage}, room}: Pick<Props, 'shape' | 'look'> & {room: number}) {
  const {mark} = SHAPES[shape]
  if (cornerMark === 'CUSTOM' && markImage) {
    return room < Number(mark.width) ? null : <ProductImage src={markImage} defaultSource={null} style={mark} />
  }
  // "CUSTOM" without a picture also ends here. The badge is as wide as its text, so its room is
  // checked against a constant and not against a style.
  if ((cornerMark !== 'HOT' && cornerMark !== 'NEW') || room < BADGE_ROOM) return null
  return (
    <View style={styles.badge}>
      <Text style={styles.badgeText}>
        {t(cornerMark === 'HOT' ? 'common.product.mark.hot' : 'common.product.mark.new')}
      </Text>
    </View>
  )
}
