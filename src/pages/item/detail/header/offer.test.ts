import type {SinglePromotion} from '../data/records'
import {offerOf} from './offer'

const none = {hasSinglePromotion: false, promotionType: null} as const
const promotion = (more: Partial<SinglePromotion>) =>
  ({hasSinglePromotion: true, promotionType: 'SECKILL', isStart: true, activityPrice: 59, ...more}) as SinglePromotion

test.each([
  {why: 'no promotion', singlePromotion: none, offer: {price: 99}},
  {why: 'one that runs', singlePromotion: promotion({}), offer: {price: 59, originalPrc: 99}},
  {why: 'one that hasn’t begun', singlePromotion: promotion({isStart: false}), offer: {price: 99}},
  {why: 'one that costs more', singlePromotion: promotion({activityPrice: 120}), offer: {price: 99}},
  {
    why: 'the deposit of a presale',
    singlePromotion: promotion({promotionType: 'PRESELL', presellPay: 10}),
    offer: {price: 10, originalPrc: 99},
  },
])('$why: $offer', ({singlePromotion, offer}) => expect(offerOf({price: 99, singlePromotion})).toEqual(offer))
