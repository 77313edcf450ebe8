/*
 * Draws the widget with three items to a line, with two, and without products. The common settings
 * come first in each call, so the keys after them win.
 */
import {demoProps, galleryMargins} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import SectionsPopular from '.'

const settings = {
  showTitle: true,
  titleText: '家中常备',
  moreLink: '/ranking/hot',
  VARIETY: '501,706,505,801,304,101,102',
  __styles: galleryMargins,
}

export default {
  一行三个: () => <SectionsPopular {...demoProps({...settings, itemInLine: '3'})} />,
  一行两个: () => <SectionsPopular {...demoProps({...settings, itemInLine: '2', itemSize: 4})} />,
  没有商品: () => <SectionsPopular {...demoProps({...settings, VARIETY: ''})} />,
} satisfies Demos
