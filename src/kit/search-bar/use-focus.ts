import {useEffect, useRef, useState} from 'react'
import type {TextInputProps} from '@/kit/text'

// A press on one of the bar's buttons can take the focus from the field. The buttons stay this much longer, so that the
// press still counts.
const LEAVE_MS = 100

/** If the focus is back at once, the field has never lost it. */
export function useFocus({onFocus, onBlur}: Pick<TextInputProps, 'onFocus' | 'onBlur'>) {
  const [isFocused, setFocused] = useState(false)
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(leaving.current), [])
  const handlers: Pick<TextInputProps, 'onFocus' | 'onBlur'> = {
    onFocus(event) {
      const isBack = leaving.current !== undefined
      clearTimeout(leaving.current)
      leaving.current = undefined
      setFocused(true)
      if (!isBack) onFocus?.(event)
    },
    onBlur(event) {
      leaving.current = setTimeout(() => {
        leaving.current = undefined
        setFocused(false)
        onBlur?.(event)
      }, LEAVE_MS)
    },
  }
  return {isFocused, setFocused, handlers}
}
