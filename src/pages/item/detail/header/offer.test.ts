/*
 * Checks the price that goes onto an item's poster, starting from a normal price of 99 and varying
 * the promotion and the type of medicine.
 */
import {promotionOf} from '../testing'
import {offerOf} from './offer'

// A promotion counts only if it runs and is cheaper: 30 replaces 99, but 120 doesn't. For medicine
// of type 4 the price still drops to 30, only without the original price beside it.
test.each([
  {why: 'no promotion', singlePromotion: undefined, offer: {price: 99}},
  {why: 'a running promotion', singlePromotion: promotionOf({}), offer: {price: 30, originalPrc: 99}},
  {why: 'a promotion of a medicine', singlePromotion: promotionOf({}), medicineType: '4', offer: {price: 30}},
  {why: 'a promotion that hasn’t begun', singlePromotion: promotionOf({isStart: false}), offer: {price: 99}},
  {why: 'a promotion that costs more', singlePromotion: promotionOf({activityPrice: 120}), offer: {price: 99}},
  {
    why: 'a presale that asks for a deposit',
    singlePromotion: promotionOf({
      promotionType: 'PRESELL',
      activity: {id: 12, code: 'PRESELL', preSellPayTypeDict: 'DEPOSIT_PAYMENT'},
      presellPay: 10,
    }),
    offer: {price: 30, originalPrc: 99, deposit: '商品定金¥10.00'},
  },
])('the shared price with $why: $offer', ({singlePromotion, medicineType, offer}) =>
  expect(offerOf({price: 99, singlePromotion}, medicineType)).toEqual(offer),
)
