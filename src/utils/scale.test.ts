import {columnWidth, scaleSize} from './scale'

jest.mock('@/constants/settings', () => ({deviceWidth: 411}))

test('designs are drawn for a screen 375 wide', () => {
  expect(scaleSize(148)).toBe(162)
  expect(columnWidth(2, 24)).toBe(193.5)
})
