/*
 * Checks the line of text that tells a shopper how far the cart is from a campaign's benefit. A
 * row of the table gives the campaign's key, whether it is satisfied, its figures and the expected
 * text, and one shared test body compares that text exactly. Rows that expect undefined cover
 * figures from which no text can be made.
 */
import type {CampaignFigures} from '@/api/trade/cart-campaigns'
import {getActivityText} from './activity-text'

/**
 * The first three elements fill %s, %p and %j in the test's title, in this order.
 */
type Case = [key: string, satisfied: boolean, details: CampaignFigures, text: string | undefined]

// Amounts with a fraction get two digits and thousands a comma: 20.5 becomes 20.50, and 1099
// becomes 1,099. If needFee and needQuantity are both given, the amount wins, so 5 and 2 give
// 再加购5元.
test.each<Case>([
  ['deduction', false, {needFee: 20.5, nextDiscount: 10}, '再加购20.50元，减10元'],
  ['deduction', true, {discount: 5}, '无门槛，已减5元'],
  ['percent.discount', false, {discount: 5}, '无门槛，已减5元'],
  ['deduction', true, {fee: 1099, discount: 10}, '满1,099元，已减10元'],
  ['percent.discount', true, {fee: 99, discount: 14.85, discountRatio: 8.5}, '满99元，已减14.85元'],
  ['deduction', false, {needQuantity: 2, nextDiscount: 10}, '再加购2件，减10元'],
  ['deduction', true, {quantity: 3, discount: 10}, '满3件，已减10元'],
  ['percent.discount', true, {quantity: 2, discountRatio: 8.5, discount: 9}, '满2件，享8.5折'],
  ['percent.discount', false, {needFee: 9, nextDiscountRatio: 8.5}, '再加购9元，享8.5折'],
  ['percent.discount', false, {quantity: 2, needQuantity: 1, nextDiscountRatio: 8.5}, undefined],
  ['emit.exchange', false, {needFee: 1, nextDiscount: 2}, '再加购1元，享2件换购'],
  ['emit.exchange', false, {needQuantity: 1, nextDiscount: 2}, '再加购1件，享2件换购'],
  ['emit.exchange', true, {fee: 89, discount: 2}, '满89元，享2件换购'],
  ['emit.exchange', true, {quantity: 2, discount: 0}, '满2件，享0件换购'],
  ['emit.exchange', true, {discount: 2}, undefined],
  ['emit.free.gift', false, {discount: 2}, '无门槛，可享2件赠品'],
  ['emit.free.gift', true, {fee: 149, discount: 1}, '已满149元，享1件赠品'],
  ['emit.free.gift', false, {fee: 149, needFee: 80, nextDiscount: 1}, '再加购80元，享1件赠品'],
  ['emit.free.gift', true, {quantity: 2, discount: 1}, '已满2件，享1件赠品'],
  ['emit.free.gift', false, {needQuantity: 1, nextDiscount: 1}, '再加购1件，享1件赠品'],
  ['full.rebate', true, {fee: 10, discount: 1}, '已满10元，返1张优惠券'],
  ['full.rebate', false, {needFee: 10, nextDiscount: 1}, '再加购10元，返1张优惠券'],
  ['full.rebate', true, {quantity: 1, discount: 1}, '已满1件，返1张优惠券'],
  ['full.rebate', false, {needQuantity: 1, nextDiscount: 1}, '再加购1件，返1张优惠券'],
  ['compose.fixed.price', true, {fee: 100, discount: 99.9}, '已满100元，享99.90元组合价'],
  ['compose.fixed.price', false, {needFee: 100, nextDiscount: 99.9}, '再加购100元，享99.90元组合价'],
  ['compose.fixed.price', true, {quantity: 3, discount: 99.9}, '已满3件，享99.90元组合价'],
  ['compose.fixed.price', false, {needQuantity: 3, nextDiscount: 99.9}, '再加购3件，享99.90元组合价'],
  ['deduction', false, {needFee: 5, needQuantity: 2, nextDiscount: 10}, '再加购5元，减10元'],
  ['deduction', false, {needFee: 5}, undefined],
  ['fixed.price', true, {fee: 5}, undefined],
])('the text for %s, reached: %p, %j', (key, satisfied, details, text) =>
  expect(getActivityText({satisfied, display: {key, details}})).toBe(text),
)

// GatherBar makes the same call while there is no cart or no campaign, so the default argument has
// to cover it.
test('without a campaign there is no text', () => expect(getActivityText()).toBeUndefined())
