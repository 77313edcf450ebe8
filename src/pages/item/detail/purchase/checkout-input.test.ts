/*
 * Checks what `checkoutInputOfItem` sends to the checkout for an item and a choice: the kind of
 * trade, the place, the delivery, the campaign, the group and the reward. `itemOf` builds a
 * store's item that can be delivered, and each row of the table replaces a few facts of it. A row
 * names only the fields that it is about. The last test looks at the gifts, which become order
 * lines of their own.
 */
import type {CheckoutLine, CheckoutInput} from '@/services/checkout/input'
import type {ItemDynamicData, ItemInfo, ItemPromotion, SinglePromotion} from '../data/records'
import {checkoutInputOfItem} from './checkout-input'
import type {BoughtItem, Choice} from './checkout-input'

/**
 * `input` and `line` are what a row expects, the other fields what it is given. An expected field
 * that is left out isn't checked, but one that is written as `undefined` is: it must have no value
 * in the result.
 */
interface Case {
  why: string
  item?: Partial<Omit<BoughtItem, 'dynamicData' | 'staticData'>>
  site?: BoughtItem['staticData']['site']
  isDistributionItem?: boolean
  now?: Partial<ItemDynamicData>
  choice?: Partial<Choice>
  input?: Partial<CheckoutInput>
  line?: Partial<CheckoutLine>
}

const itemInfo = {shopItemId: 10101, shopId: 301, businessType: 'NORMAL'} as ItemInfo

function itemOf({
  item,
  site = {id: 301, merchantId: 31, shopType: 'O2O'},
  isDistributionItem,
  now,
}: Partial<Case>): BoughtItem {
  const dynamicData = {
    sku: {id: 101011},
    inCoveredArea: true,
    distributeMode: ['SITE_SHIPPING'],
    ...now,
  } as ItemDynamicData
  // `item` comes last and replaces whole objects, without merging them. So a row that sets `visit`
  // has to repeat `isFromLive`.
  return {
    staticData: {itemInfo, site, isDistributionItem} as BoughtItem['staticData'],
    dynamicData,
    distributeConfig: {},
    visit: {isFromLive: false},
    isPointsMall: false,
    addressInfo: {addressId: 7},
    ...item,
  }
}

/**
 * Started unless told otherwise. The tag is the same word as the type, the `id` 5 is expected as
 * `campaignId` and the `benefitId` 50 as `ostrelBenefitId`.
 */
const promotion = (type: SinglePromotion['promotionType'], activity: Partial<ItemPromotion> = {}, isStart = true) =>
  ({
    promotionType: type,
    activityTag: type,
    isStart,
    activity: {id: 5, benefitId: 50, code: '', ...activity},
  }) as SinglePromotion

const group = {singlePromotion: promotion('GROUP_PURCHASING')}
/**
 * The last argument is `isStart`, so this presale is still to come: its pay type is sent, its
 * campaign isn't.
 */
const inPresale = {singlePromotion: promotion('PRESELL', {preSellPayTypeDict: 'DEPOSIT_PAYMENT'}, false)}
const reward = {isDistributionItem: true}
const gift = {shopSkuId: 105021, promotionId: 813, id: 813}

// Three rows share `inCoveredArea: false` and differ in the result. With a real address the buyer
// picks the item up, with an assumed one (`isDefault`) the place is left open, and the points mall
// delivers all the same. For a group the source decides where the id comes from: 9 from the
// choice, 8 from the visit, and `null` for a new group, which `toEqual` doesn't take for
// `undefined`.
test.each<Case>([
  {
    why: 'a store’s item goes to one of the buyer’s addresses',
    input: {tradeType: 'o2o', orderSource: 'PRODUCT_DETAIL_PAGE', locationList: {id: 7}},
    line: {
      skuShopRelation: {id: 101011},
      shopItem: {id: 10101},
      shop: {id: 301},
      itemBusinessTypeDict: 'NORMAL',
      tradeQty: 2,
      orderedQty: 2,
    },
  },
  {
    why: 'an item from abroad, bought from a live stream, goes to a region',
    site: {shopType: 'B2C', tradeType: 'CROSS-BORDER'},
    item: {addressInfo: {provinceId: 31, province: '上海'}, visit: {isFromLive: true}},
    input: {
      tradeType: 'cbe',
      orderSource: 'LIVE_NORMAL',
      locationList: {districtList: [{id: 31, code: '', level: 1, name: '上海'}]},
    },
  },
  {
    why: 'outside of the delivery area the buyer picks the item up',
    now: {inCoveredArea: false, distributeMode: ['CITY']},
    input: {distributeMode: ['SITE_PICK_UP'], overCoveredArea: true, deliveryTypeChangeInfo: undefined},
  },
  {
    why: 'where nothing is delivered to an assumed place, the backend decides by the buyer’s address',
    item: {addressInfo: {regionId: 310101, isDefault: true}},
    now: {inCoveredArea: false},
    input: {distributeMode: ['SITE_SHIPPING'], overCoveredArea: undefined, locationList: undefined},
  },
  {
    why: 'the points mall delivers everywhere',
    item: {isPointsMall: true},
    now: {inCoveredArea: false, pointPriceType: 'POINT'},
    input: {
      tradeType: 'point',
      distributeMode: ['SITE_SHIPPING'],
      overCoveredArea: undefined,
      pointsMall: {merchantId: 31, shopId: 301, shopType: 'O2O', pointPriceType: 'POINT'},
    },
  },
  {
    why: 'cold-chain riders are preferred to others',
    now: {distributeMode: ['SITE_SHIPPING', 'CITY', 'COLD_CHAIN_SELF_RAPID']},
    input: {deliveryTypeChangeInfo: {shopIdAndTypeMap: {301: 'COLD_CHAIN_SELF_RAPID'}}},
  },
  {
    why: 'a flash sale names its campaign',
    now: {singlePromotion: promotion('SECKILL')},
    input: {activityTag: 'SECKILL', isGroupPurchasing: undefined},
    line: {campaignId: 5, ostrelBenefitId: 50},
  },
  {
    why: 'a lower members’ price replaces the flash sale',
    now: {singlePromotion: promotion('SECKILL'), isPaidVip: true},
    input: {activityTag: 'MEMBERBENEFITS'},
  },
  {
    why: 'a presale that hasn’t started is no campaign yet',
    now: inPresale,
    input: {preSellPayTypeDict: 'DEPOSIT_PAYMENT'},
    line: {campaignId: undefined},
  },
  {
    why: 'joining a group from the list',
    now: group,
    choice: {source: 'group-purchase-selected', groupInfo: {id: 9}},
    input: {isGroupPurchasing: true, groupPurchasingId: 9},
  },
  {
    why: 'joining the group of an invitation',
    item: {visit: {isFromLive: false, groupId: 8}},
    now: group,
    choice: {source: 'group-purchase-shared'},
    input: {isGroupPurchasing: true, groupPurchasingId: 8},
  },
  {
    why: 'opening a new group',
    now: group,
    choice: {source: 'group-purchase-buy'},
    input: {isGroupPurchasing: true, groupPurchasingId: null},
    line: {campaignId: 5},
  },
  {
    why: 'buying a group item alone',
    now: group,
    choice: {source: 'buy-now-origin'},
    input: {isGroupPurchasing: false, activityTag: undefined},
    line: {campaignId: undefined},
  },
  {
    why: 'a distributor’s link names who is rewarded',
    ...reward,
    item: {distributeConfig: {rewardMode: 'SHARE_LINK'}, visit: {isFromLive: false, dId: 3, duid: 4}},
    line: {distributeRewardMode: 'SHARE_LINK', distributorId: 3, distributorUserId: 4},
  },
  {
    why: 'nobody is rewarded without a link, if only links are rewarded',
    ...reward,
    item: {distributeConfig: {rewardMode: 'SHARE_LINK'}},
    line: {distributeRewardMode: undefined, distributorId: undefined},
  },
  {
    why: 'a distributor is rewarded for a bound customer without a link',
    ...reward,
    item: {distributeConfig: {rewardMode: 'CUSTOMER_BIND'}},
    line: {distributeRewardMode: 'CUSTOMER_BIND', distributorId: undefined},
  },
])('$why', ({input = {}, line = {}, ...given}) => {
  // Two pieces are bought unless the row's choice says otherwise, hence the 2 in both quantities
  // of the first row.
  const sent = checkoutInputOfItem(itemOf(given), {quantity: 2, ...given.choice})
  // The expected fields are laid over the result itself, so a difference can come only from them.
  expect(sent).toEqual({...sent, ...input})
  // The array has one element, so this also fails if an item without gifts gets a second order
  // line.
  expect(sent.orderLineList).toEqual([{...sent.orderLineList[0], ...line}])
})

test('the checkout gets the gifts that are in stock', () => {
  // The gift with a `sendNumber` of 0 must get no line. The other one is sent twice although one
  // item is bought, so its quantity comes from `sendNumber`.
  const gifts = [
    {...gift, sendNumber: 2},
    {...gift, sendNumber: 0},
  ]
  const sent = checkoutInputOfItem(itemOf({now: {giftShopSkuStockSouringTOList: gifts}}), {quantity: 1})
  // The item's own line comes first and may be anything here, as the table covers it. The gift's
  // line is compared whole, with the promotion's number 813 as a text in `linkId`.
  expect(sent.orderLineList).toEqual([
    expect.anything(),
    {
      item: {id: 105021},
      sku: {id: 105021},
      skuShopRelation: {id: 105021},
      itemBusinessTypeDict: 'GIFT',
      tradeQty: 2,
      orderedQty: 2,
      shop: {id: 301},
      chosenShopBenefit: {linkId: '813'},
      giftSendType: 'ALL',
    },
  ])
})
