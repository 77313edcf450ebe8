/*
 * Checks for each kind of promotion and phase whether the banner shows it, what the extra line
 * says, and whether one of the two already tells a price. The phases are sets of flags that are
 * laid over one complete promotion.
 */
import type {SinglePromotion, SinglePromotionType} from '../data/records'
import {getBannerPromotion, getExtra, isPriceOfPromotion} from './shown-price'

/**
 * Each of the four phases takes the one before it and switches off one more flag, from a running
 * promotion to one that has neither begun nor is to be announced.
 */
const running = {isStart: true, hasPreHeat: true, isPreHeatStart: true}
const announced = {...running, isStart: false}
const secret = {...announced, isPreHeatStart: false}
const unannounced = {...secret, hasPreHeat: false}

/**
 * The phase is spread last, so its flags replace the defaults of a running promotion.
 */
const promotion = (promotionType: SinglePromotionType, phase: Partial<SinglePromotion>): SinglePromotion => ({
  hasSinglePromotion: true,
  promotionType,
  activityTag: promotionType,
  activity: {id: 1, code: promotionType},
  activityPrice: 10,
  activityStock: 1,
  startTimeRest: 0,
  expiredRest: 0,
  limitPreHeat: true,
  ...running,
  ...phase,
})

// `as const` keeps the types as literals, which `promotion` requires.
test.each([
  {type: 'SECKILL', phase: running, banner: true, extra: undefined},
  {type: 'SECKILL', phase: announced, banner: true, extra: undefined},
  {type: 'SECKILL', phase: secret, banner: false, extra: undefined},
  {type: 'GROUP_PURCHASING', phase: unannounced, banner: false, extra: undefined},
  {type: 'STRAIGHT_DOWN', phase: running, banner: true, extra: undefined},
  {type: 'STRAIGHT_DOWN', phase: unannounced, banner: false, extra: 'current'},
  {type: 'PRESELL', phase: running, banner: true, extra: 'presale'},
  {type: 'PRESELL', phase: unannounced, banner: false, extra: 'presale'},
] as const)('$type, $phase: banner $banner, extra $extra, and always a price', ({type, phase, banner, extra}) => {
  const data = {singlePromotion: promotion(type, phase)}
  expect(!!getBannerPromotion(data)).toBe(banner)
  expect(getExtra(data)).toBe(extra)
  expect(isPriceOfPromotion(data)).toBe(banner || !!extra)
})
