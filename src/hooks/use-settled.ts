import {useCallback, useState} from 'react'
import {useScreenFocusEffect} from '@/services/navigation'
import {DOUBLE_TAP_MS} from './use-send-once'

/**
 * False right after the page has opened or come back. What leads here often stands where this page's own button does: the
 * second tap of a double one must not order or sign in.
 */
export function useSettled() {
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
