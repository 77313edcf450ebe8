/*
 * Checks that a sheet without a title is announced by the texts of its actions, joined with commas
 * and without the cancel text.
 */
import {act, render} from '@testing-library/react-native'
import {AccessibilityInfo} from 'react-native'
import {Portal} from '@/kit/portal'
import {chooseAction} from '.'

test('a screen reader says the actions of a sheet without a title', () => {
  render(<Portal.Host>{null}</Portal.Host>)
  act(() => void chooseAction({actions: {edit: '编辑', remove: '删除'}, cancel: '取消'}))
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions)
  expect(announce.mock.lastCall?.[0]).toBe('编辑, 删除')
})
