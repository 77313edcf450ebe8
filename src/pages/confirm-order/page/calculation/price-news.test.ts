/*
 * Checks when `priceNews` speaks up and which lines its text has, by comparing two answers under
 * the parameters of a points order.
 */
import type {Answered} from '../context'
import {paramsOf} from '../params'
import {priceNews} from './price-news'

/**
 * Points and cards default to 0, which `priceOf` leaves out of the text.
 */
const answered = (needPayAmt: number | null, {points = 0, cards = 0} = {}) =>
  ({
    answer: {
      renderTradeContractRspVO: {needPayAmt, actualNeedPayPoints: points},
      priceInfo: {benefitDiscountFee: cards},
    },
  }) as Answered

test.each([
  {what: 'the same price', before: answered(24.8), now: answered(24.8), news: undefined},
  {what: 'an unknown price', before: answered(24.8), now: answered(null), news: undefined},
  {what: 'a lower price', before: answered(24.8), now: answered(20), news: '合计有变化\n¥20.00'},
  {
    what: 'a price that a gift card pays',
    before: answered(0, {cards: 24.8}),
    now: answered(0, {cards: 96}),
    news: '合计有变化\n¥0.00\n礼品卡 ¥96.00',
  },
  {
    what: 'a price in points',
    before: answered(0, {points: 658}),
    now: answered(0, {points: 900}),
    news: '合计有变化\n900积分',
  },
])('the buyer is told of $what: $news', ({before, now, news}) =>
  expect(priceNews(before, now, paramsOf({}, {redirectParams: {tradeType: 'point', orderLineList: []}}))).toBe(news),
)
