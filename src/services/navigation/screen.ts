import {useCallback, useEffectEvent} from 'react'
import {useFocusEffect} from '@react-navigation/native'

export {useIsScreenShown, useIsScreenShownDeferred} from '@/kit/portal/use-is-screen-shown'

/** Runs when the screen is shown and on each return to it, and again when the function changes: keep it in `useCallback`. */
export const useScreenFocusEffect: (effect: () => void | (() => void)) => void = useFocusEffect

/** Runs when another screen covers this one, and when it closes. */
export function useScreenBlurEffect(effect: () => void) {
  const onBlur = useEffectEvent(effect)
  useFocusEffect(useCallback(() => () => onBlur(), []))
}
