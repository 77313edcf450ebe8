import {NavigationContext} from '@react-navigation/native'
import {use, useEffect, useEffectEvent} from 'react'
import type {RefObject} from 'react'
import {AccessibilityInfo, Dimensions} from 'react-native'
import {keyboard} from '@/platform/keyboard'

const START_MS = 500

type Placed = {getBoundingClientRect?(): {top: number; bottom: number}}

function isScrolledAway(view: Placed | null) {
  const place = view?.getBoundingClientRect?.()
  return !!place && (place.bottom < 0 || place.top > Dimensions.get('window').height)
}

/**
 * Calls `step` at each interval while the view is in sight. It pauses for people who have turned off animations on
 * their phone. It also pauses while the view is out of sight, because the motion would slow down the scrolling of the
 * page, and while somebody has moved there with the Tab key, because Enter would open what has just gone.
 */
export function useClock(view: RefObject<object | null>, isOn: boolean, interval: number, step: () => void) {
  const navigation = use(NavigationContext)
  const onTime = useEffectEvent(async () => {
    if (navigation?.isFocused() === false || isScrolledAway(view.current) || keyboard.isOn(view.current)) return
    if (!(await AccessibilityInfo.isReduceMotionEnabled())) step()
  })
  useEffect(() => {
    if (!isOn) return
    let timer = setTimeout(function again() {
      void onTime()
      timer = setTimeout(again, interval)
    }, START_MS + interval)
    return () => clearTimeout(timer)
  }, [isOn, interval])
}
