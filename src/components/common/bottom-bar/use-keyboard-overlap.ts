import {useEffect, useRef, useState} from 'react'
import {Keyboard} from 'react-native'
import type {View} from 'react-native'
import {isIOS} from '@/kit/platform'

/**
 * How many points of a view's lower end the keyboard covers. The view is measured in the window, so a safe area or a
 * tab bar below it isn't counted twice. `KeyboardAvoidingView` would count them, because it only knows the view's place
 * in its parent.
 */
export function useKeyboardOverlap() {
  const frame = useRef<View>(null)
  const [overlap, setOverlap] = useState(0)
  useEffect(() => {
    // Android has no events before the keyboard moves.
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
