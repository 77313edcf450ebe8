/*
 * Shows the list of products with a title, a link for more and three picked products.
 */
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import WaterSections from '.'

const settings = {showTitle: true, titleText: '常备清单', moreLink: '/ranking/hot', VARIETY: '501,706,801'}

export default {
  一般: () => <WaterSections {...demoProps(settings)} />,
} satisfies Demos
