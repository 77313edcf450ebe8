import {useEffect, useState} from 'react'
import {getMarketingActivities} from '@/api/basic/marketing'
import type {PageSite} from '@/api/basic/marketing'
import {useAnswer} from '@/hooks/use-answer'
import {useStillShown} from '@/hooks/use-still-shown'
import {getCommonData, useCommonData} from '@/services/common-data'
import {itemParamsOf} from '@/services/links/item-link'
import {NavigationService} from '@/services/navigation'

interface Options {
  site: PageSite
  /** Without this, the platform's pop-ups are shown. For another merchant or user the queue begins again. */
  merchantId?: number | string
  isReady: boolean
  askAfterMs?: number
  gapMs: number
}

export type PopUpQueue = ReturnType<typeof usePopUps>

const OPEN_AFTER_MS = 500

function navigateToPage(url: string) {
  const item = itemParamsOf(url, getCommonData().merchantInfo.merchantId)
  if (item) NavigationService.navigate('ItemDetail', item)
  else NavigationService.openLink(url, {path: url})
}

const beginning = (round: string) => ({round, isAsked: false, index: 0, isStopped: false})

/** The queue of a page's pop-ups. Guests get none. `PopUps` draws the queue. */
export function usePopUps({site, merchantId = '', isReady, askAfterMs = 0, gapMs}: Options) {
  const userId = useCommonData().user.id
  const round = `${userId}/${merchantId}`
  const [queue, setQueue] = useState(beginning(round))
  if (queue.round !== round) setQueue(beginning(round))
  const change = (changes: Partial<typeof queue>) =>
    setQueue((now) => (now.round === round ? {...now, ...changes} : now))

  const mustAsk = isReady && !!userId && !queue.isAsked
  useEffect(() => {
    if (!mustAsk) return undefined
    const timer = setTimeout(() => setQueue((now) => ({...now, isAsked: true})), askAfterMs)
    return () => clearTimeout(timer)
  }, [mustAsk, round, askAfterMs])

  const endpoint = queue.isAsked ? getMarketingActivities : null
  const {data, isLoading} = useAnswer(endpoint, {site, merchantId}, {once: true})
  // A pop-up without pictures would have no close button, and block the ones after it.
  const activities = (!isLoading && data?.filter(({photoInfoPOS}) => photoInfoPOS?.length)) || []
  const isStillShown = useStillShown()

  return {
    /** `undefined` between two pop-ups, and once the user has followed a picture or left the page. */
    activity: queue.isStopped ? undefined : activities.at(queue.index),
    /** No pop-up is left, or none has come yet, so other layers of the page needn't wait. */
    isEmpty: queue.index >= activities.length,
    async close() {
      change({isStopped: true})
      const index = queue.index + 1
      if (index >= activities.length || (await isStillShown(gapMs))) change({index, isStopped: false})
    },
    async follow(url?: string | null) {
      change({isStopped: true})
      if (url && (await isStillShown(OPEN_AFTER_MS))) navigateToPage(url.trim())
    },
  }
}
