/*
 * Opens pages and checks that their headers grow with the status bar. A store replaces the insets
 * of the safe area library, so `showStatusBar` can change them while a page is open, and
 * `countBelow` finds the views padded by a given inset.
 */
import {screen} from '@testing-library/react-native'
import {StyleSheet} from 'react-native'
import type {RouteName} from '@/constants/routes'
import {change, openPage} from '@/testing/open-page'

// The store is created inside the factory, because jest lifts this call above the imports.
// Exported as `insets`, it can be reached through `requireMock`.
jest.mock('react-native-safe-area-context', () => {
  const {createStore, useStore} = jest.requireActual('zustand')
  const insets = createStore(() => ({top: 0, bottom: 0, left: 0, right: 0}))
  const library = jest.requireActual('react-native-safe-area-context/jest/mock').default
  return {...library, insets, useSafeAreaInsets: () => useStore(insets)}
})
const showStatusBar = (top: number) =>
  change(() => jest.requireMock('react-native-safe-area-context').insets.setState({top}))

/**
 * Only host views have the string 'View' as their type, so the components that wrap them aren't
 * counted too.
 */
const countBelow = (top: number) =>
  screen.UNSAFE_root.findAll(
    ({type, props}) => String(type) === 'View' && StyleSheet.flatten(props.style)?.paddingTop === top,
  ).length

// The first count must be above 0, or a page without a padded header would pass. Afterwards none
// may remain at 23 and just as many must stand at 47.
test.each<[RouteName, object]>([
  ['Home', {}],
  ['Market', {}],
  ['TabCart', {}],
  ['UserCenter', {}],
  ['ItemDetail', {shopId: 301, shopItemId: 10701}],
])('the header of %s follows a status bar that grows', async (name, params) => {
  await openPage(name as 'Home', params)
  await showStatusBar(23)
  const headers = countBelow(23)
  expect(headers).toBeGreaterThan(0)
  await showStatusBar(47)
  expect([countBelow(23), countBelow(47)]).toEqual([0, headers])
})
