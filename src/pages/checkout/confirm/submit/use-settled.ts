import {useCallback, useState} from 'react'
import {DOUBLE_TAP_MS} from '@/hooks/use-send-once'
import {useScreenFocusEffect} from '@/services/navigation'

/**
 * False right after the page has opened or come back. The button that leads here often stands where this page's own one does:
 * the second tap of a double one must not order.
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
