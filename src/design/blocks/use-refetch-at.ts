import {useEffect, useEffectEvent} from 'react'
import {useIsScreenShownDeferred} from '@/services/navigation'

/** The pauses between the requests after a moment has passed. The backend's clock may lag behind the phone's. */
const PAUSES_MS = [2000, 4000, 14_000, 40_000]

/**
 * Asks again at the moments at which the answer changes by itself, as when a sale starts. Each answer names the next
 * moments. A moment that stays in the past, whatever the backend answers, is asked about five times.
 */
export function useRefetchAt(moments: (number | null | undefined)[], answer: {isError: boolean; refetch(): unknown}) {
  const isWaiting = useIsScreenShownDeferred() && moments.some(Boolean)
  const getCurrent = useEffectEvent(() => ({answer, known: moments.filter((moment) => !!moment) as number[]}))
  useEffect(() => {
    if (!isWaiting) return undefined
    let coming: number[] = []
    let askedTimes = 0
    let nextAt = 0
    // A single long timer would be late by the time that the phone has slept.
    const timer = setInterval(() => {
      const now = Date.now()
      if (coming.some((moment) => moment <= now)) {
        askedTimes = 0
        nextAt = 0
      }
      const current = getCurrent()
      coming = current.known.filter((moment) => moment > now)
      if (coming.length === current.known.length || now < nextAt) return
      // Each failure shows a toast, so the two quick repeats are left out after a failure. The later ones are for a
      // phone that has just woken up, and gets its network back some seconds later.
      const isQuickRepeat = askedTimes === 1 || askedTimes === 2
      if (!isQuickRepeat || !current.answer.isError) void current.answer.refetch()
      nextAt = now + (PAUSES_MS[askedTimes] ?? Infinity)
      askedTimes++
    }, 1000)
    return () => clearInterval(timer)
  }, [isWaiting])
}
