import {useCallback} from 'react'
import {useCommonData} from '@/services/common-data'
import {requireLogin} from '@/services/login'
import {useScreenFocusEffect} from '@/services/navigation'

/** Opens the login page for guests. If they come back without a login, this page closes too. */
export function useRequireLogin() {
  const isGuest = !useCommonData().user.id
  useScreenFocusEffect(
    useCallback(() => {
      if (isGuest) void requireLogin()
    }, [isGuest]),
  )
}
