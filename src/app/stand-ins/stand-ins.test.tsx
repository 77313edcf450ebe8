/*
 * Exercises `ask` through a portal host, with the real sheet loaded behind a switch that can make
 * its import fail. The first test follows a failed load to a later success; the second holds two
 * questions open at once and checks their order and replies.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {Portal} from '@/kit/portal'
import {ask} from '.'

/**
 * Jest lets a mock factory use an outer variable only if its name begins with `mock`. While this
 * is true, importing the sheet throws.
 */
let mockIsOffline = false
jest.mock('./sheet', () => {
  if (mockIsOffline) throw new Error('offline')
  return jest.requireActual('./sheet')
})

const choices = [{value: 'yes', label: '允许'}]

beforeEach(() => {
  jest.useFakeTimers()
  render(<Portal.Host />, {
    wrapper: ({children}) => (
      <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>{children}</SafeAreaInsetsContext>
    ),
  })
})

test('if the question can’t be loaded, people read so, unless they have gone on, and the next press asks again', async () => {
  mockIsOffline = true
  const isStillWanted = async () => false
  // The caller gets the rejection either way; `isStillWanted` only decides whether the message
  // appears.
  await act(() => expect(ask({title: '打开网页', choices, isStillWanted})).rejects.toThrow('offline'))
  expect(screen.queryByText('加载失败')).toBeNull()
  await act(() => expect(ask({title: '打开网页', choices})).rejects.toThrow('offline'))
  expect(screen.getByText('加载失败')).toBeOnTheScreen()
  mockIsOffline = false
  // The sheet can be loaded now, but the question is no longer wanted, so the reply is null
  // without a press.
  expect(await ask({title: '打开网页', choices, isStillWanted})).toBeNull()
  void ask({title: '打开网页', choices})
  fireEvent.press(await screen.findByText('允许'))
})

test('questions are asked one after the other, and closing one is an answer', async () => {
  const replies = [
    ask({title: '相机', choices}),
    ask({title: '扫一扫', fields: [{name: 'code', label: '条码', value: ''}], choices}),
  ]
  // This empty step lets the import and the drawing settle. Only then does the missing field prove
  // that the second question is waiting.
  await act(async () => {})
  expect(screen.queryByLabelText('条码')).toBeNull()
  await act(async () => fireEvent.press(screen.getByText('关闭')))
  expect(await replies[0]).toBeNull()
  fireEvent.changeText(screen.getByLabelText('条码'), '6901')
  fireEvent.press(screen.getByText('允许'))
  expect(await replies[1]).toEqual({choice: 'yes', fields: {code: '6901'}})
})
