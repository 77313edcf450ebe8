/*
 * Checks, without drawing anything, the rules behind the sheet: which buttons it has, which price
 * and stock count, and how many pieces can be bought. Each row names a case, the facts that differ
 * from an ordinary item, the source of the purchase and the expected result. `itemFor` fills in
 * the rest; the rows show an ordinary item with a price of 40 and a stock of 9.
 */
import type {PurchaseSource} from '../../data/vocabulary'
import {itemFor} from '../../testing'
import {rangeOf} from './quantity'
import {termsOf} from './terms'
import {waysToBuy} from './ways'

/**
 * Taken from `itemFor`, so a row with a fact that it doesn't accept fails the type check.
 */
type Facts = Parameters<typeof itemFor>[0]

const group = {promotionType: 'GROUP_PURCHASING'} as const
const down = {promotionType: 'STRAIGHT_DOWN'} as const
const presale = {promotionType: 'PRESELL'} as const
/**
 * Only an announced promotion holds back the sale before it starts. With `isStart: false` alone,
 * the item is sold like an ordinary one.
 */
const soon = {isStart: false, isAnnounced: true}
/**
 * Handed to `waysToBuy` in each row, but `#7` is expected only for `group-purchase-selected`. The
 * group also has to belong to the item's campaign: with an activity 13 instead of 12, a new group
 * is opened.
 */
const picked = {id: 7, promotionId: 12}

/**
 * Writes the buttons as one text. `>` stands before the source of the purchase, `#` before the group, `-` marks a
 * disabled button.
 */
const read = (facts: Facts, source: PurchaseSource) =>
  waysToBuy(itemFor(facts), source, picked, 1000)
    .map((way) => [way.text, way.source && `>${way.source}`, way.groupId && `#${way.groupId}`, way.disabled && '-'])
    .map((parts) => parts.filter(Boolean).join(''))
    .join(' ')

// An empty text means that there are no buttons. The order counts too, because the sheet gives the
// last button the main look. An invitation to campaign 12 reads as the button's text,
// `>group-purchase-shared` and `#5`, the group of the invitation rather than the picked one.
test.each<[string, Facts, PurchaseSource, string]>([
  ['an ordinary item', {}, 'origin', '加入购物车 立即购买'],
  ['an item that goes into the cart', {}, 'add-cart', '加入购物车'],
  ['an item that is bought', {}, 'buy-now', '立即购买'],
  ['an item that is sold out', {sku: {selectedSkuStock: 0}}, 'origin', '加入购物车- 立即购买-'],
  ['a SKU without a value for each row', {sku: {sku: {id: 1, attributes: []}}}, 'add-cart', '加入购物车-'],
  ['a prescription item', {item: {medicineType: '4'}, promotion: {}}, 'buy-now', '立即购买'],
  ['a prescription item that is only looked at', {item: {medicineType: '4'}}, 'origin', ''],

  ['a presale', {promotion: presale}, 'buy-now', '全款预订'],
  ['a presale without stock', {promotion: {...presale, activityStock: 0}}, 'buy-now', '全款预订-'],
  ['an announced presale', {promotion: {...presale, ...soon}}, 'origin', '活动未开始-'],
  ['a presale to come', {promotion: {...presale, isStart: false}}, 'add-cart', '加入购物车'],

  ['a new group', {promotion: group}, 'group-purchase-buy', '开团购买>group-purchase-buy'],
  ['a group item that is bought alone', {promotion: group}, 'buy-now-origin', '立即购买>buy-now-origin'],
  ['an invitation', {promotion: group, invitedTo: 12}, 'origin', '拼团购买>group-purchase-shared#5'],
  ['an invitation to another campaign', {promotion: group, invitedTo: 13}, 'origin', '开团购买>group-purchase-buy'],
  ['a picked group', {promotion: group}, 'group-purchase-selected', '拼团购买>group-purchase-selected#7'],
  [
    'a picked group that is over',
    {promotion: {...group, activity: {id: 13, code: ''}}},
    'group-purchase-selected',
    '开团购买>group-purchase-buy',
  ],
  ['a group purchase to come', {promotion: {...group, isStart: false}}, 'origin', '加入购物车 立即购买'],

  ['a flash sale', {promotion: {}}, 'origin', '立即购买'],
  ['a members’ price', {sku: {vipPrice: 29}}, 'origin', '加入购物车 立即购买'],
  ['an announced flash sale', {promotion: soon}, 'buy-now', '立即购买-'],
  ['a straight reduction, sold out', {promotion: {...down, activityStock: 0}}, 'add-cart', '加入购物车-'],
])('the SKU sheet has the right buttons for %s', (_, facts, source, buttons) =>
  expect(read(facts, source)).toBe(buttons),
)

// Price and stock must come from the same side. A running presale with a deposit of 10 gives 10
// and the campaign's 3 pieces. If the promotion hasn't started, or the buyer goes around it, the
// item's own 40 and 9 count.
test.each<[string, Facts, PurchaseSource, number, number]>([
  ['an ordinary item', {}, 'origin', 40, 9],
  ['a deposit', {promotion: {...presale, presellPay: 10, activityStock: 3}}, 'origin', 10, 3],
  ['a promotion to come', {promotion: {isStart: false, activityStock: 3}}, 'origin', 40, 9],
  ['a group item in a group', {promotion: {...group, activityStock: 3}}, 'group-purchase-buy', 30, 3],
  ['a group item that is bought alone', {promotion: {...group, activityStock: 3}}, 'buy-now-origin', 40, 9],
])('price and stock of %s', (_, facts, source, price, stock) =>
  expect(termsOf(itemFor(facts).dynamicData, source)).toMatchObject({price, stock}),
)

const twos = {id: 1, adjustStep: 2}
/**
 * The type decides what the value of 3 means for a SKU sold in twos: `QUANTITY` gives 3 pieces,
 * `STEPS` gives 3 × 2 = 6, and `NOT_LIMITED` ignores it, so that the step of 2 is the minimum.
 */
const begin = (initPurchaseType: string, initPurchaseValue = 3) => ({
  sku: twos,
  purchaseAvailabilityTO: {initPurchaseType, initPurchaseValue},
})
/**
 * Leaves the SKU as it is, so the minimum stays 1. The value caps the quantity only if the type
 * isn't `NOT_LIMITED`.
 */
const most = (limitPurchaseType: string, limitPurchaseValue: number) => ({
  purchaseAvailabilityTO: {limitPurchaseType, limitPurchaseValue},
})

// Stock wins over the minimum: with 3.9 in stock and a minimum of 5, both ends become 3. Pieces
// are rounded down, while goods by weight keep their 2.5. A promotion that is sold out gives 0 and
// 0, which disables the buttons.
test.each<[string, Facts, PurchaseSource, min: number, max: number]>([
  ['no rule but the step', {sku: begin('NOT_LIMITED')}, 'origin', 2, 9],
  ['a minimum in pieces', {sku: begin('QUANTITY')}, 'origin', 3, 9],
  ['a minimum in steps', {sku: begin('STEPS')}, 'origin', 6, 9],
  ['a limit of three', {sku: most('QUANTITY', 3)}, 'origin', 1, 3],
  ['a limit that is off', {sku: most('NOT_LIMITED', 3)}, 'origin', 1, 9],
  ['less in stock than the minimum', {sku: {...begin('QUANTITY', 5), selectedSkuStock: 3.9}}, 'origin', 3, 3],
  [
    'goods by weight',
    {item: {businessType: 'WEIGH'}, sku: {sku: {id: 1, adjustStep: 0.1}, selectedSkuStock: 2.5}},
    'origin',
    0.1,
    2.5,
  ],
  ['a promotion that is sold out', {promotion: {activityStock: 0}}, 'buy-now', 0, 0],
  ['a purchase outside of the promotion', {promotion: {activityStock: 0}}, 'buy-now-origin', 1, 9],
])('smallest and largest quantity with %s', (_, facts, source, min, max) => {
  const {dynamicData, staticData} = itemFor(facts)
  expect(rangeOf(dynamicData, staticData.itemInfo.businessType, source)).toMatchObject({min, max})
})
