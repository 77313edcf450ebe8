import {useCallback, useRef} from 'react'
import {useCommonData} from '@/services/common-data'
import {loginIntercept} from '@/services/login'
import {NavigationService, useScreenFocusEffect} from '@/services/navigation'

/** Leads guests to the login page, and those who come back from there without a login to the page before this one. */
export function useMembersOnly() {
  const {user} = useCommonData()
  const isGuest = !user.id
  const isReturn = useRef(false)
  useScreenFocusEffect(
    useCallback(() => {
      if (isGuest && isReturn.current) NavigationService.goBack()
      else if (isGuest) void loginIntercept({focusLogin: true})
      isReturn.current = true
    }, [isGuest]),
  )
}
