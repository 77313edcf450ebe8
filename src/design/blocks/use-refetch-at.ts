import {useEffect, useEffectEvent} from 'react'
import {useIsScreenShownDeferred} from '@/services/navigation'

/** The backend's clock may lag behind the phone's. So long after each request comes the next, until it has moved on. */
const ASK_AGAIN_MS = [2000, 4000, 14_000, 40_000]

/** Asks again at a moment at which the answer changes by itself, as when a sale starts. The new answer names the next one. */
export function useRefetchAt(moment: number | null | undefined, answer: {isError: boolean; refetch(): unknown}) {
  const isShown = useIsScreenShownDeferred()
  const ask = useEffectEvent((asked: number) => {
    // Each failure is a toast. But a phone that has just woken up may be without a network for some seconds.
    const isTooSoon = answer.isError && (asked === 1 || asked === 2)
    if (!isTooSoon) void answer.refetch()
  })
  useEffect(() => {
    if (!isShown || !moment) return undefined
    let due = moment
    let asked = 0
    // A single long timer would be late by as long as the phone has slept.
    const timer = setInterval(() => {
      if (Date.now() < due) return
      ask(asked)
      due = Date.now() + (ASK_AGAIN_MS[asked++] ?? Infinity)
    }, 1000)
    return () => clearInterval(timer)
  }, [isShown, moment])
}
