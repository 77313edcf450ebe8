import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {postApiItemShopItemWithpmo} from '@/api/item/product'
import {postApiPromotionWebCampaignPagingPromotionCampaign} from '@/api/promotion'
import type {CampaignQuery, PromotionCampaign} from '@/api/promotion'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'

const OPEN_SALES: CampaignQuery = {
  promotionTemplateTypeDict: {value: 'SECKILL'},
  isCycleCampaign: {value: false},
  promotionCampaignStatusDict: {values: ['ACTIVE', 'INIT']},
  isPartition: {value: false},
  queryParams: {page: {no: 1, size: 10_000}},
}

/** One that is over is not shown. */
export interface Session {
  status: 'INIT' | 'ACTIVE'
  startAt?: number | null
  goodsQuery: {ids: number[]; channelCode?: string}
}

function sessionOf(campaign?: PromotionCampaign): Session | [] {
  const status = campaign?.promotionCampaignStatusDict
  if (!campaign || (status !== 'INIT' && status !== 'ACTIVE')) return []
  const ids = campaign.campaignDiscountVO?.productScope?.productList?.map(({shopSku}) => shopSku) ?? []
  const channelCode = campaign.platformChannelType ?? undefined
  return {status, startAt: campaign.promotionCampaignStartTime, goodsQuery: {ids, channelCode}}
}

/** The operator's campaigns in their order, and the goods of the chosen one. */
export function useSessions(campaignIds: (number | string)[]) {
  const endpoint = campaignIds.length ? postApiPromotionWebCampaignPagingPromotionCampaign : null
  const campaigns = useAnswer(endpoint, OPEN_SALES, {once: true})
  const sessions = campaignIds.flatMap((wanted) =>
    sessionOf(campaigns.data?.data?.find(({id}) => String(id) === String(wanted))),
  )

  const [chosen, select] = useState(0)
  const selected = chosen < sessions.length ? chosen : 0
  const session = sessions.at(selected)
  const goods = useAnswer(session ? postApiItemShopItemWithpmo : null, session?.goodsQuery ?? {ids: []}, {
    once: true,
    exact: true, // another session's goods would stand under this one's button
  })

  // Another place may have another merchant, with sales of their own.
  useOnMove(async () => {
    if (!endpoint) return
    select(0)
    await campaigns.refetch()
    if (session && selected === 0) await goods.refetch()
  })

  return {sessions, session, selected, select, goods, isPending: campaigns.isPending}
}

function useOnMove(action: () => unknown) {
  const {latitude, longitude} = useCommonPosition().autoPosition
  const place = `${latitude} ${longitude}`
  const last = useRef(place)
  const onMove = useEffectEvent(action)
  useEffect(() => {
    if (place !== last.current) onMove()
    last.current = place
  }, [place])
}
