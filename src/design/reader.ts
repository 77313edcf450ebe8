import {useEffect} from 'react'
import {useCommonData} from '@/services/common-data'
import {useLocale} from '@/services/intl'
import {takeReader} from './engine/store'

/** Tells the design engine the user and the language, because both may change which pages are shown. */
export function DesignReader() {
  const {user, isStarting} = useCommonData()
  const reader = `${useLocale()} ${user.id ?? ''}`
  useEffect(() => {
    if (isStarting === false) takeReader(reader)
  }, [isStarting, reader])
  return null
}
