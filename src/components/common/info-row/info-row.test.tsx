/*
 * Checks which text stands for an empty value, what people are told after copying, and how the
 * switch is named. The clipboard is mocked, so each case decides whether copying succeeds.
 */
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {setStringAsync} from 'expo-clipboard'
import {Toast} from '@/kit/toast'
import {InfoRow} from '.'

jest.mock('expo-clipboard', () => ({setStringAsync: jest.fn()}))

// Zero counts as a value. An empty string and null give way to the placeholder.
test.each([
  [0, '0'],
  ['', '请选择'],
  [null, '请选择'],
])('the value %j is shown as %s', (value, text) => {
  render(<InfoRow label="积分" value={value} placeholder="请选择" />)
  expect(screen.getByText(text)).toBeOnTheScreen()
})

test.each([
  {answer: async () => true, toast: 'success', other: 'fail', text: '内容已复制'},
  {answer: () => Promise.reject(new Error('No clipboard')), toast: 'fail', other: 'success', text: '复制失败'},
] as const)('after copying, the message is $text', async ({answer, toast, other, text}) => {
  // Spying again on the same method returns the spy that is already there, so the calls of the
  // case before must be cleared.
  const said = {success: jest.spyOn(Toast, 'success').mockClear(), fail: jest.spyOn(Toast, 'fail').mockClear()}
  jest.mocked(setStringAsync).mockImplementation(answer)
  render(<InfoRow label="订单编号" value={20260614} copy />)
  fireEvent.press(screen.getByRole('button', {name: '复制 订单编号'}))
  await waitFor(() => expect(said[toast].mock.lastCall?.[0]).toBe(text))
  // The value is the number 20260614, which the row turns into a string before it is copied.
  expect(setStringAsync).toHaveBeenLastCalledWith('20260614')
  expect(said[other]).not.toHaveBeenCalled()
})

test('screen readers call the switch by the row’s label', () => {
  const onChange = jest.fn()
  render(<InfoRow label="健康豆" toggle={{value: true, onChange}} />)
  fireEvent.press(screen.getByRole('switch', {name: '健康豆', checked: true}))
  expect(onChange).toHaveBeenCalledWith(false)
})
