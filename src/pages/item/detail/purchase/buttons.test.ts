/*
 * Checks the buttons of the bar and of the SKU sheet as short texts, so that a whole case fits
 * into one row. `itemFor` builds an item from the few facts of a row, `barOf` or `waysToBuy` turns
 * it into buttons, and `readBar` or `readSheet` writes these down. The two writers use different
 * signs: `!` occurs only for the bar, `#` only for the sheet. The tables also fix which rule wins
 * when several apply to one item.
 */
import type {PurchaseSource} from '../data/vocabulary'
import {itemFor} from '../testing'
import {barOf, waysToBuy} from './buttons'

type Facts = Parameters<typeof itemFor>[0]

/**
 * A fixed time in place of the backend's clock. The service that ends at `NOW - 1`, which is 999,
 * is over, since 1000 is greater.
 */
const NOW = 1000
/**
 * Announced but not started. Without `isAnnounced` the flash sale below is sold as an ordinary
 * item.
 */
const soon = {isStart: false, isAnnounced: true}
const PAIR = '加入购物车>add-cart 立即购买>buy-now'
const GREY = '加入购物车! 立即购买!'
const sold = {selectedSkuStock: 0}
/**
 * Sold in steps of 3, so a stock of 2 doesn't fill one step and is too small, while 3 is just
 * enough.
 */
const threes = (selectedSkuStock: number) => ({selectedSkuStock, sku: {id: 1, adjustStep: 3}})

/**
 * Writes the buttons as one text. `>` stands before what a press opens, `!` marks a button that only tells why not, `-`
 * a disabled one.
 */
const readBar = (facts: Facts) => {
  const {openers, tip, hasEntries} = barOf(itemFor(facts), NOW)
  // `disabled` is looked at before `refusal` because a button can have both: in the points mall a
  // sold-out item is disabled and has a reason too, and is written with `-`. The empty default
  // keeps a missing price out of the text.
  const buttons = openers.map(({price = '', text, disabled, refusal, opens}) => {
    if (disabled) return `${price}${text}-`
    return `${price}${text}${refusal ? '!' : `>${opens}`}`
  })
  return {buttons: buttons.join(' '), tip, hasEntries}
}

// In the row with `unanswered` the `-` in front is the unknown price and not the mark of a
// disabled button, which stands at the end and has no `>` after it. The promotion's campaign is 12
// unless a row says otherwise, so `invitedTo: 13` is ignored and both prices show, 40 alone and 30
// in a group, while 12 leaves only the joining button.
test.each<[string, Facts, string]>([
  ['an ordinary item', {}, PAIR],
  ['an item without this SKU', {sku: {sku: undefined}}, ''],
  ['a gift, also in the points mall', {item: {itemType: 'GIFT'}, isPointsMall: true}, '当前商品为赠品，无法单独购买-'],
  ['the points mall', {isPointsMall: true}, '立即购买>buy-now'],
  ['the points mall, sold out', {isPointsMall: true, sku: sold}, '立即购买-'],
  ['a prescription item in a flash sale', {item: {medicineType: '4'}, promotion: {}}, PAIR],
  ['an item that is sold out', {sku: sold}, GREY],
  ['two of what is sold in threes', {sku: threes(2)}, GREY],
  ['three of what is sold in threes', {sku: threes(3)}, PAIR],
  ['a service that is over', {item: {serviceTimeTypeDict: 'TIME_RANGE', serviceValidityExpireAt: NOW - 1}}, GREY],

  [
    'a presale with deposit',
    {
      promotion: {
        promotionType: 'PRESELL',
        presellPay: 10,
        activity: {id: 1, code: '', preSellPayTypeDict: 'DEPOSIT_PAYMENT'},
      },
    },
    '定金¥10.00 立即预订>buy-now',
  ],
  ['a presale paid whole', {promotion: {promotionType: 'PRESELL', presellPay: 30}}, '¥30.00 全款预订>buy-now'],
  ['an announced presale', {promotion: {promotionType: 'PRESELL', ...soon}}, '活动未开始-'],
  [
    'an announced presale that is sold before its start',
    {promotion: {promotionType: 'PRESELL', ...soon, limitPreHeat: true}},
    '加入购物车>add-cart ¥40.00原价购买>buy-now',
  ],

  [
    'a group purchase to come',
    {promotion: {promotionType: 'GROUP_PURCHASING', isStart: false}},
    '加入购物车>add-cart ¥40.00原价购买>buy-now',
  ],
  [
    'a group purchase',
    {promotion: {promotionType: 'GROUP_PURCHASING'}, invitedTo: 13},
    '¥40.00原价购买>buy-now-origin ¥30.00开团购买>group-purchase-buy',
  ],
  [
    'a group purchase of a SKU whose price is still to come',
    {promotion: {promotionType: 'GROUP_PURCHASING'}, unanswered: {skuId: 2}},
    '-原价购买>buy-now-origin -开团购买>group-purchase-buy',
  ],
  [
    'an invitation to a group',
    {promotion: {promotionType: 'GROUP_PURCHASING'}, invitedTo: 12},
    '我要参团>group-purchase-shared',
  ],

  ['a flash sale', {promotion: {}}, '立即购买>buy-now'],
  ['a flash sale that is sold out', {promotion: {activityStock: 0}}, '立即购买-'],
  ['an announced flash sale', {promotion: soon}, '活动未开始-'],
  ['a flash sale that nobody has announced', {promotion: {isStart: false}}, PAIR],
  ['a straight reduction', {promotion: {promotionType: 'STRAIGHT_DOWN'}}, PAIR],
])('the purchase bar has the right buttons for %s', (_, facts, buttons) => expect(readBar(facts).buttons).toBe(buttons))

// The rows with two problems fix the order: a prescription goes before an empty stock, and so does
// a place out of reach. A stock of 2 for steps of 3 isn't empty, so it gets the text for too
// little and not the one for sold out.
test.each<[string, Facts, string | undefined]>([
  ['nothing for an ordinary item', {}, undefined],
  ['the licence', {licenceScopeTips: '请仔细阅读说明书'}, '请仔细阅读说明书'],
  [
    'a prescription item, before all else',
    {item: {medicineType: '5'}, sku: sold},
    '本品为处方药，须凭处方在药师指导下购买和使用',
  ],
  ['too far away, though sold out too', {sku: {...sold, inCoveredArea: false}}, '无法配送到当前地址'],
  ['sold out', {sku: sold}, '当前地区该商品已售罄，请选择其他规格'],
  ['sold out in a store', {sku: sold, isGeneralShop: true}, '当前门店该商品已售罄，查看其他在售门店'],
  ['a stock that is too small', {sku: threes(2)}, '当前地区该商品库存不足，请选择其他规格'],
])('the hint above the buttons tells of %s', (_, facts, tip) => expect(readBar(facts).tip).toBe(tip))

const group = {promotionType: 'GROUP_PURCHASING'} as const
const down = {promotionType: 'STRAIGHT_DOWN'} as const
const presale = {promotionType: 'PRESELL'} as const
/**
 * Group 7 of campaign 12. It can be joined only while the item's promotion is that same campaign.
 */
const picked = {id: 7, promotionId: 12}

/**
 * Writes the buttons as one text. `>` stands before the source of the purchase, `#` before the group, `-` marks a
 * disabled button.
 */
const readSheet = (facts: Facts, source: PurchaseSource) =>
  waysToBuy(itemFor(facts), source, picked, NOW)
    .map((way) => [way.text, way.source && `>${way.source}`, way.groupId && `#${way.groupId}`, way.disabled && '-'])
    .map((parts) => parts.filter(Boolean).join(''))
    .join(' ')

// The third column is the source that opened the sheet. With `add-cart` or `buy-now` an ordinary
// item shows just that button, with `origin` both. The picked group gives `#7` as long as the
// campaigns match; with activity 13 the sheet falls back to opening a new group. The SKU with an
// empty `attributes` has fewer values than the item has rows to choose from, so its button is
// disabled although there is stock.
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
  ['an announced flash sale', {promotion: soon}, 'buy-now', '立即购买-'],
  ['a straight reduction, sold out', {promotion: {...down, activityStock: 0}}, 'add-cart', '加入购物车-'],
])('the SKU sheet has the right buttons for %s', (_, facts, source, buttons) =>
  expect(readSheet(facts, source)).toBe(buttons),
)
