import type {MemberCoupon} from '@/api/coupon'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {Coupon} from '../records/coupons'
import {goodsOf} from '../trade/goods'

/** A coupon as lists show it. */
export const couponEntry = (data: Data, coupon: Coupon): MemberCoupon => ({
  coupon: {id: coupon.id, couponId: coupon.id, couponName: coupon.name, couponTypeDict: coupon.benefit.type},
  discount: {
    discountGroupDict: coupon.group,
    discountContents: [{discount: {fee: {value: {value: valueOf(coupon)}}}}],
  },
  couponContent: contentOf(data, coupon),
})

function valueOf({benefit}: Coupon) {
  if (benefit.type === 'CASH') return toYuan(benefit.amount)
  return benefit.type === 'DISCOUNT' ? benefit.percent / 10 : 0
}

function contentOf(data: Data, {benefit, threshold}: Coupon) {
  if (benefit.type === 'ITEM') return goodsOf(data, benefit.shopSkuId).product.name
  return threshold ? `满${toYuan(threshold)}元可用` : '无门槛'
}
