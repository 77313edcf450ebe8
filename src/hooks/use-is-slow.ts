import {useEffect, useState} from 'react'

/** For spinners. Most requests end before `ms`, and a spinner would only flicker. */
export function useIsSlow(isUnderWay: boolean, ms = 300) {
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
