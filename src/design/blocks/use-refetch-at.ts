import {useEffect, useEffectEvent} from 'react'
import {useIsScreenShownDeferred} from '@/services/navigation'

/** The backend's clock may lag behind the phone's. So long after the moment it is asked, until it has moved on. */
const ASK_AFTER_MS = [0, 2000, 6000, 20_000, 60_000]
/** A timer for more than 24 days runs out at once. */
const LONGEST_MS = 2 ** 31 - 1 - 60_000

/** Asks again at a moment at which the answer changes by itself, as when a sale starts. The new answer names the next one. */
export function useRefetchAt(moment: number | null | undefined, answer: {isError: boolean; refetch(): unknown}) {
  const isShown = useIsScreenShownDeferred()
  const ask = useEffectEvent((delay: number) => {
    if (delay === 0 || !answer.isError) void answer.refetch() // each failure is a toast
  })
  useEffect(() => {
    const wait = Math.max(0, Number(moment) - Date.now())
    if (!isShown || !moment || wait > LONGEST_MS) return
    const timers = ASK_AFTER_MS.map((delay) => setTimeout(() => ask(delay), wait + delay))
    return () => timers.forEach(clearTimeout)
  }, [isShown, moment])
}
