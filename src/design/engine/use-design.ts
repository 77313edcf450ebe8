import {useMemo} from 'react'
import {useStore} from 'zustand'
import {designStore, findPage} from './store'

/** The design sites, and the pages that have been loaded from them. Its reader redraws when any of that changes. */
export function useDesign() {
  const state = useStore(designStore)
  return useMemo(
    () => ({
      scopeData: state.scopeData,
      /** It loads nothing: a `DesignPage` does. */
      getPageData: (scope: string, path: string, search?: string) => findPage(state, scope, path, search)?.data,
    }),
    [state],
  )
}
