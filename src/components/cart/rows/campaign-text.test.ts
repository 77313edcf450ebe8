/*
 * Checks the sentences of `campaignText` against whole expected strings, since their parts are
 * joined from several messages. The table runs in Chinese with one chosen piece in each case. The
 * last test switches the language, which is state shared by the whole module, and sets it back
 * afterwards.
 */
import type {CampaignFigures, CartCampaign} from '@/api/trade/cart-campaigns'
import {messages as english} from '@/locales/en-us'
import {chinese} from '@/services/intl'
import {setTextLanguage} from '@/services/intl/texts'
import {campaignText} from './campaign-text'

interface Case {
  key: string
  /**
   * Left out, it reaches `campaignText` as undefined and counts as not met.
   */
  met?: boolean
  details: CampaignFigures
  giftSendType?: CartCampaign['giftSendType']
  text: string
}

// Some rows pin edge cases. With a fee of 1000 the second threshold goes before the first "，", and
// the comma inside "1,000" is passed over because no space follows it. A `needQuantity` of 2.7 is
// cut to 2 pieces. `compose.fixed.price` has no text for a further fee, so `needFee` 10 is dropped
// and only the 1 piece is named. `fixed.price` has no texts at all and gives an empty string.
test.each<Case>([
  // Reductions
  {key: 'deduction', details: {discount: 5}, text: '无门槛，已减5元'},
  {key: 'deduction', details: {quantity: 3, nextDiscount: 10}, text: '满3件，减10元'},
  {key: 'deduction', details: {fee: 100, nextDiscount: 10, useMode: 'CYCLE'}, text: '每满100元，减10元'},
  {
    key: 'deduction',
    met: true,
    details: {fee: 1000, quantity: 2, discount: 10},
    text: '满1,000元，且满2件，已减10元',
  },
  {
    key: 'deduction',
    met: true,
    details: {fee: 100, discount: 10, needFee: 50, needQuantity: 1, nextDiscount: 20},
    text: '满100元，已减10元。再加购50元 且 1件，减20元',
  },
  {key: 'percent.discount', details: {quantity: 2, nextDiscountRatio: 8.5}, text: '满2件，享8.5折'},
  {
    key: 'percent.discount',
    met: true,
    details: {fee: 99, discount: 9.9, needFee: 50, nextDiscount: 5, nextDiscountRatio: 8},
    text: '满99元，已减9.90元。再加购50元，享8折',
  },
  // Gifts and exchange goods, with 1 already in the cart
  {key: 'emit.exchange', details: {quantity: 2, nextDiscount: 1, useMode: 'CYCLE'}, text: '每满2件，享1件换购'},
  {
    key: 'emit.exchange',
    met: true,
    details: {quantity: 2, discount: 1, needQuantity: 2.7, nextDiscount: 3},
    text: '满2件，可享1件换购，已选1件。再加购2件，可享3件换购',
  },
  {key: 'emit.free.gift', met: true, details: {discount: 2}, giftSendType: 'ALL', text: '无门槛，可享2件赠品'},
  {
    key: 'emit.free.gift',
    met: true,
    details: {fee: 100, quantity: 2, discount: 2, needFee: 50, nextDiscount: 3},
    giftSendType: 'USER_CHOICE',
    text: '满100元，且满2件，可享2件赠品，已选1件。再加购50元，可享3件赠品',
  },
  // Coupons that the buyer gets back
  {key: 'full.rebate', details: {needFee: 20, fee: 100, nextDiscount: 2}, text: '满100元，返2张优惠券'},
  {key: 'full.rebate', met: true, details: {discount: 2}, text: '无门槛，可返2张优惠券'},
  // Combinations, whose price is known before they are complete
  {key: 'compose.fixed.price', details: {quantity: 3, discount: 99, nextDiscount: 88}, text: '满3件，享99元组合价'},
  {
    key: 'compose.fixed.price',
    met: true,
    details: {quantity: 3, discount: 99, needFee: 10, needQuantity: 1, nextDiscount: 120},
    text: '满3件，已享99元组合价，再加购1件，可享120元组合价',
  },
  {
    key: 'compose.fixed.discount',
    met: true,
    details: {quantity: 3, discount: 99, needFee: 10, nextDiscount: 120},
    text: '满3件，已享99元组合价。再加购10元，可享120元组合价',
  },
  {key: 'fixed.price', met: true, details: {fee: 100, discount: 10}, text: ''},
])('$key, $details: $text', ({key, met: satisfied, details, giftSendType, text}) =>
  expect(campaignText({satisfied, display: {key, details}, giftSendType}, 1)).toBe(text),
)

test('the English text has the second threshold in the right place', () => {
  // This has to come before `campaignText`, which looks up its messages when it is called.
  setTextLanguage({locale: 'en-US', fenwa: 'en-us', messages: english})
  const details = {fee: 100, quantity: 2, nextDiscount: 1}
  // The clause for 2 items must land before the ", " that ends the fee part. `\S*` accepts
  // decimals after 100 without requiring them.
  expect(campaignText({display: {key: 'emit.exchange', details}})).toMatch(
    /^Spend ¥100\S* on 2\+ items, unlock 1 add-on deal$/,
  )
  // Tests that run after this one in the file expect Chinese again.
  setTextLanguage(chinese)
})
