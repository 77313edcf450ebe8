import {useEffect} from 'react'
import {useCommonData} from '@/services/common-data'
import {useLocale} from '@/services/intl'
import {takeReader} from './engine/store'

/** Tells the design engine which user reads its pages, and in which language: another reader may get other pages. */
export function DesignReader() {
  const {user, isStarting} = useCommonData()
  const reader = `${useLocale()} ${user.id ?? ''}`
  useEffect(() => {
    if (isStarting === false) takeReader(reader)
  }, [isStarting, reader])
  return null
}
