import type {PropsWithChildren} from 'react'
import type {DravelPlugin} from '@/services/container'
import {takeSite} from './engine/store'

/** Hands the engine each design site that a screen switches to. */
export const designPlugin: DravelPlugin = {
  component: ({children}: PropsWithChildren) => children,
  subscribes: {
    refreshHost({scope, host, pages = [], hasInitial = false}) {
      // A switch that a later one has overtaken names no scope.
      if (scope) takeSite(scope, {host, pages, hasInitial})
      return {}
    },
  },
}
