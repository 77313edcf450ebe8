/*
 * Shows the product panel at full width with its usual colours, with the operator's own, and
 * without products.
 */
import {FullWidth} from '@/design/blocks/demo-full-width'
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import ListCarousel from '.'

/**
 * Shared by the demos, each of which spreads it first, so a setting named after it, such as the
 * second bgColor, wins.
 */
const settings = {showTitle: true, titleText: '换季直降', VARIETY: '502,706,801', bgColor: '#fff'}

export default {
  一般: () => (
    <FullWidth>
      <ListCarousel {...demoProps({...settings, autoPlay: true})} />
    </FullWidth>
  ),
  自己的颜色: () => (
    <FullWidth>
      <ListCarousel {...demoProps({...settings, bgColor: '#FFEDE0', buttonColor: '#F57F17', moreLink: '/season'})} />
    </FullWidth>
  ),
  没有商品: () => (
    <FullWidth>
      <ListCarousel {...demoProps({...settings, VARIETY: ''})} />
    </FullWidth>
  ),
} satisfies Demos
