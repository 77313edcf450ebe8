/*
 * Shows the video with and without a poster. `_rate` is width divided by height, so 16 / 9 makes a
 * window 360 wide give a height of 202.5.
 */
import {demoBanners} from '@/design/blocks/demo-pictures'
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import DesignVideo from '.'

const show = (settings: object) => () => <DesignVideo {...demoProps(settings)} />

export default {
  有封面: show({video: '/sandbox/videos/sample.mp4', poster: demoBanners[2], _rate: 750 / 320}),
  没有封面: show({sourceInput: '/sandbox/videos/sample.mp4', _rate: 16 / 9}),
} satisfies Demos
