/*
 * Shows the carousel with its defaults, with round corners and a slower change, and with a picture
 * that is missing.
 */
import {demoBanners} from '@/design/blocks/demo-pictures'
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import {DesignCarousel} from '.'

const show = (settings: object) => () => <DesignCarousel {...demoProps(settings)} />

export default {
  三张: show({carousel: {carouselItems: demoBanners}}),
  '圆角，五秒一张': show({carousel: {carouselItems: demoBanners}, borderType: '1', time: 5, height: 160}),
  图片缺失: show({carousel: {carouselItems: [{src: ''}]}}),
} satisfies Demos
