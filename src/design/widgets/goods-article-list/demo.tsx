/*
 * Shows the widget with two products and three articles; the empty objects only set the page size.
 */
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import GoodsArticleList from '.'

const settings = {VARIETY: '701,501', articleIdsStr: '101,102,103', articleList: [{}, {}, {}]}

export default {
  一般: () => <GoodsArticleList {...demoProps(settings)} />,
} satisfies Demos
