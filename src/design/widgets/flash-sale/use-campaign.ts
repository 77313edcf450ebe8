/*
 * Follows one campaign's status and works out the time of its next change, at which the campaign
 * and its goods are read again.
 */
import {postApiPromotionWebCampaignSimpleInfo} from '@/api/promotion'
import {useRefetchAt} from '@/design/blocks/use-refetch-at'
import {useAnswer} from '@/hooks/use-answer'

/** Reads the goods together with the campaign, because their prices belong to its status. */
export function useCampaign(id: number | string, readGoods: () => unknown) {
  const answer = useAnswer(postApiPromotionWebCampaignSimpleInfo, {id}, {once: 'half-hourly'})
  const campaign = answer.data
  const status = campaign?.promotionCampaignStatusDict
  const isStart = status === 'ACTIVE'
  // An active campaign runs towards its end; with any other status, the start is the deadline.
  const deadline = isStart ? campaign?.promotionCampaignEndTime : campaign?.promotionCampaignStartTime
  function refetch() {
    void answer.refetch()
    void readGoods()
  }
  // After the end there is no further change to wait for, so the list of times is empty.
  useRefetchAt(status === 'ENDED' ? [] : [deadline], {isError: answer.isError, refetch})
  return {status, isStart, deadline, isPending: answer.isPending}
}
