import {useCallback} from 'react'
import {useCommonData} from '@/services/common-data'
import {requireLogin} from '@/services/login'
import {useScreenFocusEffect} from '@/services/navigation'

/** Guests who come back without a login go on to the page before this one. */
export function useMembersOnly() {
  const isGuest = !useCommonData().user.id
  useScreenFocusEffect(
    useCallback(() => {
      if (isGuest) void requireLogin()
    }, [isGuest]),
  )
}
