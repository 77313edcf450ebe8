import {useEffect, useEffectEvent, useState} from 'react'
import {postApiPromotionWebCampaignSimpleInfo} from '@/api/promotion'
import {useAnswer} from '@/hooks/use-answer'
import {useIsScreenShownDeferred} from '@/services/navigation'

/** The backend's clock may lag behind the phone's. So long after the deadline it is asked, until it has moved on. */
const ASK_AFTER_MS = [0, 2000, 6000, 20_000, 60_000]

/** How a campaign stands, and until when. */
export function useCampaign(id: number | string) {
  const answer = useAnswer(postApiPromotionWebCampaignSimpleInfo, {id}, {once: true})
  const campaign = answer.data
  const status = campaign?.promotionCampaignStatusDict
  const isStart = status === 'ACTIVE'
  const deadline = isStart ? campaign?.promotionCampaignEndTime : campaign?.promotionCampaignStartTime

  const [passed, setPassed] = useState<typeof deadline>()
  const isShown = useIsScreenShownDeferred()
  const isOverdue = isShown && !!deadline && deadline === passed
  const askAgain = useEffectEvent((delay: number) => {
    if (delay === 0 || !answer.isError) void answer.refetch() // each failure is a toast
  })
  useEffect(() => {
    const timers = isOverdue ? ASK_AFTER_MS.map((delay) => setTimeout(() => askAgain(delay), delay)) : []
    return () => timers.forEach(clearTimeout)
  }, [isOverdue])

  return {status, isStart, deadline, isPending: answer.isPending, onDeadline: () => setPassed(deadline)}
}
