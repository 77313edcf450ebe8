import {useEffect, useRef, useState} from 'react'
import {Keyboard} from 'react-native'
import type {View} from 'react-native'
import {isIOS} from '@/kit/platform'

/**
 * How far the keyboard reaches over the lower edge of a view. That edge is measured in the window, so whatever lies
 * below it, a safe area or a tab bar, is not counted twice; `KeyboardAvoidingView` knows only its place in its parent.
 */
export function useKeyboardOverlap() {
  const frame = useRef<View>(null)
  const [overlap, setOverlap] = useState(0)
  useEffect(() => {
    // Android tells only afterwards.
    const listeners = [
      Keyboard.addListener(isIOS ? 'keyboardWillShow' : 'keyboardDidShow', ({endCoordinates: {screenY}}) =>
        frame.current?.measureInWindow((_x, y, _width, height) => setOverlap(Math.max(0, y + height - screenY))),
      ),
      Keyboard.addListener(isIOS ? 'keyboardWillHide' : 'keyboardDidHide', () => setOverlap(0)),
    ]
    return () => listeners.forEach((listener) => listener.remove())
  }, [])
  return [frame, overlap] as const
}
