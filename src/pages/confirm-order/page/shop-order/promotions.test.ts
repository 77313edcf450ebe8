/*
 * Covers how lines are grouped by promotion, how a promotion is worded and when gifts are left to
 * choose. The inputs hold only the fields that the functions read.
 */
import type {MatchedBenefit} from '@/api/trade/checkout'
import {benefitText, groupLines, hasGiftsLeft} from './promotions'

test('each line shows once: below the promotion that names it, or after all of them', () => {
  const names = (lines: {uniqueKey?: number | string}[]) => lines.map(({uniqueKey}) => uniqueKey)
  // The sets name lines by string while the lines carry numbers, so this also checks that keys are
  // compared as text.
  const {groups, others} = groupLines({
    renderTradeOrderLineRspVOList: [1, 2, 3, 4, 5].map((uniqueKey) => ({uniqueKey})),
    shopBenefitGroupList: [
      {tradeOrderLineSet: ['4', '2'], giftTradeOrderLineSet: ['5'], giftSelectedQty: 1},
      {tradeOrderLineSet: ['2', 'gone']},
    ],
  })
  // The first group takes 4 and 2 in the order of its set, not of the lines. The second gets
  // nothing, as 2 is already placed and no line is called gone, yet the group itself remains.
  expect(groups.map(({lines, gifts}) => [names(lines), names(gifts)])).toEqual([
    [[4, 2], [5]],
    [[], []],
  ])
  expect(names(others)).toEqual([1, 3])
})

const deduction = (details: object): MatchedBenefit => ({satisfied: true, display: {key: 'deduction', details}})
const gift = (details: object): MatchedBenefit => ({
  satisfied: true,
  giftSendType: 'USER_CHOICE',
  display: {key: 'emit.free.gift', details},
})

// Where a deduction has both a fee of 99 and a quantity of 2, the fee wins. A fixed price for a
// set goes by quantity even though a fee of 9 is given.
test.each<[MatchedBenefit, string]>([
  [{satisfied: false, playDescription: '满99元减10元'}, '满99元减10元'],
  // Only the cart tells what the next step would bring.
  [deduction({fee: 99, quantity: 2, discount: 10, needFee: 50, nextDiscount: 20}), '满99元，已减10元'],
  [deduction({quantity: 2, discount: 10}), '满2件，已减10元'],
  [deduction({discount: 10}), '无门槛，已减10元'],
  [gift({fee: 99, discount: 2}), '满99元，可享2件赠品，已选0件'],
  [
    {satisfied: true, display: {key: 'compose.fixed.price', details: {fee: 9, quantity: 3, discount: 99}}},
    '满3件，已享99元组合价',
  ],
  [{satisfied: true, display: {key: 'compose.fixed.discount', details: {quantity: 3, discount: 8}}}, ''],
  [{satisfied: true, display: {key: 'fixed.price', details: {fee: 99, discount: 2}}}, ''],
])('the promotion %j is described as "%s"', (benefit, text) => expect(benefitText(benefit)).toBe(text))

// Gifts are left while fewer are taken than allowed: 9 of 10 is true, 1 of 1 is false. An unknown
// number taken counts as none left.
test.each([
  [{limitedQuantity: 10, validGiftQuantity: 9}, true],
  [{limitedQuantity: 1, validGiftQuantity: 1}, false],
  [{limitedQuantity: 1}, false],
])('with %j the buyer can choose more gifts: %s', (details, expected) =>
  expect(hasGiftsLeft(gift(details))).toBe(expected),
)
