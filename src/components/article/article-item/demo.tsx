/*
 * Sample cards in the wide and the narrow form, with and without a picture.
 */
import type {Demos} from '@/kit/demo'
import {ArticleItem} from '.'

const item = {
  id: 101,
  title: '退烧药怎么选？布洛芬和对乙酰氨基酚的区别，药师一次讲清楚',
  headImageUrl: '/sandbox/pictures/product/box-101.svg',
  createdAt: Date.UTC(2026, 5, 14),
  lookCount: 12_800,
  shareCount: 1200,
}
const half = {width: 145}

export default {
  一般: () => <ArticleItem item={item} />,
  // Without a picture and counts, the card keeps an empty box of the picture's size and shows "0"
  // twice.
  没有配图: () => <ArticleItem item={{id: 102, title: '家庭药箱', createdAt: item.createdAt}} />,
  窄的: () => <ArticleItem item={item} isSimple wrapStyle={half} />,
  '窄的，带封面': () => <ArticleItem item={item} isSimple coverSize={{...half, height: 145}} wrapStyle={half} />,
} satisfies Demos
