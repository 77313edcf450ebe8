import {useEffect} from 'react'
import type {PropsWithChildren} from 'react'
import {useCommonData} from '@/services/common-data'
import type {DravelPlugin} from '@/services/container'
import {useLocale} from '@/services/intl'
import {takeReader, takeSite} from './engine/store'

/** Tells the engine who reads its pages, and hands it each design site that a screen switches to. */
export const designPlugin: DravelPlugin = {
  component({children}: PropsWithChildren) {
    const {user, isStarting} = useCommonData()
    const reader = `${useLocale()} ${user.id ?? ''}`
    useEffect(() => {
      if (isStarting === false) takeReader(reader)
    }, [isStarting, reader])
    return children
  },
  subscribes: {
    refreshHost({scope, host, pages = [], hasInitial = false}) {
      takeSite(scope, {host, pages, hasInitial})
      return {}
    },
  },
}
