import {useCallback, useState} from 'react'
import {postApiPellmarFlowMarketingPagingBenefitCampaignLink} from '@/api/coupon'
import type {BenefitCampaignLink, MemberCoupon} from '@/api/coupon'
import {PageContainer} from '@/components/common/page-container'
import {usePagination} from '@/hooks/use-pagination'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import {useRouteParams} from '@/hooks/use-route-params'
import {Coupons} from '@/pages/coupon/shared/coupons'
import {t} from '@/services/intl'

declare module '@/services/navigation/types' {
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

const offerOf = ({id, benefit, campaign}: BenefitCampaignLink): MemberCoupon => ({
  id,
  coupon: {id: benefit?.id, couponName: benefit?.name, notes: benefit?.description},
  promotionCampaignID: campaign?.id,
})

async function getCoupons({campaignId, pageNo: no = 1, pageSize: size = 10}: {campaignId?: number} & PageArgs) {
  const answer = await postApiPellmarFlowMarketingPagingBenefitCampaignLink([
    {campaign: {id: {value: campaignId}}, queryParams: {page: {no, size}, select}},
  ])
  return {data: (answer?.data ?? []).map(offerOf), total: answer?.total}
}

/** The coupons of one campaign, to which only links lead. */
export default function ApplyCoupon() {
  const {campaignId} = useRouteParams<'ApplyCoupon'>({campaignId: 'number'})
  const list = usePagination({getData: getCoupons, initArgs: {campaignId}})
  const [received, setReceived] = useState<readonly unknown[]>([])
  const onReceived = useCallback(({coupon}: MemberCoupon) => setReceived((ids) => [...ids, coupon?.id]), [])
  return (
    <PageContainer title={t('member.coupon.applyCoupon')}>
      <Coupons isOffer bgType="apply" list={list} received={received} onReceived={onReceived} />
    </PageContainer>
  )
}
