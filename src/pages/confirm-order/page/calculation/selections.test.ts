/*
 * Checks which choices the checkout keeps once an answer has arrived. Each case combines an
 * answer, the request that led to it, the buyer's addresses and the earlier slot, and runs them
 * through `choicesAfter`. The cases tell the buyer's own choices from those of the backend: its
 * address, times and gift cards are taken over, but a coupon that the buyer didn't ask for is not.
 */
import type {Calculation, CalculationRequest, OfferedCoupon} from '@/api/trade/checkout'
import type {CheckoutCommonData, DeliveryMethod} from '@/services/checkout'
import type {CheckoutInput} from '@/services/checkout/input'
import {paramsOf} from '../params'
import {choicesAfter} from './selections'

interface Case {
  why: string
  contract?: Calculation['renderTradeContractRspVO']
  answer?: Calculation
  request?: Partial<CalculationRequest>
  /**
   * Defaults to an empty list, which means a buyer without addresses, so cases that leave it out
   * end with a null address.
   */
  addresses?: {id: number}[]
  method?: DeliveryMethod
  slot?: CheckoutCommonData
  input?: Partial<CheckoutInput>
  /**
   * Only these keys are compared. One that is listed as undefined must really be undefined in the
   * result.
   */
  chosen: Partial<CheckoutCommonData>
}

const shop = {id: 301}
/**
 * Offers coupons 3 and 4 and ticks the one with the given id. Without an id neither is ticked,
 * which is how an answer looks after a refusal.
 */
const coupons = (tickedId?: number): OfferedCoupon[] => [3, 4].map((id) => ({coupon: {id}, checked: id === tickedId}))
const shopCoupon = {shop, noUseShopCoupon: false, chosenBenefit: {couponId: 3}}
/**
 * A refusal counts as the buyer's own even though it names no coupon, so `ownCoupons` keeps it
 * without comparing benefits.
 */
const noShopCoupon = {shop, noUseShopCoupon: true, chosenBenefit: null}
const noon = {hashKey: 'noon'}
const soon = {hashKey: 'soon'}
/**
 * Shops 301 and 302 can deliver soon, and 303 offers no immediate time. With a rider and noon
 * chosen for 301, this gives noon, soon and null in that order.
 */
const orders = [{shop, immediateDeliveryTime: soon}, {shop: {id: 302}, immediateDeliveryTime: soon}, {shop: {id: 303}}]

// For beans, null and 0 differ: a `selectedPoint` of 0 would make the next request switch the
// deduction off. So when `canUsePoints` starts with 0, the choice becomes null although the answer
// says that 0 are used. For coupons, a ticked one is kept only if the request named the same id;
// otherwise the platform coupon is null and the shop list empty.
test.each<Case>([
  {
    why: 'the address that the answer names',
    contract: {selectedAddress: {id: 2}},
    addresses: [{id: 1}, {id: 2}],
    chosen: {selectedAddress: {id: 2}},
  },
  {
    why: 'the first address if the answer names none',
    addresses: [{id: 1}, {id: 2}],
    chosen: {selectedAddress: {id: 1}},
  },
  {
    why: 'no address for a buyer without any',
    contract: {selectedAddress: {id: 2}},
    addresses: [],
    chosen: {selectedAddress: null},
  },
  {
    why: 'the coupons that the buyer has chosen',
    contract: {
      availablePlatformCouponList: coupons(4),
      renderTradeOrderTOList: [{shop, availableShopCouponList: coupons(3)}, {shop: {id: 302}}],
    },
    request: {chosenPlatformCoupon: {couponId: 4}, chosenShopCouponList: [shopCoupon]},
    chosen: {selectedCoupons: {chosenPlatformCoupon: {couponId: 4}, chosenShopCouponList: [shopCoupon]}},
  },
  {
    why: 'no coupons that the backend has chosen',
    contract: {
      availablePlatformCouponList: coupons(4),
      renderTradeOrderTOList: [{shop, availableShopCouponList: coupons(3)}],
    },
    chosen: {selectedCoupons: {chosenPlatformCoupon: null, noUsePlatformCoupon: false, chosenShopCouponList: []}},
  },
  {
    why: 'no coupon if the buyer has refused them all',
    contract: {
      availablePlatformCouponList: coupons(),
      renderTradeOrderTOList: [{shop, availableShopCouponList: coupons()}],
    },
    request: {noUsePlatformCoupon: true, chosenShopCouponList: [noShopCoupon]},
    chosen: {
      selectedCoupons: {
        chosenPlatformCoupon: null,
        noUsePlatformCoupon: true,
        availablePlatformCouponIdList: [3, 4],
        chosenShopCouponList: [{...noShopCoupon, availableShopCouponIdList: [3, 4]}],
      },
    },
  },
  {
    why: 'the buyer’s refusal while there are no coupons, and another shop has the goods',
    contract: {renderTradeOrderTOList: [{shop: {id: 302}}]},
    request: {noUsePlatformCoupon: true, chosenShopCouponList: [noShopCoupon]},
    chosen: {selectedCoupons: {noUsePlatformCoupon: true, chosenShopCouponList: [noShopCoupon]}},
  },
  {
    why: 'the delivery time that the buyer has chosen, or the earliest one',
    contract: {renderTradeOrderTOList: orders},
    method: 'SITE_QUICKSHIPPING',
    slot: {deliveryTimeMap: {301: noon, 309: noon}},
    chosen: {deliveryTimeMap: {301: noon, 302: soon, 303: null}},
  },
  {
    why: 'a delivery time in the points mall',
    contract: {renderTradeOrderTOList: orders},
    method: 'SITE_QUICKSHIPPING',
    input: {tradeType: 'point', pointsMall: {shopType: 'O2O'}},
    chosen: {deliveryTimeMap: {301: soon}},
  },
  {
    why: 'no time for collecting the goods until the buyer chooses one',
    contract: {renderTradeOrderTOList: orders},
    method: 'SITE_PICK_UP',
    chosen: {deliveryTimeMap: {}},
  },
  {
    why: 'beans that can be used',
    contract: {canUsePoints: [30], usedPointNum: 30},
    answer: {visibleTO: {memberPointsIsVisible: true}},
    chosen: {selectedPoint: 30},
  },
  {
    why: 'no refusal of beans while none can be used',
    contract: {canUsePoints: [0], usedPointNum: 0},
    answer: {visibleTO: {memberPointsIsVisible: true}},
    chosen: {selectedPoint: null},
  },
  {
    why: 'no beans if the page doesn’t offer them',
    contract: {canUsePoints: [30], usedPointNum: 30},
    chosen: {selectedPoint: null},
  },
  {
    why: 'gift cards in use',
    answer: {
      benefitInfo: {
        availableList: [
          {benefitId: 1, activity: {id: 860, checked: true}},
          {benefitId: 2},
          {benefitId: 3, activity: {id: 861, shopId: 301, checked: true}},
        ],
      },
    },
    chosen: {
      selectedCards: [
        {activityId: 860, benefitId: 1, shopId: '', benefitType: 'SHOPPING_CARD'},
        {activityId: 861, benefitId: 3, shopId: 301, benefitType: 'SHOPPING_CARD'},
      ],
    },
  },
  {why: 'nothing about gift cards if none was ever chosen', chosen: {selectedCards: undefined}},
  {why: 'an empty list after the last gift card was removed', slot: {selectedCards: []}, chosen: {selectedCards: []}},
])(
  'after an answer the checkout holds $why',
  ({contract, answer, request, addresses = [], method, slot = {}, input, chosen}) => {
    // The method and the opening data come after the slot and replace its own. `input` comes last,
    // so a case can turn the store order into one of the points mall.
    const now = {
      ...slot,
      selectedDeliveryMethod: method,
      redirectParams: {tradeType: 'o2o', orderLineList: [], ...input},
    }
    // The blank trade fields only satisfy the type, since `choicesAfter` reads nothing but the
    // coupon choices from the request.
    const applied = {
      answer: {...answer, renderTradeContractRspVO: contract},
      request: {tradeType: '', tradeSource: {channel: {channelCode: ''}, touchPoint: {touchPointCode: ''}}, ...request},
      addresses,
    }
    expect(choicesAfter(applied, now, paramsOf({}, now))).toMatchObject(chosen)
  },
)
