import {NavigationContext} from '@react-navigation/native'
import {use, useEffect, useEffectEvent} from 'react'
import {AccessibilityInfo} from 'react-native'

const START_MS = 500 // on top of the first interval

/** Calls `step` again and again while its page is looked at, but not for who has asked the phone for less motion. */
export function useClock(isOn: boolean, interval: number, step: () => void) {
  const navigation = use(NavigationContext)
  const onTime = useEffectEvent(async () => {
    if (navigation?.isFocused() !== false && !(await AccessibilityInfo.isReduceMotionEnabled())) step()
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
