/*
 * Shows the coupons of the campaign named in the route, and marks those that the user has
 * received. `getCoupons` loads a page of campaign links, and `offerOf` turns them into the shape
 * that the shared `Coupons` list takes. A success adds the coupon's id to `received`; a failure
 * does the same if `isOwn` finds the coupon among the user's own.
 */
import {useCallback, useState} from 'react'
import {
  postApiCouponWebCouponPagingMemberCoupon,
  postApiPellmarFlowMarketingPagingBenefitCampaignLink,
} from '@/api/coupon'
import type {BenefitCampaignLink, MemberCoupon} from '@/api/coupon'
import {PageContainer} from '@/components/common/page-container'
import {couponIdOf} from '@/components/coupon/offers'
import {usePagination} from '@/hooks/use-pagination'
import {mapRows} from '@/hooks/use-pagination/pages'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import {useRouteParams} from '@/hooks/use-route-params'
import {Coupons} from '@/pages/coupon/shared/coupons'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
  // Merges this page's parameters into the shared route types, which lets `useRouteParams` and
  // navigation calls check `campaignId`.
  interface RouteParams {
    ApplyCoupon: {campaignId: number}
  }
}

const select = {
  fields: [
    {name: 'id'},
    {name: 'benefit', fields: [{name: 'id'}, {name: 'name'}, {name: 'description'}, {name: 'couponCondition'}]},
    {name: 'campaign', fields: [{name: 'id'}]},
  ],
}

/**
 * The offer keeps the id of the link, while the coupon inside gets the id of the benefit.
 * `received` holds the latter.
 */
const offerOf = ({id, benefit, campaign}: BenefitCampaignLink): MemberCoupon => ({
  id,
  coupon: {id: benefit?.id, couponName: benefit?.name, notes: benefit?.description},
  promotionCampaignID: campaign?.id,
})

async function getCoupons({campaignId, pageNo: no = 1, pageSize: size = 10}: {campaignId?: number} & PageArgs) {
  const answer = await postApiPellmarFlowMarketingPagingBenefitCampaignLink([
    {campaign: {id: {value: campaignId}}, queryParams: {page: {no, size}, select}},
  ])
  return mapRows(answer, offerOf)
}

/**
 * Looks through one page of up to 50 of the user's coupons. If that request fails, the result is
 * undefined, which counts as not owned, and the offer stays as it was.
 */
async function isOwn(offer: MemberCoupon) {
  const query = {queryParams: {page: {no: 1, size: 50}}}
  const own = await postApiCouponWebCouponPagingMemberCoupon(query, {quiet: true}).catch(() => undefined)
  return own?.data?.some((one) => couponIdOf(one) === couponIdOf(offer))
}

/** The coupons of one campaign, to which only links lead. */
export default function ApplyCoupon() {
  const {campaignId} = useRouteParams<'ApplyCoupon'>({campaignId: 'number'})
  const list = usePagination({getData: getCoupons, initArgs: {campaignId}})
  const [received, setReceived] = useState<readonly (number | undefined)[]>([])
  // The updater form needs no `received` from outside, so the callback stays the same between
  // renders, and `onFailure` with it.
  const onReceived = useCallback(({coupon}: MemberCoupon) => setReceived((ids) => [...ids, coupon?.id]), [])
  // The link can be opened again. The backend then refuses a coupon that the user has already.
  const onFailure = useCallback(
    async (offer: MemberCoupon) => {
      if (await isOwn(offer)) onReceived(offer)
    },
    [onReceived],
  )
  return (
    <PageContainer title={t('member.coupon.applyCoupon')}>
      <Coupons isOffer bgType="apply" list={list} received={received} onReceived={onReceived} onFailure={onFailure} />
    </PageContainer>
  )
}
