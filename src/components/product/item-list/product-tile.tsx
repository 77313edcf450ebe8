import {memo} from 'react'
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {MarkedProductImage} from '@/components/common/marked-product-image'
import {ProductImage} from '@/components/common/product-image'
import {Touchable} from '@/components/common/touchable'
import {getGoods, reportClick} from '@/components/product/card-parts/report'
import {Text} from '@/kit/text'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {BaseInfo} from './base-info'
import {isNarrow, SHAPES} from './layouts'
import type {Shape} from './layouts'
import {styles} from './style'
import type {TileLook} from './types'

interface Props {
  /** Without one, a grey card of the same size. */
  item?: FrontItem
  shape: Shape
  look: TileLook
  style: StyleProp<ViewStyle>
}

/** The card of an `ItemList`, in any of its shapes. */
export const ProductTile = memo(function ProductTile({item, shape, look, style}: Props) {
  const {picture, box, soldOut} = SHAPES[shape]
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
  return (
    <Touchable role="link" onPress={() => open(item, shape, look)} style={card}>
      <MarkedProductImage
        item={item}
        style={picture}
        boxStyle={box}
        showSoldout
        watermarkSize={soldOut}
        shopInfoSign={soldOut < 64 ? 1 : undefined}
        otherElement={!!look.cornerMark && <CornerMark shape={shape} look={look} />}
      />
      {info}
    </Touchable>
  )
})

function open(item: FrontItem, shape: Shape, {clickArgs, dataFrom}: TileLook) {
  const {id, shopId, itemId = id} = item
  if (clickArgs)
    reportClick(item, {...clickArgs, ...getGoods({id: itemId, shopId}, item.lowPrc, getCommonData().user.id)})
  NavigationService.push('ItemDetail', {shopItemId: id, shopId, ...(dataFrom && isNarrow(shape) && {dataFrom, itemId})})
}

function CornerMark({shape, look: {cornerMark, markImage}}: Pick<Props, 'shape' | 'look'>) {
  if (cornerMark === 'CUSTOM' && markImage) {
    return <ProductImage src={markImage} defaultSource={null} style={SHAPES[shape].mark} />
  }
  if (cornerMark !== 'HOT' && cornerMark !== 'NEW') return null
  return (
    <View style={styles.badge}>
      <Text style={styles.badgeText}>
        {t(cornerMark === 'HOT' ? 'common.product.mark.hot' : 'common.product.mark.new')}
      </Text>
    </View>
  )
}
