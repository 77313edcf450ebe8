/*
 * Shows the flash sale in different layouts and stages, and once with a title picture of its own.
 */
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import FlashSale from '.'

/**
 * `more` is spread last, so a demo can replace the settings above it, as `itemNum: 3` does for the
 * three columns.
 */
const sale = (id: number, more?: object) => () => (
  <FlashSale
    {...demoProps({
      activityInfo: JSON.stringify({id, shopSkuIdList: [111011, 111041, 104071, 112021]}),
      itemNum: 4,
      itemListType: 'horizontalScroll',
      borderType: '1',
      showCountdown: true,
      ...more,
    })}
  />
)

export default {
  进行中: sale(801),
  '即将开始，两列': sale(802, {itemListType: 'twoInLine', cornerMark: 'HOT', showInventory: true}),
  '还有几天，三列': sale(804, {itemListType: 'threeInLine', itemNum: 3}),
  '自己的标题，直角，不倒计时': sale(801, {
    columnTitleType: 'customization',
    columnTitleImage: {src: '/sandbox/pictures/product/box-101.svg'},
    borderType: '0',
    showCountdown: false,
  }),
} satisfies Demos
