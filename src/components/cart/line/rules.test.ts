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

test.each<{rule: Rule; limit: number; asked: Record<string, number | undefined>; why: string}>([
  {
    rule: {most: 6},
    limit: 6,
    asked: {1: 1, 7: 6, 1e9: 6, '-1': 1, 1.5: 2, 0: undefined, NaN: undefined},
    why: 'pieces',
  },
  {rule: {step: 4, most: 10}, limit: 8, asked: {5: 8, 9: 8}, why: 'whole steps'},
  {rule: {step: 0.1, most: 0.3}, limit: 0.3, asked: {0.3: 0.3}, why: 'not 0.2, as plain numbers have it'},
  {rule: {step: 0.1, most: 5, isWeighed: true}, limit: 5, asked: {5: 5, 4.95: 5, 0.7: 0.7}, why: 'nor 4.9'},
  {rule: {step: 0.5, isWeighed: true}, limit: Infinity, asked: {1.2: 1.5, 1e9: 1e9}, why: 'no limit'},
  {rule: {step: 2, most: 1}, limit: 0, asked: {2: undefined}, why: 'less than a step: nothing can be asked for'},
  {rule: {least: 3, most: 9}, limit: 9, asked: {2: 3, '-1': 3}, why: 'sold from three on'},
])('$why: $asked', ({rule, limit, asked}) => {
  const line = lineOf(rule)
  expect(limitOf(line)).toBe(limit)
  for (const [wanted, quantity] of Object.entries(asked)) expect(quantityToAsk(Number(wanted), line)).toBe(quantity)
})

const ofShop: OptionalCampaign = {id: 1, groupType: 'SHOP'}
const another: OptionalCampaign = {id: 2, groupType: 'SHOP'}
const ofPlatform: OptionalCampaign = {id: 3, groupType: 'PLATFORM'}
const single: OptionalCampaign = {id: 4, groupType: 'SKU'}

test.each<{line: Partial<CartLine>; chosen: (number | undefined)[]; sent: object; why: string}>([
  {line: {matchShopCampaign: ofShop}, chosen: [1, undefined], sent: {selectShopCampaign: 1}, why: 'what counts'},
  {
    line: {selectPlatformCampaign: 3},
    chosen: [undefined, 3],
    sent: {selectPlatformCampaign: 3},
    why: 'what was chosen',
  },
  {line: {selectShopCampaign: 9}, chosen: [undefined, undefined], sent: {}, why: 'a choice that is gone'},
  {
    line: {matchPlatformCampaign: ofPlatform, noUseShopCampaign: true},
    chosen: [-1, 3],
    sent: {noUseShopCampaign: true, selectShopCampaign: null, selectPlatformCampaign: 3},
    why: 'none of the shop',
  },
])('a line begins with $why', ({line, chosen, sent}) => {
  const info = getPromotionInfo({...lineOf({}), optionalCampaignList: [ofShop, another, ofPlatform, single], ...line})
  expect(info.shopPromotionList.map(({id}) => id)).toEqual([1, 2, -1])
  expect(info.platformPromotionList.map(({id}) => id)).toEqual([3, -1])
  const {selectedShopPromo, selectedPlatformPromo} = info
  expect([selectedShopPromo?.id, selectedPlatformPromo?.id]).toEqual(chosen)
  expect(toCampaignChoice(7, selectedShopPromo, selectedPlatformPromo)).toEqual({id: 7, ...sent})
})

test('a level without campaigns offers nothing, not even to do without', () => {
  const info = getPromotionInfo({...lineOf({}), optionalCampaignList: [single], noUseShopCampaign: true})
  expect(info).toEqual({shopPromotionList: [], platformPromotionList: []})
})
