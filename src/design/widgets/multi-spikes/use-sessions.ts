import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {postApiItemShopItemWithpmo} from '@/api/item/product'
import {postApiPromotionWebCampaignPagingPromotionCampaign} from '@/api/promotion'
import type {CampaignQuery, PromotionCampaign} from '@/api/promotion'
import {useRefetchAt} from '@/design/blocks/use-refetch-at'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useCommonData} from '@/services/common-data'

const OPEN_SALES: CampaignQuery = {
  promotionTemplateTypeDict: {value: 'SECKILL'},
  isCycleCampaign: {value: false},
  promotionCampaignStatusDict: {values: ['ACTIVE', 'INIT']},
  isPartition: {value: false},
  queryParams: {page: {no: 1, size: 10_000}},
}

/** One that is over is not shown. */
export interface Session {
  /** Among the operator's campaigns: sessions before it may end while the page is open. */
  place: number
  status: 'INIT' | 'ACTIVE'
  startAt?: number | null
  /** When it starts, or else ends. */
  changesAt?: number | null
  goodsQuery: {ids: number[]; channelCode?: string}
}

function sessionOf(campaign: PromotionCampaign | undefined, place: number): Session | [] {
  const status = campaign?.promotionCampaignStatusDict
  if (!campaign || (status !== 'INIT' && status !== 'ACTIVE')) return []
  const {promotionCampaignStartTime: startAt, promotionCampaignEndTime: endAt} = campaign
  const ids = campaign.campaignDiscountVO?.productScope?.productList?.map(({shopSku}) => shopSku) ?? []
  const channelCode = campaign.platformChannelType ?? undefined
  return {place, status, startAt, changesAt: status === 'INIT' ? startAt : endAt, goodsQuery: {ids, channelCode}}
}

/** The operator's campaigns in their order, and the goods of the chosen one. */
export function useSessions(campaignIds: (number | string)[]) {
  const endpoint = campaignIds.length ? postApiPromotionWebCampaignPagingPromotionCampaign : null
  const campaigns = useAnswer(endpoint, OPEN_SALES, {once: true})
  const sessions = campaignIds.flatMap((wanted, place) =>
    sessionOf(
      campaigns.data?.data?.find(({id}) => String(id) === String(wanted)),
      place,
    ),
  )

  const [chosen, setChosen] = useState<number>()
  const selected = Math.max(
    0,
    sessions.findIndex(({place}) => place === chosen),
  )
  const session = sessions.at(selected)
  const goods = useAnswer(session ? postApiItemShopItemWithpmo : null, session?.goodsQuery ?? {ids: []}, {
    once: true,
    exact: true, // another session's goods would stand under this one's button
  })

  function refetch() {
    void campaigns.refetch()
    void goods.refetch()
  }
  const nextChange = Math.min(...sessions.map(({changesAt}) => changesAt || Infinity))
  useRefetchAt(nextChange, {isError: campaigns.isError, refetch})
  // Another place may have another merchant, who is known a moment later and has sales of their own.
  useOnMove(() => {
    setChosen(undefined)
    refetch()
  })

  const select = (index: number) => setChosen(sessions[index].place)
  return {sessions, session, selected, select, goods, isPending: campaigns.isPending}
}

function useOnMove(action: () => unknown) {
  const {latitude, longitude} = useCommonPosition().autoPosition
  const place = `${latitude} ${longitude} ${useCommonData().merchantInfo.merchantId}`
  const last = useRef(place)
  const onMove = useEffectEvent(action)
  useEffect(() => {
    if (place !== last.current) onMove()
    last.current = place
  }, [place])
}
