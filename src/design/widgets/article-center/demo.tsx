/*
 * Shows the article center with its header and dates, with a background colour but no dates, and
 * without categories, where no articles are requested.
 */
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import ArticleCenter from '.'
import type {Settings} from '.'

const of = (settings: Partial<Settings>) => () => <ArticleCenter {...demoProps<Settings>(settings)} />

export default {
  一般: of({ids: '2', titleWords: '慢病管理', moreNavigateUrl: '/article-center'}),
  '有底色，无日期': of({ids: '3', blockBackgroundColor: '#E0F3F1', blockMargin: '4px', isShowContentTime: '0'}),
  没有文章: of({}),
} satisfies Demos
