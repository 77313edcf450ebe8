import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import ListCarousel from '.'

const settings = {showTitle: true, titleText: '换季直降', VARIETY: '502,706,801', bgColor: '#fff'}

export default {
  一般: () => <ListCarousel {...demoProps({...settings, autoPlay: true})} />,
  自己的颜色: () => (
    <ListCarousel {...demoProps({...settings, bgColor: '#FFEDE0', buttonColor: '#F57F17', moreLink: '/season'})} />
  ),
  没有商品: () => <ListCarousel {...demoProps({...settings, VARIETY: ''})} />,
} satisfies Demos
