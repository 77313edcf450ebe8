import {useEffect, useEffectEvent} from 'react'

/** Calls again and again, at most `times`. Without a delay (null) it rests. A new delay starts counting anew. */
export function useInterval(callback: () => void, delay: number | null, times: number | null = null) {
  const onTick = useEffectEvent(callback)
  useEffect(() => {
    if (delay === null) return
    let count = 0
    const timer = setInterval(() => {
      count++
      if (times === null || count <= times) onTick()
      else clearInterval(timer)
    }, delay)
    return () => clearInterval(timer)
  }, [delay, times])
}
