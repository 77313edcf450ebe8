import {act, render, screen} from '@testing-library/react-native'
import {Text} from '@/kit/text'
import {getCommonData, initCommonData, refresh, useCommonData} from '.'

declare module './types' {
  interface CommonData {
    testCount: number | null
    testName: string
  }
}

let answer: () => Promise<number>

beforeEach(() => {
  initCommonData({testCount: {load: () => answer()}, testName: {initialData: ''}})
})

test('a component redraws only for the slots that it has read', async () => {
  const drawn = jest.fn()
  function Count() {
    const {testCount} = useCommonData()
    drawn()
    return <Text>{testCount}</Text>
  }
  render(<Count />)
  await act(() => refresh('testName', '王小明'))
  expect(drawn).toHaveBeenCalledTimes(1)
  await act(() => refresh('testCount', 3))
  expect(drawn).toHaveBeenCalledTimes(2)
  expect(screen.getByText('3')).toBeTruthy()
})

test('null is a value, a missing value asks the backend', async () => {
  answer = async () => 7
  await refresh('testCount', null)
  expect(getCommonData().testCount).toBeNull()
  expect(await refresh('testCount')).toEqual([{testCount: 7}])
  await refresh('testCount', (now) => (now ?? 0) + 1)
  expect(getCommonData().testCount).toBe(8)
})

test('a slot is asked for once at a time, and a failure leaves it as it is', async () => {
  await refresh('testCount', 2)
  let fail = (_: Error) => {}
  answer = jest.fn(() => new Promise<number>((_, reject) => (fail = reject)))
  const first = refresh('testCount')
  expect(await refresh(['testCount'])).toEqual([])
  fail(new Error('no network'))
  expect(await first).toEqual([{}])
  expect(answer).toHaveBeenCalledTimes(1)
  expect(getCommonData().testCount).toBe(2)
})
