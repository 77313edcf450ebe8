/*
 * Shows the flow with a text title above products, articles and videos, and with a picture title
 * and no products. Both stand in `FullWidth`.
 */
import {FullWidth} from '@/design/blocks/demo-full-width'
import {demoProps} from '@/design/blocks/demo-props'
import type {Demos} from '@/kit/demo'
import WaterFlow from '.'

/**
 * Months count from zero in `Date.UTC`, so 5 is June.
 */
const article = {articleType: 'PGC', createdAt: Date.UTC(2026, 5, 14), lookCount: 12_800, shareCount: 1200}
/**
 * The second article has no `headImageUrl`, to show a card without a picture.
 */
const articleData = [
  {
    ...article,
    id: 101,
    title: '退烧药怎么选？布洛芬和对乙酰氨基酚的区别',
    headImageUrl: '/sandbox/pictures/product/box-101.svg',
  },
  {...article, id: 102, title: '没有配图'},
]
const videoList = [{src: '/sandbox/videos/sample.mp4', title: '药师教你在家测血压', videoFrame: '1'}]
/**
 * It has no width or height, so the header's default size of 68 by 20 applies.
 */
const sectionTitle = {src: '/sandbox/pictures/product/box-101.svg'}

export default {
  '商品、文章和视频': () => (
    <FullWidth>
      <WaterFlow {...demoProps({titleText: '大家都在买', VARIETY: '501,706,801', videoList}, {articleData})} />
    </FullWidth>
  ),
  '图片标题，没有商品': () => (
    <FullWidth>
      <WaterFlow {...demoProps({headerType: 'image', sectionTitle, videoList}, {articleData})} />
    </FullWidth>
  ),
} satisfies Demos
