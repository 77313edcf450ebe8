/*
 * Checks how ticked cart lines become the input of the checkout. The first table covers what is
 * decided for the whole order: the trade type, the common ways of delivery and the stores nearby.
 * A separate test covers the region, and the second table covers the fields of a single order
 * line. The tables differ in strictness: the first compares just the fields that a row names,
 * while the second compares the whole line.
 */
import {DEFAULT_ADDRESS} from '@/constants/address'
import {checkoutInputOfCart} from './input'
import type {ChosenLine} from './input'

/**
 * Ticked by default, since other lines are dropped before anything is derived. Without a `type` or
 * an item from abroad, such a line counts as "O2O".
 */
const line = (more: Partial<ChosenLine> = {}): ChosenLine => ({isSelected: true, skuQty: 1, ...more})
const inShop = (id: number, type: string, distributeMode?: string[]) =>
  line({type, cartShop: {id}, item: {id: 1, distributeMode}})
/**
 * The commerce type makes the goods count as "cbe", unless the line's type is "B2C", which is
 * checked first.
 */
const fromAbroad = {id: 1, commerceType: 'CROSS_BORDER_COMMERCE_BONDED'}

// In the first row, ['SITE_SHIPPING', 'CITY'] and ['CITY', 'SITE_PICK_UP'] share only 'CITY', and
// the delivery type is filed under 302, the shop of the last ticked line. In the second, the empty
// list would leave no common way if it weren't skipped, and cold chain wins over 'RAPID' because
// it is looked up first.
test.each<{why: string; lines: ChosenLine[]; input: object}>([
  {
    why: 'stores nearby',
    lines: [inShop(301, 'O2O', ['SITE_SHIPPING', 'CITY']), inShop(302, 'O2O', ['CITY', 'SITE_PICK_UP'])],
    input: {
      tradeType: 'O2O',
      distributeMode: ['CITY'],
      deliveryTypeChangeInfo: {shopIdAndTypeMap: {302: 'CITY'}},
    },
  },
  {
    why: 'a line without ways of delivery is ignored',
    lines: [inShop(301, 'O2O', ['RAPID', 'COLD_CHAIN_SELF_RAPID']), inShop(301, 'O2O', [])],
    input: {
      distributeMode: ['RAPID', 'COLD_CHAIN_SELF_RAPID'],
      deliveryTypeChangeInfo: {shopIdAndTypeMap: {301: 'COLD_CHAIN_SELF_RAPID'}},
    },
  },
  {
    why: 'cold chain alone is not offered as a choice',
    lines: [inShop(301, 'O2O', ['COLD_CHAIN_SELF_RAPID'])],
    input: {distributeMode: ['COLD_CHAIN_SELF_RAPID'], deliveryTypeChangeInfo: undefined},
  },
  {
    why: 'the last line with a trade type decides: by parcel',
    lines: [line({item: fromAbroad}), inShop(303, 'B2C'), inShop(301, 'O2O')],
    input: {tradeType: 'B2C', distributeMode: [], storeIds: ['301']},
  },
  {
    why: 'the last line with a trade type decides: from abroad',
    lines: [inShop(303, 'B2C'), line({type: 'O2O', item: fromAbroad})],
    input: {tradeType: 'cbe', storeIds: []},
  },
  {
    why: 'goods from abroad count as parcels in a shop that sends parcels',
    lines: [line({type: 'B2C', item: fromAbroad})],
    input: {tradeType: 'B2C'},
  },
  {
    why: 'a "BBC" shop sends parcels, and goods whose type isn’t named come from a store nearby',
    lines: [inShop(303, 'BBC'), line({cartShop: {id: 301}})],
    input: {tradeType: 'B2C', storeIds: ['301']},
  },
  {
    why: 'goods from abroad stay so beside parcels of a "BBC" shop',
    lines: [line({type: 'BBC', item: fromAbroad}), inShop(303, 'BBC')],
    input: {tradeType: 'cbe', storeIds: []},
  },
  {
    why: 'lines that are not ticked stay in the cart',
    lines: [line({id: 1}), {...inShop(303, 'B2C', ['SITE_SHIPPING']), isSelected: false}],
    input: {tradeType: 'O2O', distributeMode: [], orderLineList: [{cartLineId: 1}]},
  },
])('$why', ({lines, input}) => {
  // `toMatchObject` fails on an expected undefined field that is absent. The default before the
  // spread provides it, and a real value still overwrites it.
  expect({deliveryTypeChangeInfo: undefined, ...checkoutInputOfCart(lines, DEFAULT_ADDRESS)}).toMatchObject(input)
})

test('the checkout gets the region, from the province down to the district', () => {
  // Arrays must match in length too, so exactly three regions are expected, though each may have
  // more fields than are named here.
  expect(checkoutInputOfCart([line()], DEFAULT_ADDRESS)).toMatchObject({
    orderSource: 'CART_NORMAL',
    locationList: {districtList: [{id: 310000, level: 1}, {id: 310100}, {id: 310101, name: '黄浦区'}]},
  })
})

/**
 * The two campaigns differ in `giftSendType`, so the gift row shows which one was written last:
 * 'USER_CHOICE' from the platform replaces 'ALL' from the shop.
 */
const shopCampaign = {id: 5, giftSendType: 'ALL'}
const platformCampaign = {id: 6, giftSendType: 'USER_CHOICE'}

// The 'DEFAULT' source of the first row adds no `itemBusinessTypeDict`. In the last row, the
// refused shop campaign leaves just a flag and no `linkId`, and an exchange gets no
// `giftSendType`.
test.each<{why: string; cartLine: Partial<ChosenLine>; orderLine: object}>([
  {
    why: 'a plain line, with the campaign of its price',
    cartLine: {
      id: 9,
      skuQty: 2,
      sourceType: 'DEFAULT',
      sku: {id: 101011},
      item: {id: 10101, medicineType: '4', existsPurchaseOrder: true, medicineRegister: false},
      cartShop: {id: 301, entity: {id: 31}, companyEntity: {id: 32}},
      itemPromotion: {campaignId: 7, benefitId: 70},
      bundledCode: 'B1',
    },
    orderLine: {
      cartLineId: 9,
      item: {id: 10101, medicineType: '4', existsPurchaseOrder: true, medicineRegister: false},
      sku: {id: 101011},
      skuShopRelation: {id: 101011},
      shop: {id: 301, entity: {id: 31}, companyEntity: {id: 32}},
      seller: {id: 32},
      tradeQty: 2,
      orderedQty: 2,
      bundledCode: 'B1',
      campaignId: 7,
      ostrelBenefitId: 70,
    },
  },
  {
    why: 'a gift is sent as the platform’s campaign says',
    cartLine: {
      sourceType: 'PREFERENTIAL_GIFT',
      matchShopCampaign: shopCampaign,
      matchPlatformCampaign: platformCampaign,
    },
    orderLine: {
      itemBusinessTypeDict: 'GIFT',
      giftSendType: 'USER_CHOICE',
      chosenShopBenefit: {linkId: 5},
      chosenPlatformBenefit: {linkId: 6},
    },
  },
  {
    why: 'an exchange purchase without the campaign of its shop',
    cartLine: {
      sourceType: 'PREFERENTIAL_EXCHANGE',
      noUseShopCampaign: true,
      matchShopCampaign: shopCampaign,
      matchPlatformCampaign: platformCampaign,
    },
    orderLine: {itemBusinessTypeDict: 'EXCHANGE', noUseShopCampaigns: true, chosenPlatformBenefit: {linkId: 6}},
  },
])('$why', ({cartLine, orderLine}) => {
  const [sent] = checkoutInputOfCart([line(cartLine)], DEFAULT_ADDRESS).orderLineList
  // What remains of a line without any records: each `{id: undefined}` becomes an empty object.
  // The row's `orderLine` is spread last, so it replaces these objects whole and must name all
  // their fields.
  const ids = {item: {}, sku: {}, skuShopRelation: {}, shop: {entity: {}, companyEntity: {}}, seller: {}}
  // JSON leaves out undefined fields, as sending and storing do.
  expect(JSON.parse(JSON.stringify(sent))).toEqual({...ids, tradeQty: 1, orderedQty: 1, ...orderLine})
})
