import {useCallback, useEffectEvent} from 'react'
import {useScreenFocusEffect} from '@/kit/portal/use-is-screen-shown'

export {useIsScreenShown, useIsScreenShownDeferred, useScreenFocusEffect} from '@/kit/portal/use-is-screen-shown'

/** Runs when another screen covers this one, and when it closes. */
export function useScreenBlurEffect(effect: () => void) {
  const onBlur = useEffectEvent(effect)
  useScreenFocusEffect(useCallback(() => () => onBlur(), []))
}
