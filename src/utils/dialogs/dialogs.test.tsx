/*
 * Opens dialogs in a portal host and checks which callbacks run and that the dialog is gone
 * afterwards. Each test gets a new host on fake timers, so that work which closing puts off can be
 * finished at once.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {BackHandler} from 'react-native'
import {Portal} from '@/kit/portal'
import {errorModal, showConfirmDialog} from '.'

beforeEach(() => {
  jest.useFakeTimers()
  render(<Portal.Host />)
})
afterEach(() => jest.useRealTimers())

const press = (button: string) => {
  fireEvent.press(screen.getByText(button))
  act(() => jest.runAllTimers())
}

test.each([
  ['删除', 1, 0],
  ['再想想', 0, 1],
])('the button %s closes the dialog and runs its own action only', (button, deleted, kept) => {
  const onOk = jest.fn()
  const onCancel = jest.fn()
  act(() => showConfirmDialog('删除地址', '删除后不可恢复', onOk, {okText: '删除', cancelText: '再想想', onCancel}))
  press(button)
  expect(screen.queryByText('删除地址')).toBeNull()
  expect([onOk, onCancel].map(({mock}) => mock.calls.length)).toEqual([deleted, kept])
})

// Without a `cancelText` of its own the cancel button counts as the escape, so the back key runs
// `onCancel`. With both a text and an action it doesn't, and the dialog just closes.
test.each([
  {cancelText: undefined, cancelled: 1, why: 'cancels the question'},
  {cancelText: '不保存', cancelled: 0, why: 'chooses neither of two actions'},
])('the back key closes the dialog and $why', ({cancelText, cancelled}) => {
  // The spy must be in place before the dialog opens, or the listener that the dialog adds would
  // go unrecorded.
  const listen = jest.spyOn(BackHandler, 'addEventListener')
  const onCancel = jest.fn()
  act(() => showConfirmDialog('存为草稿？', null, undefined, {cancelText, onCancel}))
  // Calls the handler that was registered last, its second argument, as the back key would. `void`
  // keeps the handler's result from reaching `act`.
  act(() => void listen.mock.lastCall![1]({} as never))
  act(() => jest.runAllTimers())
  expect(onCancel).toHaveBeenCalledTimes(cancelled)
  expect(screen.queryByText('存为草稿？')).toBeNull()
})

test('a notice has one button', () => {
  act(() => errorModal('提示', '图片应小于5M'))
  expect(screen.queryByText('取消')).toBeNull()
  press('确定')
  expect(screen.queryByText('图片应小于5M')).toBeNull()
})
