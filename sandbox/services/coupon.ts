import type {CampaignCouponGroup} from '@/api/coupon'
import type {CouponReceiveRequest} from '@/api/promotion'
import {byId, type Call, type Service} from '../service'
import {receiveCoupon, refusalOf} from '../trade/coupons'
import {couponEntry} from '../views/coupon'

/** Only what the caller can still receive. Campaigns that are named keep their order. */
function findOffers({data, body, userIfAny, now}: Call<{campaignIds?: (number | string)[]}>): CampaignCouponGroup[] {
  const {couponCampaigns} = data
  const campaigns =
    body.campaignIds?.flatMap((id) => couponCampaigns[Number(id)] ?? []) ?? Object.values(couponCampaigns)
  return campaigns
    .map((campaign) => ({
      promotionCampaignID: campaign.id,
      coupons: campaign.couponIds
        .map((id) => data.coupons[id])
        .filter((offered) => !refusalOf(offered, campaign, userIfAny, now))
        .map((offered) => ({...couponEntry(data, offered), endTime: campaign.endAt})),
    }))
    .filter(({coupons}) => coupons.length)
}

/** The session tells who receives it, whatever `userID` says. */
function receive({user, data, body, now}: Call<Required<CouponReceiveRequest>>) {
  receiveCoupon(byId(data.coupons, body.couponID), byId(data.couponCampaigns, body.promotionCampaignID), user, now)
  return true
}

export const coupon: Service = {
  'POST /api/promotion/web/coupon/queryCouponCenterOfCampaignCoupon': findOffers,
  'POST /api/promotion/web/coupon/receiveCampaignCoupon': receive,
}
