import {useEffect, useState} from 'react'

/** How long a button must wait after it has come under the finger, so that a double tap doesn't press it. */
export const DOUBLE_TAP_MS = 500

/** How long a dialog, or a row of a list, must wait. Many people press these at once, so they wait less. */
export const GLANCE_MS = 350

/**
 * False until something has been shown for some time, by default that of a double tap. The button of a new page or
 * dialog is often in the same place as the one that opened it, and the second tap must not order, sign in or confirm.
 * The time begins anew if `shown` is a text that changes.
 */
export function useSettled(shown: boolean | string, afterMs = DOUBLE_TAP_MS) {
  const [settled, setSettled] = useState<typeof shown>(false)
  if (settled && settled !== shown) setSettled(false)
  useEffect(() => {
    if (!shown) return
    const timer = setTimeout(() => setSettled(shown), afterMs)
    return () => clearTimeout(timer)
  }, [shown])
  return !!settled
}
