import {createElement} from 'react'
import type {ComponentType} from 'react'
import type {PageName, RouteName} from '@/constants/routes'

/** All others stay blank: a test pays only for its own page, and doesn't break when one that it leads to changes. */
export const drawnPages = new Set<RouteName>()

jest.doMock('@/app/navigator/screen', () => {
  const real = jest.requireActual<typeof import('@/app/navigator/screen')>('@/app/navigator/screen')
  return {
    ...real,
    createScreen(name: PageName) {
      const Screen = real.createScreen(name)
      return () => (drawnPages.has(name) ? <Screen /> : null)
    },
  }
})

// Home comes with the start, and the design engine with it: here only for a test that draws it.
jest.doMock('@/pages/home', () => {
  const real = () => jest.requireActual<{default: ComponentType; prepare(): Promise<void>}>('@/pages/home')
  return {
    __esModule: true,
    default: () => createElement(real().default),
    prepare: async () => drawnPages.has('Home') && real().prepare(),
  }
})
