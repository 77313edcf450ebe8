import {useEffect} from 'react'
import {refresh, useCommonData} from '@/services/common-data'

/** Who is signed in, read anew. Whoever isn't gets the login page, and comes back. */
export function useAccount() {
  const {user} = useCommonData()
  useEffect(() => void refresh('user'), [])
  return user
}
