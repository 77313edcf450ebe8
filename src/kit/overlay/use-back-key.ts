import {NavigationContext} from '@react-navigation/native'
import {use, useEffect, useEffectEvent} from 'react'
import {useIsScreenShown} from '@/kit/portal/use-is-screen-shown'
import {backKey} from '@/platform/back-key'

/** Takes the phone's back key from the navigator, but not while another page covers the one that this belongs to. */
export function useBackKey(onBack: () => void, isWanted = true) {
  const goBack = useEffectEvent(onBack)
  const page = use(NavigationContext) // `useNavigation` throws outside a navigator
  const isTaken = useIsScreenShown() && isWanted
  useEffect(() => (isTaken ? backKey.take(() => goBack(), page) : undefined), [isTaken, page])
}
