/*
 * Sample grids of the product cards for rows of two and of three. Each case hands `grid` a
 * function that draws one card, and some add a grey card with the same `wrapStyle` at the end.
 */
import type {ReactNode} from 'react'
import {View} from 'react-native'
import type {FrontItem} from '@/api/item/search'
import {demoItems} from '@/components/product/card-parts/demo-items'
import type {Demos} from '@/kit/demo'
import {ProductCard} from '.'
import {ItemSkeleton} from './item-skeleton'
import {ItemSmall} from './item-small'
import {recommendListStyles} from './style'

const wrapStyle = recommendListStyles.itemWrap

/**
 * Returns a function, because a demo is drawn by calling it. `last` stands outside the mapped
 * array and so needs no key.
 */
const grid = (draw: (item: FrontItem) => ReactNode, last?: ReactNode) => () => (
  <View style={recommendListStyles.recommendContent}>
    {demoItems.map(draw)}
    {last}
  </View>
)

export default {
  一行两个: grid(
    (item) => <ProductCard key={item.id} {...{item, wrapStyle}} showPromotionTag />,
    <ItemSkeleton itemInLine="2" wrapStyle={wrapStyle} />,
  ),
  带店名: grid((item) => <ProductCard key={item.id} {...{item, wrapStyle}} isShowShopName />),
  一行三个: grid((item) => <ItemSmall key={item.id} {...{item, wrapStyle}} />, <ItemSkeleton wrapStyle={wrapStyle} />),
} satisfies Demos
