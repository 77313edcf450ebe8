/*
 * Checks two pure helpers of the store's head: the texts for coupons and the split of labels by
 * estimated width.
 */
import type {MemberCoupon} from '@/api/coupon'
import {couponTextsOf} from './coupon-texts'
import {splitLabels} from './labels'

const coupon = (couponContent: string | null, useCondition?: string): MemberCoupon => ({
  couponContent,
  discount: {discountContents: [{useCondition}]},
})

// The threshold comes from the conditions whose left side matches the content: with 60 and 100 for
// the amount, 100 is shown. A condition that can't be read gives 0 instead of an error.
test.each([
  {
    of: coupon('AMOUNT', '{"conditions":[{"left":"AMOUNT","right":"60"},{"left":"AMOUNT","right":"100"}]}'),
    is: ['满100元优惠券'],
  },
  {
    of: coupon('QUANTITY', '{"conditions":[{"left":"AMOUNT","right":9},{"left":"QUANTITY","right":3}]}'),
    is: ['满3件优惠券'],
  },
  {of: coupon('AMOUNT', '满100'), is: ['满0元优惠券']},
  {of: coupon('QUANTITY', '{"conditions":{"left":1}}'), is: ['满0件优惠券']},
  {of: coupon('无门槛'), is: ['无门槛']},
  {of: coupon(null), is: []},
])('a coupon for $of.couponContent with $of.discount.discountContents.0.useCondition is described as $is', ({of, is}) =>
  expect(couponTextsOf([of])).toEqual(is),
)

const five = ['医保定点', '慢病管理', '夜间营业', '中药代煎', '免费检测']

// A label of four characters takes 4 × 12 + 8 = 56. In a width of 360, 210 are free: three labels
// take 168 and a fourth would need 224. The tag for self-run stores takes 32 first, so at 340,
// with 190 free, two labels reach 144 and a third would reach 200.
test.each([
  {labels: five, isSelfRun: false, width: 360, fitting: 3},
  {labels: five, isSelfRun: true, width: 360, fitting: 3},
  {labels: five, isSelfRun: true, width: 340, fitting: 2},
  {labels: ['很长很长很长很长很长的标签', '短'], isSelfRun: false, width: 320, fitting: 1},
])('in a width of $width, $fitting of $labels.length labels fit', ({labels, isSelfRun, width, fitting}) =>
  expect(splitLabels(labels, isSelfRun, width)).toEqual([labels.slice(0, fitting), labels.slice(fitting)]),
)
