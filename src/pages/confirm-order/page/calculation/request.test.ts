/*
 * Pins down the request that is built from the checkout's opening data and the buyer's choices.
 * `requestOf` merges a case's changes into a basic slot, derives the parameters from the result
 * and returns the request as plain JSON. Most expectations name only the keys that a choice
 * affects, while the first request and the one for a balance are compared whole. The last test
 * goes the other way, from the quantities left in an answer back to the lines of the checkout.
 */
import type {CheckoutCommonData} from '@/services/checkout'
import type {CheckoutInput} from '@/services/checkout/input'
import {paramsOf} from '../params'
import {linesLeft, calculationRequestOf} from './request'

const lineOf = (id: number) => ({skuShopRelation: {id}, tradeQty: 1, orderedQty: 1})
/**
 * The basic checkout holds a single line and no choices, so whatever else a request contains comes
 * from the case itself or from a default.
 */
const slot: CheckoutCommonData = {
  redirectParams: {tradeType: 'o2o', orderSource: 'PRODUCT_DETAIL_PAGE', orderLineList: [lineOf(101011)]},
}

/**
 * `redirectParams` may be partial here, because the basic slot fills in the rest. The second
 * argument holds what doesn't come from the slot: the route and the referral.
 */
function requestOf(
  {
    redirectParams,
    ...choices
  }: Omit<CheckoutCommonData, 'redirectParams'> & {
    redirectParams?: Partial<CheckoutInput>
  },
  {route = {}, referral}: {route?: Parameters<typeof paramsOf>[0]; referral?: string} = {},
) {
  // The parameters and the request have to be made from the same merged slot, or the trade type
  // could contradict the lines. A key given as undefined still replaces the basic value.
  const own = {...choices, redirectParams: {...slot.redirectParams!, ...redirectParams}}
  // The round trip drops keys whose value is undefined, as a JSON body does, but keeps null. An
  // optional field is thus absent from the result, while `selectedAddress: null` stays visible.
  return JSON.parse(JSON.stringify(calculationRequestOf(paramsOf(route, own), own, referral)))
}

test('the first request contains how the checkout was opened, and no choices yet', () => {
  // Nothing is chosen, yet some fields are sent with a default. Beans count as enabled because
  // `selectedPoint` is undefined rather than 0, and the times are an empty object rather than null
  // because a store's order has times even before one is picked. The touch point depends on
  // `system.isIOS` being true where the test runs.
  expect(requestOf({})).toEqual({
    orderSource: 'PRODUCT_DETAIL_PAGE',
    tradeType: 'NORMAL_SALE_O2O',
    tradeSource: {channel: {channelCode: 'B2C'}, touchPoint: {touchPointCode: 'IOS'}},
    renderTradeOrderLineReqVO: [{shopSkuId: 101011, tradeQty: 1, orderedQty: 1}],
    selectedAddress: null,
    fulfillmentType: 'SITE_SHIPPING',
    buyerSelectedInvoiceList: [],
    enablePointDeduction: true,
    usedPointNum: null,
    shopExpectedDeliveryTime: {},
  })
})

const address = {id: 501}
const time = {hashKey: 'noon'}
const shop = {id: 301, shopName: '松果湾药房'}
/**
 * The two trade types must differ, otherwise `sentIdOf` ignores the codes. The SKU is that of the
 * basic line, so the lookup finds SG101011.
 */
const storeChange = {
  beforeTradeType: 'B2C',
  afterTradeType: 'O2O',
  generalCodeWithSkuMap: {SG101011: 101011},
} as const

// `toMatchObject` ignores keys that `sent` doesn't name. The delivery times show why several rows
// are needed: for a parcel, {303: null} holds no time and the whole field becomes null, but {301:
// time, 303: null} has one, so the field is {301: 'noon'} and shop 303 drops out in the JSON. With
// beans, `selectedPoint: 0` switches the deduction off and sends null as the number, whereas 30 is
// sent as it is.
test.each<{why: string; given: Parameters<typeof requestOf>; sent: object}>([
  {why: 'goods from abroad', given: [{redirectParams: {tradeType: 'cbe'}}], sent: {tradeType: 'NORMAL_SALE_CBE'}},
  {
    why: 'a prescription’s order from a store',
    given: [{redirectParams: {tradeType: 'O2O'}}],
    sent: {tradeType: 'NORMAL_SALE_O2O'},
  },
  {
    why: 'points, with a delivery time of a store',
    given: [{redirectParams: {tradeType: 'point', pointsMall: {shopType: 'O2O'}}, deliveryTimeMap: {301: time}}],
    sent: {tradeType: 'NORMAL_POINT_REDEEM', shopExpectedDeliveryTime: {301: 'noon'}},
  },
  {
    why: 'a parcel without a delivery time',
    given: [{redirectParams: {tradeType: 'B2C'}, deliveryTimeMap: {303: null}}],
    sent: {tradeType: 'NORMAL_SALE_B2C', shopExpectedDeliveryTime: null},
  },
  {
    why: 'the delivery time of a store beside a parcel',
    given: [{redirectParams: {tradeType: 'B2C'}, deliveryTimeMap: {301: time, 303: null}}],
    sent: {tradeType: 'NORMAL_SALE_B2C', shopExpectedDeliveryTime: {301: 'noon'}},
  },
  {
    why: 'goods that can only be collected',
    given: [{redirectParams: {distributeMode: ['SITE_PICK_UP']}}],
    sent: {fulfillmentType: 'SITE_PICK_UP'},
  },
  {
    why: 'shipping at first for goods that riders can bring',
    given: [{redirectParams: {distributeMode: ['CITY', 'SITE_PICK_UP']}}],
    sent: {fulfillmentType: 'SITE_SHIPPING'},
  },
  {
    why: 'shipping for riders',
    given: [{selectedDeliveryMethod: 'SITE_QUICKSHIPPING'}],
    sent: {fulfillmentType: 'SITE_SHIPPING'},
  },
  {
    why: 'the region while there is no address',
    given: [{redirectParams: {locationList: {id: 1}}, selectedAddress: null}],
    sent: {selectedAddress: {id: 1}},
  },
  {
    why: 'the address instead of the region',
    given: [{redirectParams: {locationList: {id: 1}}, selectedAddress: address}],
    sent: {selectedAddress: address},
  },
  {
    why: 'no beans if none can be used',
    given: [{selectedPoint: 0}],
    sent: {enablePointDeduction: false, usedPointNum: null},
  },
  {why: 'some beans', given: [{selectedPoint: 30}], sent: {enablePointDeduction: true, usedPointNum: 30}},
  {why: 'beans switched off', given: [{enablePointDeduction: false}], sent: {enablePointDeduction: false}},
  {why: 'commission switched off', given: [{wantsCommission: false}], sent: {useCommission: false}},
  {
    why: 'gift cards',
    given: [{selectedCards: [{benefitId: 8601, benefitType: 'SHOPPING_CARD'}]}],
    sent: {benefitParams: [{benefitId: 8601, benefitType: 'SHOPPING_CARD'}]},
  },
  {why: 'an empty list after the last gift card was removed', given: [{selectedCards: []}], sent: {benefitParams: []}},
  {
    why: 'invoices only for shops of which the buyer wants one',
    given: [{selectedInvoices: {301: {id: 7}, 302: {}}, renderTradeOrderTOList: [{shop}]}],
    sent: {buyerSelectedInvoiceList: [{shop, invoice: {id: 7}}]},
  },
  {
    why: 'the lines of a prescription',
    given: [{renderTradeOrderLineReqVO: [{shopSkuId: 108011, tradeQty: 2}], shopAndPurchaseMap: {301: 5}}],
    sent: {renderTradeOrderLineReqVO: [{shopSkuId: 108011, tradeQty: 2}], shopAndPurchaseMap: {301: 5}},
  },
  {
    why: 'general codes for another type of shop',
    given: [{deliveryTypeChangeInfo: storeChange}],
    sent: {
      renderTradeOrderLineReqVO: [{shopSkuId: 'SG101011', tradeQty: 1, orderedQty: 1}],
      deliveryTypeChangeInfo: storeChange,
    },
  },
  {
    why: 'the SKU of another store',
    given: [{afterChangeMap: {101011: 201011}}],
    sent: {renderTradeOrderLineReqVO: [{shopSkuId: 201011, tradeQty: 1, orderedQty: 1}]},
  },
  {
    why: 'the partner who has sent the buyer',
    given: [{}, {referral: 'GW'}],
    sent: {saleChannel: 'ROVUD_EZOZ'},
  },
])('the request contains $why', ({given, sent}) => expect(requestOf(...given)).toMatchObject(sent))

test('until the buyer chooses or declines a store’s coupon, the next request is like the first', () => {
  // The empty list has length 0, so the key is left out altogether instead of being sent as a
  // refusal.
  expect(requestOf({selectedCoupons: {chosenShopCouponList: []}})).toEqual(requestOf({}))
})

test('a line is sent with its promotions and parts', () => {
  // A part with a part of its own makes `toLine` call itself twice over, so the nesting must
  // survive at both levels.
  const part = {...lineOf(2), diySkuList: [lineOf(3)]}
  // Some fields change their name or place on the way: `itemBusinessTypeDict` becomes
  // `businessType`, and the type inside `__pellmarExtendFields` moves up to the line itself.
  const line = {
    ...lineOf(1),
    campaignId: 12,
    itemBusinessTypeDict: 'GIFT',
    lineGroupTypeDict: 'SUIT',
    chosenShopBenefit: {linkId: 5},
    cartLineId: 9,
    __pellmarExtendFields: {tradeContactOrderLineBusinessType: 'NORMAL'},
    distributorId: 4,
    diySkuList: [lineOf(4), part],
  }
  const quantity = {tradeQty: 1, orderedQty: 1}
  expect(requestOf({redirectParams: {orderLineList: [line]}}).renderTradeOrderLineReqVO).toEqual([
    {
      shopSkuId: 1,
      ...quantity,
      campaignId: 12,
      businessType: 'GIFT',
      lineGroupTypeDict: 'SUIT',
      chosenShopBenefit: {linkId: 5},
      cartLineId: 9,
      tradeContactOrderLineBusinessType: 'NORMAL',
      distributorId: 4,
      childPreviewTradeContractLineReq: [
        {shopSkuId: 4, ...quantity},
        {shopSkuId: 2, ...quantity, childPreviewTradeContractLineReq: [{shopSkuId: 3, ...quantity}]},
      ],
    },
  ])
})

test('a line without a known SKU is sent without an id', () => {
  // `sentIdOf` falls back to a falsy id for such a line. The request turns that into undefined,
  // and the JSON then has no `shopSkuId` at all.
  const line = {...lineOf(1), skuShopRelation: {}}
  const {renderTradeOrderLineReqVO: lines} = requestOf({redirectParams: {orderLineList: [line]}})
  expect(lines).toEqual([{tradeQty: 1, orderedQty: 1}])
})

test('the request for a balance contains the contract and what the buyer has refused', () => {
  const refused = {selectedCoupons: {noUsePlatformCoupon: true}, enablePointDeduction: false}
  // The address and the points are given only to prove that they aren't sent: a balance belongs to
  // an existing contract, and its branch returns before either is read.
  const given = {...refused, selectedAddress: address, selectedPoint: 0}
  // The undefined `orderSource` replaces the basic one, so that the route's value is used.
  const request = requestOf(
    {redirectParams: {orderSource: undefined}, ...given},
    {
      route: {tradeContractId: 5, orderSource: 'order'},
    },
  )
  expect(request).toEqual({
    id: 5,
    orderSource: 'order',
    tradeType: 'NORMAL_SALE_O2O',
    tradeSource: expect.anything(),
    noUsePlatformCoupon: true,
    enablePointDeduction: false,
  })
})

test('the remaining lines are found by the ids that were sent, and keep their own ids', () => {
  const now = {
    redirectParams: {...slot.redirectParams!, orderLineList: [lineOf(1), lineOf(2)]},
    afterChangeMap: {1: 11},
  }
  const left = linesLeft({11: '1'}, paramsOf({}, now), now)
  expect(left).toEqual([expect.objectContaining({shopSkuId: 1, tradeQty: 1, orderedQty: 1})])
})
