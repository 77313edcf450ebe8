/*
 * Draws the evaluation card from fixed records: somebody else's evaluation and the user's own,
 * each with and without follow-ups, and once with the shop's replies alone.
 */
import type {CommentRecord} from '@/api/item/comment'
import {DemoPage} from '@/components/common/page-container/demo-page'
import type {Demos} from '@/kit/demo'
import {EvaluationCard} from '.'

const DAY = 86_400_000
/**
 * Date.UTC counts months from 0, so 5 is June.
 */
const time = Date.UTC(2026, 5, 14, 1, 30)
const url = '/sandbox/pictures/product/box-101.svg'

const evaluation: CommentRecord = {
  id: 1,
  content: '附近门店送的，半小时就到了。包装完好，日期也很新。',
  rateDict: 5,
  updatedAt: time,
  commentator: {nickname: '林间的一只小鹿'},
  images: {files: Array.from({length: 5}, () => ({url}))},
}

/**
 * Reply 3 answers evaluation 1 and reply 4 answers addition 2, so followUpsOf puts them out in the
 * order 3, 2, 4.
 */
const discussed: CommentRecord = {
  ...evaluation,
  content: '药师把用法讲得很清楚，送来的路上还打了电话，提醒放在阴凉干燥的地方。'.repeat(4),
  isFeature: true,
  reviewComments: [
    {id: 2, commentatorTypeDict: 'BUYER', content: '用了一周，和刚买时一样满意。', createdAt: time + DAY},
  ],
  replyComments: [
    {id: 3, parentId: 1, commentatorTypeDict: 'SELLER', content: '谢谢您的信任。', images: {files: [{url}]}},
    {id: 4, parentId: 2, commentatorTypeDict: 'PRESS', commentator: {nickname: '药学编辑部'}, content: '说得真好。'},
  ],
}

/**
 * Passing this line makes the card treat the evaluation as the user's own: it adds the product row
 * and, as long as there is no addition, the button.
 */
const line = {
  id: 1,
  tradeQty: 0.5,
  comment: evaluation,
  sku: {
    name: '宁夏枸杞 头茬特级大果（独立小包装，开袋即食）',
    image: url,
    salePrc: 12345.5,
    businessType: 'WEIGH',
    marketingUnit: 'kg',
  },
}

const show = (props: Parameters<typeof EvaluationCard>[0]) => () => (
  <DemoPage>
    <EvaluationCard {...props} />
  </DemoPage>
)

export default {
  别人的: show({evaluation}),
  有追评和回复: show({evaluation: discussed}),
  只有商家回复: show({evaluation: discussed, answersOnly: true}),
  自己的: show({evaluation, line}),
  自己的追评过: show({evaluation: discussed, line}),
} satisfies Demos
