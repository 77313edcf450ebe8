import {useCallback} from 'react'
import {useCommonData} from '@/services/common-data'
import {slots} from '@/services/common-data/slots'
import {requireLogin} from '@/services/login'
import {useScreenFocusEffect} from '@/services/navigation'

/** For pages for members. Answers whether the page may show, and leads guests to the login page. */
export function useMayShow() {
  const {user} = useCommonData()
  const isSignedIn = !!user.id
  useScreenFocusEffect(
    useCallback(() => {
      if (!isSignedIn) void requireLogin()
    }, [isSignedIn]),
  )
  // If nobody could tell at the start who is signed in, the page shows, and `requireLogin` asks again.
  return isSignedIn || user === slots.user.initialData
}
