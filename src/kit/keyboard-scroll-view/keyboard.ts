import {useEffect, useState} from 'react'
import {Keyboard} from 'react-native'
import type {ScrollViewInstance} from 'react-native'
import {isIOS} from '@/kit/platform'
import {getFocusedField} from '@/kit/text'

/** This leaves room for a hint or a counter below the field. */
const MARGIN = 36

/**
 * Tells where the keyboard's upper edge is in the window, and `Infinity` when the keyboard closes. iPhones tell it
 * before the keyboard moves, Android only afterwards.
 */
export function followKeyboard(move: (top: number) => void) {
  const moment = isIOS ? 'Will' : 'Did'
  const listeners = [
    // An iPhone whose keyboard fades instead of moving may tell 0 for one that closes.
    Keyboard.addListener(`keyboard${moment}Show`, ({endCoordinates}) => move(endCoordinates.screenY || Infinity)),
    Keyboard.addListener(`keyboard${moment}Hide`, () => move(Infinity)),
  ]
  return () => listeners.forEach((listener) => listener.remove())
}

/**
 * Undefined while the keyboard is closed. Each field opens it anew, with a new object. The page's `BottomBar` rises in
 * the same render, so layout effects find it at its new place.
 */
export function useKeyboard() {
  const [keyboard, setKeyboard] = useState<{top: number}>()
  useEffect(() => followKeyboard((top) => setKeyboard(top < Infinity ? {top} : undefined)), [])
  return keyboard
}

/** Scrolls just as far as needed to show the field in use, if it is in this view. */
export function showField(scroller: ScrollViewInstance | null) {
  const view = scroller?.getNativeScrollRef()
  const field = getFocusedField()
  if (!view || !field || !view.contains(field)) return
  const hidden = field.getBoundingClientRect().bottom + MARGIN - view.getBoundingClientRect().bottom
  if (hidden > 0) scroller!.scrollTo({y: view.scrollTop + hidden})
}
