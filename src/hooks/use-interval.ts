import {useEffect, useEffectEvent} from 'react'

/** Calls back every `delay` milliseconds, at most `times`. Null stops the calls. A new delay starts the count again. */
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
