/*
 * Tests the checks that run on the buyer's choices before an order is sent, without rendering a
 * page. The tables feed `purchaseLimitOf`, `missingIn` and `isTimeOver` with small hand-made
 * answers and slots. The complete fixtures below are shared, and the cases take single fields away
 * from them or combine them with other settings. `paramsOf` builds the params from a route and the
 * slot, just as the checks expect them.
 */
import type {CalculatedOrder, Calculation} from '@/api/trade/checkout'
import type {CheckoutCommonData} from '@/services/checkout'
import {paramsOf} from '../params'
import {isTimeOver, missingIn, purchaseLimitOf} from './checks'

/**
 * Makes an order with one line for each flag; undefined stands for a line without a limit.
 */
const orderOf = (...flags: (string | undefined)[]): CalculatedOrder => ({
  renderTradeOrderLineRspVOList: flags.map((qualityLimitFlag) => ({qualityLimitFlag})),
})

// The lines of all orders are judged together, so the flag may come from any shop. `RED` and
// `LIMIT_REACHED` appear together twice, and in both cases the later of the two is expected: `RED`
// in the fourth, `LIMIT_REACHED` in the fifth.
test.each([
  {orders: [orderOf('GREEN', undefined)], flag: 'GREEN'},
  {orders: [orderOf('GREEN', 'YELLOW'), orderOf('GREEN')], flag: 'YELLOW'},
  {orders: [orderOf('YELLOW', 'RED', 'YELLOW')], flag: 'RED'},
  {orders: [orderOf('LIMIT_REACHED:限购2件', 'RED')], flag: 'RED'},
  {orders: [orderOf('RED'), orderOf('LIMIT_REACHED:限购2件', 'GREEN')], flag: 'LIMIT_REACHED:限购2件'},
  {orders: [orderOf('GREEN'), orderOf('NO_ADULT')], flag: 'NO_ADULT'},
])('the strictest purchase limit counts for the whole order: $flag', ({orders, flag}) => {
  expect(purchaseLimitOf(orders).flag).toBe(flag)
})

/**
 * Has every field that `missingIn` asks for. The table makes a case for each key, so a field added
 * here also has to be required there.
 */
const buyer = {name: '小满', sex: ['女'], contactDetails: '19900001234', age: '30'}
const registration = {image: ['/a.png'], industry: [3], bodyTemperature: [36.5]}
const address = {id: 501}
/**
 * The cases expect that these goods need a prescription. A `baseData` in the slot, even an empty
 * object, counts as having one.
 */
const medicine = {skuShopRelation: {id: 1}, tradeQty: 1, orderedQty: 1, item: {medicineType: '4'}}

interface Case {
  why: string
  visible?: Calculation['visibleTO']
  slot: CheckoutCommonData
  orders?: CalculatedOrder[]
  isBalance?: boolean
  /**
   * The last part of the expected message's id, or undefined if the buyer has filled in
   * everything.
   */
  missing?: string
}

const shopScheduleTimeList = [{arriveTimeList: [{hashKey: 'a'}]}]
const rapidDistributeTypeList = ['CITY']
/**
 * The first two stores offer a time and need one to be chosen. The third has no
 * `rapidDeliveryTime`, so it never asks for one.
 */
const timed = [
  {shop: {id: 301}, rapidDistributeTypeList, rapidDeliveryTime: true, shopScheduleTimeList},
  {shop: {id: 302}, rapidDistributeTypeList, rapidDeliveryTime: true, shopScheduleTimeList},
  {shop: {id: 303}},
]
/**
 * The chosen method is a parcel, yet riders can be part of the same order. `missingIn` then asks
 * for a time only if `deliveryTimeVisible` is set and the store has a free slot.
 */
const besideParcel: CheckoutCommonData = {
  redirectParams: {tradeType: 'B2C', orderLineList: [], storeIds: ['302']},
  selectedDeliveryMethod: 'SITE_SHIPPING',
}
/**
 * The only slot is disabled, so the store has no free time and doesn't hold up the parcels.
 */
const full = [{arriveTimeList: [{hashKey: 'a', enable: false}]}]

// The spread entries make one case for each field, method or list of times. `sex` is emptied to an
// empty array and the other buyer fields to an empty string, because the check looks at the first
// entry of `sex`. For riders with a time for 301 alone, the search stops at 302; that store has a
// free slot, so the message is `deliveryTimeRequired`. Without any slots it is `noDeliveryTimes`.
test.each<Case>([
  {why: 'nothing', visible: {addressInfoIsVisible: true}, slot: {selectedAddress: address}},
  {why: 'a missing buyer of medicines', visible: {isNeedRegister: true}, slot: {}, missing: 'medicineBuyer'},
  ...Object.keys(buyer).map((field) => ({
    why: `a buyer without "${field}"`,
    visible: {isNeedRegister: true},
    slot: {medicineInfo: {...buyer, [field]: field === 'sex' ? [] : ''}},
    missing: 'medicineBuyer',
  })),
  {why: 'a complete buyer', visible: {isNeedRegister: true}, slot: {medicineInfo: buyer}},
  ...Object.keys(registration).map((field) => ({
    why: `a registration without "${field}"`,
    visible: {isSpecialNeedRegister: true},
    slot: {buyerInformation: {...registration, [field]: []}},
    missing: 'medicineRegistration',
  })),
  {why: 'a complete registration', visible: {isSpecialNeedRegister: true}, slot: {buyerInformation: registration}},
  {
    why: 'riders without a time for one of two stores',
    slot: {selectedDeliveryMethod: 'SITE_QUICKSHIPPING', deliveryTimeMap: {301: {hashKey: 'a'}}},
    orders: timed,
    missing: 'deliveryTimeRequired',
  },
  {
    why: 'riders with a time for both',
    slot: {selectedDeliveryMethod: 'SITE_QUICKSHIPPING', deliveryTimeMap: {301: {hashKey: 'a'}, 302: {hashKey: 'a'}}},
    orders: timed,
  },
  {
    why: 'riders who offer no time',
    slot: {selectedDeliveryMethod: 'SITE_QUICKSHIPPING'},
    orders: [{shop: {id: 301}, rapidDeliveryTime: true}],
    missing: 'noDeliveryTimes',
  },
  {why: 'a parcel, which needs no time', slot: {selectedDeliveryMethod: 'SITE_SHIPPING'}, orders: timed},
  {
    why: 'a parcel from a store nearby',
    slot: {
      redirectParams: {tradeType: 'O2O', orderLineList: [], storeIds: ['301']},
      selectedDeliveryMethod: 'SITE_SHIPPING',
    },
    orders: timed,
  },
  {
    why: 'riders without a time beside a parcel',
    visible: {deliveryTimeVisible: true},
    slot: besideParcel,
    orders: timed,
    missing: 'deliveryTimeRequired',
  },
  {why: 'riders beside a parcel, whose times don’t show', slot: besideParcel, orders: timed},
  ...[undefined, full].map((shopScheduleTimeList) => ({
    why: `riders beside a parcel, who offer ${shopScheduleTimeList ? 'only full times' : 'no times'}`,
    visible: {deliveryTimeVisible: true},
    slot: besideParcel,
    orders: [{...timed[1], shopScheduleTimeList}],
  })),
  {
    why: 'a missing phone number',
    visible: {reservedPhoneNumberVisible: true},
    slot: {selectedDeliveryMethod: 'SITE_PICK_UP', pickupMobile: ''},
    missing: 'mobileRequired',
  },
  {
    why: 'a wrong phone number',
    visible: {reservedPhoneNumberVisible: true},
    slot: {selectedDeliveryMethod: 'SITE_PICK_UP', pickupMobile: '12900001234'},
    missing: 'mobileInvalid',
  },
  ...(['SITE_SHIPPING', 'SITE_QUICKSHIPPING', undefined] as const).map((selectedDeliveryMethod) => ({
    why: `no address for ${selectedDeliveryMethod}`,
    visible: {addressInfoIsVisible: true},
    slot: {selectedDeliveryMethod},
    missing: 'addressRequired',
  })),
  {
    why: 'a balance, which needs no new address',
    visible: {addressInfoIsVisible: true},
    slot: {selectedDeliveryMethod: 'SITE_SHIPPING'},
    isBalance: true,
  },
  {
    why: 'a medicine without a prescription',
    slot: {redirectParams: {tradeType: 'o2o', orderLineList: [medicine]}},
    missing: 'prescriptionRequired',
  },
  {
    why: 'a medicine with a prescription',
    slot: {redirectParams: {tradeType: 'o2o', orderLineList: [medicine]}, baseData: {}},
  },
])('the checkout finds what the buyer still has to fill in: $why', ({visible, slot, orders, isBalance, missing}) => {
  const answer = {visibleTO: visible, renderTradeContractRspVO: {renderTradeOrderTOList: orders}}
  // A contract id in the route makes this the balance of a presale, for which the address and both
  // registers aren't asked for.
  const params = paramsOf(isBalance ? {tradeContractId: 1} : {from: 'cart'}, slot)
  // For example, `trade.preorder.error.addressRequired` is compared as `addressRequired`. If
  // nothing is missing, `?.` passes undefined on, which is what cases without `missing` expect.
  expect(missingIn({answer, slot, params})?.split('.').at(-1)).toBe(missing)
})

// One day in the past is enough, even if the other store's day is far ahead. The third case has
// the same days as the first and differs only in the route.
test.each([
  {days: ['2999-01-01', '2000-01-01'], route: {}, isOver: true},
  {days: ['2999-01-01', '2999-01-01'], route: {}, isOver: false},
  {days: ['2999-01-01', '2000-01-01'], route: {tradeContractId: 1}, isOver: false}, // A balance can still be paid.
])(
  'a delivery time counts as over if that of any store is: $days, $route',
  ({days: [first, second], route, isOver}) => {
    const slot = {deliveryTimeMap: {301: {day: first}, 302: {day: second}}}
    // Store 303 is among these orders too but has no entry in the map. A store without a chosen
    // time must not count as over.
    const answer = {renderTradeContractRspVO: {renderTradeOrderTOList: timed}}
    expect(isTimeOver({answer, slot, params: paramsOf(route, slot)})).toBe(isOver)
  },
)
