import {useCallback, useState} from 'react'
import {useCommonData} from '@/services/common-data'
import {leaveLogin, useIsSignedIn} from '@/services/login'
import {useScreenFocusEffect} from '@/services/navigation'

/**
 * Whoever is signed in has nothing to do on the login page, and is led back, once the agreements are agreed to: the
 * answer is for the dialog that asks for it. Both wait for a login that is under way, which may settle all by itself.
 */
export function useWayOut(isBusy: boolean) {
  const {user} = useCommonData()
  const isSignedIn = useIsSignedIn()
  const hasAgreed = isSignedIn && !!user.hasAgreeAgreement
  const [isHidden, setHidden] = useState(false)

  useScreenFocusEffect(
    useCallback(() => {
      if (isBusy) return
      setHidden(false) // who has left the dialog to read an agreement finds it again
      if (hasAgreed) void leaveLogin()
    }, [isBusy, hasAgreed]),
  )
  return {visible: !isBusy && isSignedIn && !hasAgreed && !isHidden, onHide: () => setHidden(true)}
}
