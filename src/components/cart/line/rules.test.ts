/*
 * Tests two sets of rules for a cart line without rendering anything: how a wanted quantity is
 * corrected, and which promotions the sheet starts with. Both build their lines with `lineOf`. The
 * promotion cases feed the result of `getPromotionInfo` into `toCampaignChoice`, as the sheet does
 * when the buyer changes nothing.
 */
import type {CartLine} from '@/api/trade/cart'
import type {OptionalCampaign} from '@/api/trade/cart-campaigns'
import {getPromotionInfo, toCampaignChoice} from './promotions'
import {limitOf, quantityToAsk} from './quantity'

interface Rule {
  step?: number
  least?: number
  most?: number
  isWeighed?: boolean
}

const lineOf = ({step, least, most, isWeighed}: Rule): CartLine => ({
  id: 1,
  skuQty: 1,
  shopId: 301,
  shopSkuId: 1,
  minLimitQty: least,
  maxLimitQty: most,
  sku: {id: 1, adjustStep: step},
  item: {id: 1, businessType: isWeighed ? 'WEIGH' : 'NORMAL'},
})

// In `asked`, each key is a wanted quantity and its value is what should be sent. With steps of 4
// and at most 10, the limit is 8: 5 is rounded up to 8, and 9 is cut to 8. With steps of 2 and at
// most 1, no whole step fits, so nothing is sent.
test.each<{rule: Rule; limit: number; asked: Record<string, number | undefined>; why: string}>([
  {
    rule: {most: 6},
    limit: 6,
    asked: {1: 1, 7: 6, 1e9: 6, '-1': 1, 1.5: 2, 0: undefined, NaN: undefined},
    why: 'goods sold by the piece',
  },
  {rule: {step: 4, most: 10}, limit: 8, asked: {5: 8, 9: 8}, why: 'goods sold in steps of 4'},
  {rule: {step: 0.1, most: 0.3}, limit: 0.3, asked: {0.3: 0.3}, why: 'steps of 0.1, without a rounding error at 0.3'},
  {
    rule: {step: 0.1, most: 5, isWeighed: true},
    limit: 5,
    asked: {5: 5, 4.95: 5, 0.7: 0.7},
    why: 'steps of 0.1, without a rounding error at 4.95',
  },
  {rule: {step: 0.5, isWeighed: true}, limit: Infinity, asked: {1.2: 1.5, 1e9: 1e9}, why: 'goods without a limit'},
  {
    rule: {step: 2, most: 1},
    limit: 0,
    asked: {2: undefined},
    why: 'a limit below one step, where nothing can be bought',
  },
  {rule: {least: 3, most: 9}, limit: 9, asked: {2: 3, '-1': 3}, why: 'goods sold from three pieces on'},
])('a quantity is corrected for $why: $asked', ({rule, limit, asked}) => {
  const line = lineOf(rule)
  expect(limitOf(line)).toBe(limit)
  // Object keys are strings, so they are turned back into numbers, which also gives the NaN case.
  // `toBe` compares exactly, so 0.30000000000000004 would fail for 0.3.
  for (const [wanted, quantity] of Object.entries(asked)) expect(quantityToAsk(Number(wanted), line)).toBe(quantity)
})

const ofShop: OptionalCampaign = {id: 1, groupType: 'SHOP'}
const another: OptionalCampaign = {id: 2, groupType: 'SHOP'}
const ofPlatform: OptionalCampaign = {id: 3, groupType: 'PLATFORM'}
/**
 * Belongs to neither level of the sheet, so it must show up in no list.
 */
const single: OptionalCampaign = {id: 4, groupType: 'SKU'}

test.each<{line: Partial<CartLine>; chosen: (number | undefined)[]; sent: object; why: string}>([
  {
    line: {matchShopCampaign: ofShop},
    chosen: [1, undefined],
    sent: {selectShopCampaign: 1},
    why: 'the campaign that the line counts for',
  },
  {
    line: {selectPlatformCampaign: 3},
    chosen: [undefined, 3],
    sent: {selectPlatformCampaign: 3},
    why: 'the campaign that the buyer has chosen',
  },
  {
    line: {selectShopCampaign: 9},
    chosen: [undefined, undefined],
    sent: {},
    why: 'no choice if the chosen campaign has ended',
  },
  {
    line: {matchPlatformCampaign: ofPlatform, noUseShopCampaign: true},
    chosen: [-1, 3],
    sent: {noUseShopCampaign: true, selectShopCampaign: null, selectPlatformCampaign: 3},
    why: '"no promotion" if the buyer wants none of the shop’s',
  },
])('the sheet for promotions begins with $why', ({line, chosen, sent}) => {
  const info = getPromotionInfo({...lineOf({}), optionalCampaignList: [ofShop, another, ofPlatform, single], ...line})
  expect(info.shopPromotionList.map(({id}) => id)).toEqual([1, 2, -1])
  expect(info.platformPromotionList.map(({id}) => id)).toEqual([3, -1])
  const {selectedShopPromo, selectedPlatformPromo} = info
  expect([selectedShopPromo?.id, selectedPlatformPromo?.id]).toEqual(chosen)
  expect(toCampaignChoice(7, selectedShopPromo, selectedPlatformPromo)).toEqual({id: 7, ...sent})
})

test('without campaigns there is no choice, not even "no promotion"', () => {
  // The wish for no promotion is set on purpose: with an empty list it must not select an entry
  // that isn't shown.
  const info = getPromotionInfo({...lineOf({}), optionalCampaignList: [single], noUseShopCampaign: true})
  // `toEqual` ignores keys whose value is undefined, so this also means that nothing is selected.
  expect(info).toEqual({shopPromotionList: [], platformPromotionList: []})
})
