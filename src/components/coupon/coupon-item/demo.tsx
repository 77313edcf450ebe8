/*
 * Sample coupons for the looks of `CouponItem`. `coupon` builds a complete record from a few
 * differing fields, `own` and `offered` turn it into props, and `show` makes a component that
 * stacks the results. The states aren't set directly: they follow from the status, the times and
 * `isOffer`, so the samples must keep these consistent.
 */
import {View} from 'react-native'
import type {MemberCoupon} from '@/api/coupon'
import {themes} from '@/constants/themes'
import type {Demos} from '@/kit/demo'
import {CouponItem} from '.'

const DAY = 86_400_000
const now = Date.now()
/**
 * Began a day ago and ends in six days, so a coupon with these times is valid now. The wide
 * margins keep it so even if the backend's clock differs a little from this one.
 */
const window = {startTime: now - DAY, endTime: now + 6 * DAY}
/**
 * Two conditions in one coupon, to show a longer condition text.
 */
const AMOUNT_AND_PIECES = '{"conditions":[{"left":"AMOUNT","right":"99"},{"left":"QUANTITY","right":"2"}]}'

/**
 * `own` is spread last, so its fields replace the defaults. The second argument goes into the
 * discount instead. The cast is needed because the default value gives `group` the type `string`.
 */
const coupon = (
  own: MemberCoupon['coupon'],
  {value = 10, group = 'PLATFORM', useCondition = '{"conditions":[{"left":"AMOUNT","right":"99"}]}'} = {},
): MemberCoupon => ({
  coupon: {
    id: 8221,
    couponName: '全场满99减10',
    couponTypeDict: 'CASH',
    notes: '全场通用，可与店铺券同时使用，处方药除外。',
    ...own,
  },
  discount: {
    discountGroupDict: group as 'PLATFORM',
    discountContents: [{discount: {fee: {value: {value}}}, useCondition}],
  },
})

/**
 * Has no `startTime`, so `stateOf` returns 'receive' for it in a list of offers. With
 * `intervalDays` at 0 the validity reads as starting at once.
 */
const offer = {durationTypeDict: 'FIXDAY', validDays: 7, intervalDays: 0}
/**
 * Long enough to test how names and notes are cut off.
 */
const long = '冬季家庭常备药与医疗护理用品全场通用满减优惠券（含自营与合作店铺）'

/**
 * Returns a component instead of elements, as the entries below need. The index can serve as the
 * key because the samples never change their order.
 */
const show = (...all: Parameters<typeof CouponItem>[0][]) => {
  return () => (
    <View style={{gap: 10, padding: 12, backgroundColor: themes.$colorBackground}}>
      {all.map((props, index) => (
        <CouponItem key={index} {...props} />
      ))}
    </View>
  )
}

const own = (data: MemberCoupon) => ({data})
const offered = (data: MemberCoupon) => ({data, isOffer: true})

/**
 * The frozen sample gets no button, but a strip with its reason. The last two samples have no
 * discount and thus no group label. The very last has no notes either, so on an 'apply' card its
 * strip is missing, and the lower notch stays open.
 */
export default {
  可领取: show(
    offered(coupon(offer, {group: 'SHOP'})),
    offered(coupon({...offer, couponTypeDict: 'DISCOUNT'}, {value: 8.5, useCondition: ''})),
    offered(coupon({...offer, couponTypeDict: 'ITEM', couponName: '医用纱布块兑换券'}, {group: 'SKU'})),
  ),
  可使用: show(
    own(coupon({...window, couponStatus: 'NOTUSE'})),
    own(
      coupon(
        {...window, couponStatus: 'PART_USE', couponName: long},
        {value: 12345.5, useCondition: AMOUNT_AND_PIECES},
      ),
    ),
  ),
  未到使用时间: show(own(coupon({startTime: now + DAY, endTime: now + 6 * DAY, couponStatus: 'NOTUSE'}))),
  用过和过期: show(
    own(coupon({...window, couponStatus: 'USE'})),
    own(coupon({...window, endTime: now - 1, couponStatus: 'INVALID'})),
    own(coupon({...window, couponStatus: 'FREEZE', unavailableReason: '待付款订单正在使用'})),
  ),
  本单不可用: show({data: coupon({...window, couponStatus: 'NOTUSE'}), showReason: true}),
  活动领券: show(
    {
      data: {coupon: {id: 1, couponName: '家庭药箱好礼', notes: long + '。' + long}},
      bgType: 'apply',
      isOffer: true,
    },
    {data: {coupon: {id: 1, couponName: long}}, bgType: 'apply', isOffer: true, isReceived: true},
  ),
} satisfies Demos
