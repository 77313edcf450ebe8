import {useEffect, useState} from 'react'

/**
 * Only after this time a wait shows: old content turns pale, and spinners appear. Most answers come sooner, and the
 * screen would flicker with each of them. Only the pressed button shows at once that it waits.
 */
export const SLOW_MS = 400

export function useIsSlow(isUnderWay: boolean, ms = SLOW_MS) {
  const [isSlow, setSlow] = useState(false)
  useEffect(() => {
    if (!isUnderWay) return
    const timer = setTimeout(setSlow, ms, true)
    return () => {
      clearTimeout(timer)
      setSlow(false)
    }
  }, [isUnderWay, ms])
  return isUnderWay && isSlow
}
