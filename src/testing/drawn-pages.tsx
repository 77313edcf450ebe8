import {createElement} from 'react'
import type {ComponentType} from 'react'
import type {PageName, RouteName} from '@/constants/routes'

/**
 * The pages that the test draws. All others stay blank, so that a test is fast and doesn't break when another page
 * changes.
 */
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

// Home belongs to the app's start and brings the whole design engine. It is loaded only by tests that draw it.
jest.doMock('@/pages/home', () => {
  const real = () => jest.requireActual<{default: ComponentType; prepare(): Promise<void>}>('@/pages/home')
  return {
    __esModule: true,
    default: () => createElement(real().default),
    prepare: async () => drawnPages.has('Home') && real().prepare(),
  }
})
