import {useEffect, useEffectEvent} from 'react'
import {useIsScreenShownDeferred} from '@/services/navigation'
import {backendNow} from '@/utils/clock'

/** The pauses between the requests after a moment has passed. The backend may tell of it a little late. */
const PAUSES_MS = [2000, 4000, 14_000, 40_000]

/**
 * Repeats a request at the moments at which its answer changes, as when a sale starts. Each answer names the next
 * moments. If the backend keeps naming a moment in the past, the request is repeated only about five times.
 */
export function useRefetchAt(moments: (number | null | undefined)[], answer: {isError: boolean; refetch(): unknown}) {
  const isWaiting = useIsScreenShownDeferred() && moments.some(Boolean)
  const getCurrent = useEffectEvent(() => ({answer, known: moments.filter((moment) => !!moment) as number[]}))
  useEffect(() => {
    if (!isWaiting) return undefined
    let upcoming: number[] = []
    let attempts = 0
    let nextAt = 0
    // A single long timer would be late by the time that the phone has slept.
    const timer = setInterval(() => {
      const now = backendNow()
      if (upcoming.some((moment) => moment <= now)) {
        attempts = 0
        nextAt = 0
      }
      const current = getCurrent()
      upcoming = current.known.filter((moment) => moment > now)
      if (upcoming.length === current.known.length || now < nextAt) return
      // Each failure shows a toast, so the two quick repeats are left out after a failure. The later ones are for a
      // phone that has just woken up, and gets its network back some seconds later.
      const isQuickRepeat = attempts === 1 || attempts === 2
      if (!isQuickRepeat || !current.answer.isError) void current.answer.refetch()
      nextAt = now + (PAUSES_MS[attempts] ?? Infinity)
      attempts++
    }, 1000)
    return () => clearInterval(timer)
  }, [isWaiting])
}
