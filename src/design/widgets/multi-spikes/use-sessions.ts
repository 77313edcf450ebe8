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

/** One flash sale that is running or still to come. */
export interface Session {
  /** The id of the session's campaign. */
  id: number
  status: 'INIT' | 'ACTIVE'
  startAt?: number | null
  /** The time at which the session starts, or ends if it is running. */
  changesAt?: number | null
  goodsQuery: {ids: number[]; channelCode?: string}
}

function sessionOf(campaign?: PromotionCampaign): Session | [] {
  const status = campaign?.promotionCampaignStatusDict
  if (!campaign || (status !== 'INIT' && status !== 'ACTIVE')) return []
  const {promotionCampaignStartTime: startAt, promotionCampaignEndTime: endAt} = campaign
  const ids = campaign.campaignDiscountVO?.productScope?.productList?.map(({shopSku}) => shopSku) ?? []
  const channelCode = campaign.platformChannelType ?? undefined
  return {
    id: campaign.id,
    status,
    startAt,
    changesAt: status === 'INIT' ? startAt : endAt,
    goodsQuery: {ids, channelCode},
  }
}

/** The sessions of the operator's campaigns, in the same order, and the goods of the chosen one. */
export function useSessions(campaignIds: (number | string)[]) {
  const endpoint = campaignIds.length ? postApiPromotionWebCampaignPagingPromotionCampaign : null
  const campaigns = useAnswer(endpoint, OPEN_SALES, {once: 'half-hourly'})
  const sessions = campaignIds.flatMap((wanted) =>
    sessionOf(campaigns.data?.data?.find(({id}) => String(id) === String(wanted))),
  )

  // This is the id and not the index, because earlier sessions may end while the page is open.
  const [chosenId, setChosenId] = useState<number>()
  const index = sessions.findIndex(({id}) => id === chosenId)
  const selected = index < 0 ? 0 : index
  const session = sessions.at(selected)
  const goods = useAnswer(session ? postApiItemShopItemWithpmo : null, session?.goodsQuery ?? {ids: []}, {
    once: 'half-hourly',
    exact: true, // Otherwise the last session's goods would show under the new session's tab.
  })

  function refetch() {
    void campaigns.refetch()
    void goods.refetch()
  }
  const changes = sessions.map(({changesAt}) => changesAt)
  useRefetchAt(changes, {isError: campaigns.isError, refetch})
  // Another place may have another merchant with sales of their own, who becomes known a moment later.
  useOnMove(() => {
    setChosenId(undefined)
    refetch()
  })

  const select = (tab: number) => setChosenId(sessions[tab].id)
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
