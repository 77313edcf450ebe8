import {useEffect, useEffectEvent} from 'react'
import {useIsScreenShownDeferred} from '@/services/navigation'

/** The backend's clock may lag behind the phone's. So long after each request comes the next, until it has moved on. */
const ASK_AGAIN_MS = [2000, 4000, 14_000, 40_000]

/**
 * Asks again at the moments at which the answer changes by itself, as when a sale starts. The new answer names the next ones.
 * A moment that stays in the past, whatever the backend answers, is asked about five times.
 */
export function useRefetchAt(moments: (number | null | undefined)[], answer: {isError: boolean; refetch(): unknown}) {
  const isWaiting = useIsScreenShownDeferred() && moments.some(Boolean)
  const tick = useEffectEvent((wait: {coming: number[]; asked: number; next: number}) => {
    const now = Date.now()
    if (wait.coming.some((moment) => moment <= now)) Object.assign(wait, {asked: 0, next: 0})
    const known = moments.filter((moment) => !!moment) as number[]
    wait.coming = known.filter((moment) => moment > now)
    if (now < wait.next || wait.coming.length === known.length) return
    wait.next = now + (ASK_AGAIN_MS[wait.asked] ?? Infinity)
    // Each failure is a toast. But a phone that has just woken up may be without a network for some seconds.
    const isTooSoon = answer.isError && (wait.asked === 1 || wait.asked === 2)
    wait.asked++
    if (!isTooSoon) void answer.refetch()
  })
  useEffect(() => {
    if (!isWaiting) return undefined
    const wait = {coming: [], asked: 0, next: 0}
    // A single long timer would be late by as long as the phone has slept.
    const timer = setInterval(() => tick(wait), 1000)
    return () => clearInterval(timer)
  }, [isWaiting])
}
