import {useEffect, useRef, useState} from 'react'
import type {ViewInstance} from 'react-native'
import {followKeyboard} from '@/kit/keyboard-scroll-view/keyboard'

/**
 * How many points of a view's lower end the keyboard covers. The view is measured in the window, so a safe area or a
 * tab bar below it isn't counted twice. `KeyboardAvoidingView` would count them, because it only knows the view's place
 * in its parent.
 */
export function useKeyboardOverlap() {
  const frame = useRef<ViewInstance>(null)
  const [overlap, setOverlap] = useState(0)
  useEffect(
    () =>
      followKeyboard((top) =>
        frame.current?.measureInWindow((_x, y, _width, height) => setOverlap(Math.max(0, y + height - top))),
      ),
    [],
  )
  return [frame, overlap] as const
}
