/*
 * Shows the same four products in six layouts, and once more with every text switch off and square
 * corners.
 */
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import Goods from '.'

/**
 * `more` is spread last, so a case can replace the shared settings, as the last one does with
 * `contentShow` and `borderType`.
 */
const goods = (itemListType: string, more?: object) => () => (
  <Goods
    {...demoProps({
      VARIETY: '501,801,706,505',
      contentShow: ['showName', 'showLowPrice', 'showHighPrice'],
      borderType: '1',
      itemListType,
      ...more,
    })}
  />
)

export default {
  两列: goods('twoInLine', {cornerMark: 'HOT'}),
  一列: goods('oneInLine', {number: 1}),
  三列: goods('threeInLine'),
  详细列表: goods('itemDetail', {number: 2}),
  横向滑动: goods('horizontalScroll'),
  一大两小: goods('hybridLine', {number: 3}),
  '只有图片，直角': goods('twoInLine', {contentShow: [], borderType: '0', number: 2}),
} satisfies Demos
