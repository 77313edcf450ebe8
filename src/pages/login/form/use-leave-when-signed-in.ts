import {useCallback, useState} from 'react'
import {useCommonData} from '@/services/common-data'
import {leaveLogin, useIsSignedIn} from '@/services/login'
import {useScreenFocusEffect} from '@/services/navigation'

/**
 * Leads people who are signed in already away from the login page. If they haven't accepted the agreements yet, the
 * returned props open the dialog that asks for it. Both wait until a running login has ended.
 */
export function useLeaveWhenSignedIn(isBusy: boolean) {
  const {user} = useCommonData()
  const isSignedIn = useIsSignedIn()
  const hasAgreed = isSignedIn && !!user.hasAgreeAgreement
  const [isHidden, setHidden] = useState(false)

  useScreenFocusEffect(
    useCallback(() => {
      if (isBusy) return
      setHidden(false) // The dialog opens again after the person has read an agreement.
      if (hasAgreed) void leaveLogin()
    }, [isBusy, hasAgreed]),
  )
  return {visible: !isBusy && isSignedIn && !hasAgreed && !isHidden, onHide: () => setHidden(true)}
}
