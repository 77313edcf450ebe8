import {useMemo} from 'react'
import {useStore} from 'zustand'
import {designStore, findPage} from './store'

/**
 * The design sites, and the pages that have been loaded from them. Components that call this redraw with every change
 * of them.
 */
export function useDesign() {
  const state = useStore(designStore)
  return useMemo(
    () => ({
      scopeData: state.scopeData,
      /** This doesn't load the page: `DesignPage` does. */
      getPageData: (scope: string, path: string, search?: string) => findPage(state, scope, path, search)?.data,
    }),
    [state],
  )
}
