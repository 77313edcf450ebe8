import {postApiPromotionWebCampaignSimpleInfo} from '@/api/promotion'
import {useRefetchAt} from '@/design/blocks/use-refetch-at'
import {useAnswer} from '@/hooks/use-answer'

export function useCampaign(id: number | string) {
  const answer = useAnswer(postApiPromotionWebCampaignSimpleInfo, {id}, {once: true})
  const campaign = answer.data
  const status = campaign?.promotionCampaignStatusDict
  const isStart = status === 'ACTIVE'
  const deadline = isStart ? campaign?.promotionCampaignEndTime : campaign?.promotionCampaignStartTime
  useRefetchAt(status === 'ENDED' ? [] : [deadline], answer)
  return {status, isStart, deadline, isPending: answer.isPending}
}
