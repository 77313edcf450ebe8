import {useCallback, useState} from 'react'
import {useScreenFocusEffect} from '@/services/navigation'
import {DOUBLE_TAP_MS} from './use-send-once'

/**
 * False for a moment after the page has opened or come back. The button that leads to a page often stands where that
 * page has its own button. The second press of a double tap must not order or sign in there.
 */
export function usePageSettled() {
  const [hasSettled, setSettled] = useState(false)
  useScreenFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => setSettled(true), DOUBLE_TAP_MS)
      return () => {
        clearTimeout(timer)
        setSettled(false)
      }
    }, []),
  )
  return hasSettled
}
