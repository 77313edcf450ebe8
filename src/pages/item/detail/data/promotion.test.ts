import {promotionOf} from '../testing'
import {getBannerPromotion, getExtra, isPriceOfPromotion} from './promotion'

const running = {isStart: true, isAnnounced: true}
const announced = {isStart: false, isAnnounced: true}
const secret = {isStart: false, isAnnounced: false}

test.each([
  {type: 'SECKILL', phase: running, banner: true, extra: undefined},
  {type: 'SECKILL', phase: announced, banner: true, extra: undefined},
  {type: 'SECKILL', phase: secret, banner: false, extra: undefined},
  {type: 'GROUP_PURCHASING', phase: secret, banner: false, extra: undefined},
  {type: 'STRAIGHT_DOWN', phase: running, banner: true, extra: undefined},
  {type: 'STRAIGHT_DOWN', phase: secret, banner: false, extra: 'current'},
  {type: 'PRESELL', phase: running, banner: true, extra: 'presale'},
  {type: 'PRESELL', phase: secret, banner: false, extra: 'presale'},
] as const)('$type, $phase: banner $banner, lines below the name: $extra', ({type, phase, banner, extra}) => {
  const data = {singlePromotion: promotionOf({promotionType: type, ...phase})}
  expect(!!getBannerPromotion(data)).toBe(banner)
  expect(getExtra(data)).toBe(extra)
  expect(isPriceOfPromotion(data)).toBe(banner || !!extra)
})
