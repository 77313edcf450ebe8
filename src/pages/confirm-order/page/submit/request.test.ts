/*
 * Checks how the last calculated answer and the buyer's choices become the request that places an
 * order, and the one for a presale's balance. The tests share one `answer` with two shops and one
 * `slot` of choices, and compare the result as a whole, so a field too many fails as well as a
 * missing one. `toEqual` overlooks keys whose value is undefined, which is why such fields don't
 * appear in the expectations.
 */
import type {Calculation} from '@/api/trade/checkout'
import type {CheckoutCommonData} from '@/services/checkout'
import {paramsOf} from '../params'
import {balanceRequestOf, createRequestOf} from './request'

const shop = {id: 301, shopName: '松果湾药房'}
const otherShop = {id: 302, shopName: '松果湾健康旗舰店'}
const address = {id: 501}
const invoice = {id: 7}
const otherInvoice = {id: 8}
const tradeSource = {channel: {channelCode: 'B2C'}}

/**
 * The second order has no `shopId`, and one line has a member price of 18 beside a displayed price
 * of 20. So the expectations cover both the fallback to `shop.id` and a line's optional
 * `memberPrice`.
 */
const answer: Calculation = {
  visibleTO: {isNeedRegister: true, isSpecialNeedRegister: true},
  renderTradeContractRspVO: {
    id: 9001,
    tradeSource,
    availablePlatformCouponList: [{coupon: {id: 3}, checked: true}],
    renderTradeOrderTOList: [
      {
        shop,
        shopId: 301,
        sellerId: 11,
        availableShopCouponList: [{coupon: {id: 4}, checked: true}],
        renderTradeOrderLineRspVOList: [
          {shopSkuId: 101011, tradeQty: 2},
          {
            shopSkuId: 105051,
            tradeQty: 1,
            matchedAllBenefitList: [{playType: 'MEMBERBENEFITS', payAmount: 18}],
            tradeOrderLinePrice: {displayUnitAmt: 20},
          },
        ],
      },
      {
        shop: otherShop, // Some backends leave out `shopId`.
        sellerId: 12,
        availableShopCouponList: [{coupon: {id: 5}, checked: true}],
        renderTradeOrderLineRspVOList: [{shopSkuId: 305011, tradeQty: 3}],
      },
    ],
  },
}

/** The buyer hasn't chosen these coupons, but their discounts are in the answer's amounts. */
const platformCoupon = {chosenPlatformCoupon: {couponId: 3}, noUsePlatformCoupon: false}
/**
 * The coupons are `checked` in the answer, and the slot has no `selectedCoupons`. So these ids can
 * only stem from the answer: 3 for the platform, 4 for shop 301 and 5 for shop 302.
 */
const usedCoupons = {
  ...platformCoupon,
  chosenShopCouponList: [
    {shop, noUseShopCoupon: false, chosenBenefit: {couponId: 4}},
    {shop: otherShop, noUseShopCoupon: false, chosenBenefit: {couponId: 5}},
  ],
}

/**
 * Shop 300 has a note and a points card, but no goods in `answer`, and its invoice is empty. Its
 * note and invoice must therefore stay out of the request, while its card is the one that is sent.
 * `wantsCommission` contradicts `useCommission`, so that the test shows which of them wins.
 */
const slot: CheckoutCommonData = {
  redirectParams: {tradeType: 'o2o', orderSource: 'CART_NORMAL', orderLineList: []},
  selectedDeliveryMethod: 'SITE_PICK_UP',
  pickupMobile: '19900001234',
  selectedAddress: address,
  selectedInvoices: {300: {}, 301: invoice, 302: otherInvoice},
  renderTradeOrderTOList: [{shop: {id: 300}}, {shop}, {shop: otherShop}],
  selectedPoint: 30,
  buyerNotes: {300: '放门口', 301: '少放冰袋', 302: '送前来电'},
  useCommission: false,
  wantsCommission: true,
  medicineInfo: {name: '小满', sex: ['女'], contactDetails: '19900001234', age: 30},
  buyerInformation: {
    isHighRiskSojourn: 'false',
    image: ['/a.png'],
    industry: [3],
    bodyTemperature: [36.5],
    symptom: '无',
  },
  pointsCards: {300: {areaId: 5, cardNo: 'M1'}, 301: {areaId: 6, cardNo: 'M2'}},
}

test('an order contains the last answer’s goods and the buyer’s choices', () => {
  const params = paramsOf({from: 'itemDetail', messageId: 'm1', source: 'push'}, slot)
  // The slot keeps the answers to the forms as lists and strings, and the request has single
  // values: `['女']` becomes `'女'`, `[36.5]` becomes 36.5, and the string `'false'` becomes the
  // boolean.
  expect(createRequestOf(answer, slot, params, 'GW')).toEqual({
    id: 9001,
    tradeSource,
    pickupPhone: '19900001234',
    tradeOrderReqList: [
      {
        remark: '少放冰袋',
        sellerId: 11,
        shopId: 301,
        fulfillmentType: 'SITE_PICK_UP',
        tradeOrderLineReqList: [
          {shopSkuId: 101011, sellerId: 11, tradeQty: 2},
          {shopSkuId: 105051, sellerId: 11, tradeQty: 1, memberPrice: 18},
        ],
      },
      {
        remark: '送前来电',
        sellerId: 12,
        shopId: 302,
        fulfillmentType: 'SITE_PICK_UP',
        tradeOrderLineReqList: [{shopSkuId: 305011, sellerId: 12, tradeQty: 3}],
      },
    ],
    medicineInfo: {name: '小满', sex: '女', contactDetails: '19900001234', age: 30},
    buyerInformation: {isHighRiskSojourn: false, image: '/a.png', industry: 3, bodyTemperature: 36.5, symptom: '无'},
    selectedAddress: address,
    buyerSelectedInvoiceList: [
      {shop, invoice},
      {shop: otherShop, invoice: otherInvoice},
    ],
    ...usedCoupons,
    usedPointNum: 30,
    useCommission: true,
    areaId: 5,
    cardNo: 'M1',
    messageId: 'm1',
    source: 'push',
    salePlatform: 'GW',
    saleChannel: 'ROVUD_EZOZ',
  })
})

test('an order contains no answers that it doesn’t need', () => {
  const {renderTradeContractRspVO} = answer
  // Without `visibleTO` nobody asks for the forms, although both are filled in below. Without
  // orders there are no shop coupons to take over, but the platform coupon belongs to the contract
  // and remains.
  const plain = {renderTradeContractRspVO: {...renderTradeContractRspVO, renderTradeOrderTOList: []}}
  const {medicineInfo, buyerInformation} = slot
  expect(createRequestOf(plain, {medicineInfo, buyerInformation}, paramsOf({}, {}))).toEqual({
    id: 9001,
    tradeSource,
    pickupPhone: null,
    tradeOrderReqList: [],
    medicineInfo: null,
    buyerSelectedInvoiceList: [],
    ...platformCoupon,
    chosenShopCouponList: [],
    usedPointNum: 0,
  })
})

test('the payment of a balance contains its contract, and no quantities', () => {
  const params = paramsOf({tradeContractId: 77, orderSource: 'order'}, {})
  // The slot still has a phone number for a pickup, but with shipping the phone is null. The id is
  // 77 from the route and not the answer's 9001, and the lines are reduced to their `shopSkuId`.
  expect(balanceRequestOf(answer, {...slot, selectedDeliveryMethod: 'SITE_SHIPPING'}, params)).toEqual({
    id: 77,
    tradeSource,
    orderSource: 'order',
    tradeType: 'NORMAL_SALE_B2C',
    pickupPhone: null,
    tradeOrderReqList: [
      {
        remark: '少放冰袋',
        sellerId: 11,
        shopId: 301,
        fulfillmentType: 'SITE_SHIPPING',
        tradeOrderLineReqList: [{shopSkuId: 101011}, {shopSkuId: 105051}],
      },
      {
        remark: '送前来电',
        sellerId: 12,
        shopId: 302,
        fulfillmentType: 'SITE_SHIPPING',
        tradeOrderLineReqList: [{shopSkuId: 305011}],
      },
    ],
    buyerSelectedInvoiceList: [
      {shop, invoice},
      {shop: otherShop, invoice: otherInvoice},
    ],
    ...usedCoupons,
    usedPointNum: 30,
  })
})
