import {useCallback, useEffect, useEffectEvent, useMemo, useState} from 'react'

interface Options {
  /** The unit of `time`. */
  unit?: 'ms' | 's'
  /** The milliseconds between two updates. */
  interval?: number
  /** The first countdown waits for `run`. When `time` changes, the next one starts by itself. */
  manual?: boolean
  onEnd?: (() => void) | undefined
  /** The least number of digits in each field of `leftTimeFormat`. */
  leftPadLength?: number
}

/** `target` is the time left at this moment. The clock counts it down, so it is right after a phone has slept. */
const begin = (target: number | null, isRunning: boolean) => ({
  target,
  endsAt: Date.now() + (target ?? 0),
  leftTime: Math.max(0, target ?? 0),
  isRunning: isRunning && target !== null,
})

/** Counts down from `time`. Null means that there is nothing to count yet. */
export function useCountDown(
  time: number | null | undefined,
  {unit = 'ms', interval = 1000, manual = false, onEnd, leftPadLength = 2}: Options = {},
) {
  const target = time == null ? null : time * (unit === 's' ? 1000 : 1)
  const [count, setCount] = useState(() => begin(target, !manual))
  // A caller that calculates the time at each draw gives 0 after the end. That must not call `onEnd` a second time.
  const hasEnded = count.target !== null && !count.leftTime && !count.isRunning
  if (!Object.is(target, count.target)) setCount(begin(target, !hasEnded || target !== 0))

  const finish = useEffectEvent(() => onEnd?.())
  const {endsAt, isRunning} = count
  useEffect(() => {
    if (!isRunning) return
    const timer = setInterval(() => {
      const leftTime = Math.max(0, endsAt - Date.now())
      setCount((now) => ({...now, leftTime, isRunning: leftTime > 0}))
      if (leftTime) return
      clearInterval(timer)
      finish()
    }, interval)
    return () => clearInterval(timer)
  }, [isRunning, endsAt, interval])

  const run = useCallback(() => setCount((now) => ({...now, isRunning: now.target !== null})), [])
  const pause = useCallback(() => setCount((now) => ({...now, isRunning: false})), [])

  const {leftTime} = count
  const leftTimeFormat = useMemo(() => {
    // Ticks come a little late. With seconds rounded down, the display would skip some of them.
    const seconds = Math.ceil(leftTime / 1000)
    const write = (value: number) => String(value).padStart(leftPadLength, '0')
    return {h: write(Math.floor(seconds / 3600)), m: write(Math.floor(seconds / 60) % 60), s: write(seconds % 60)}
  }, [leftTime, leftPadLength])

  return {leftTime, leftTimeFormat, run, pause}
}
