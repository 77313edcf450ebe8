import {useEffect} from 'react'
import {refresh, useCommonData} from '@/services/common-data'

/** Loads the user again when the page opens. The request sends guests to the login page, from which they return. */
export function useAccount() {
  const {user} = useCommonData()
  useEffect(() => void refresh('user'), [])
  return user
}
