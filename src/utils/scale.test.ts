/*
 * Checks lengths on a screen mocked as 411 points wide.
 */
import {columnWidth, scaleSize} from './scale'

jest.mock('@/constants/settings', () => ({deviceWidth: 411}))

test('lengths from the design grow with the screen', () => {
  // 148 * 411 / 375 is about 162.2, rounded down.
  expect(scaleSize(148)).toBe(162)
  expect(columnWidth(2, 24)).toBe(193.5)
})
