/*
 * Sample screens of the product list, one under each label, which together cover the layouts and
 * the loading state. `list` lays a case's options over a shared base that shows the name and both
 * prices, so a case states only what differs. The staff case reaches the list through a navigation
 * route, not through a prop.
 */
import {NavigationRouteContext} from '@react-navigation/native'
import {demoItems} from '@/components/product/card-parts/demo-items'
import type {Demos} from '@/kit/demo'
import {ItemList} from '.'
import type {ItemListOptions, ItemListProps} from '.'

const all = {showName: true, showLowPrice: true, showHighPrice: true}
const markImage = '/sandbox/pictures/product/jar-3.svg'
const inHouse = {key: 'mall', name: 'InternalPurchase'}

/**
 * `options` come after `all`, so a case can turn a field off again, as the one with pictures only
 * does.
 */
const list = (itemListType: string, options?: ItemListOptions, props?: Partial<ItemListProps>) => (
  <ItemList data={demoItems} options={{itemListType, ...all, ...options}} borderRadius={8} {...props} />
)

export default {
  一行一个: () => list('oneInLine', {itemNum: 2, cornerMark: 'NEW'}),
  一行两个: () => list('twoInLine', {showInventory: true, cornerMark: 'HOT'}),
  一行三个: () => list('threeInLine', {cornerMark: 'HOT'}),
  图文: () => list('itemDetail', {showInventory: true}),
  横滑: () => list('horizontalScroll', {cornerMark: 'CUSTOM', markImage}),
  一大两小: () => list('hybridLine', {itemNum: 5}, {isNoShowAddCart: true}),
  瀑布: () => list('twoInLine', {showItemStyle: '1', itemNum: 3}),
  只有图片: () => list('threeInLine', {showName: false, showLowPrice: false, showHighPrice: false, itemNum: 3}),
  员工内购: () => (
    <NavigationRouteContext value={inHouse}>
      {list('twoInLine', {itemNum: 2})}
      {list('threeInLine', {itemNum: 3})}
      {list('itemDetail', {itemNum: 2})}
    </NavigationRouteContext>
  ),
  // Grey cards need empty `data`, because a single record sets their number to 0.
  加载中: () =>
    ['twoInLine', 'horizontalScroll', 'itemDetail'].map((layout) => (
      <ItemList key={layout} data={[]} skeletons={2} options={{itemListType: layout, ...all}} borderRadius={8} />
    )),
} satisfies Demos
