import {act, renderHook} from '@testing-library/react-native'
import {RequestError} from '@/api/request'
import {PlatformError} from '@/platform/error'
import {useSendOnce} from './use-send-once'

test.each([
  {end: 'an answer', error: undefined, logged: 0},
  {end: 'a refusal, which was shown already', error: new RequestError('sold.out', '已售罄'), logged: 0},
  {end: 'the person closes the other app', error: new PlatformError('cancelled'), logged: 0},
  {end: 'a fault of our own', error: new TypeError('no line'), logged: 1},
])('presses count as one until $end', async ({error, logged}) => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {})
  let end = () => {}
  const send = jest.fn((_: string) => new Promise<void>((done, fail) => (end = () => (error ? fail(error) : done()))))
  const {result} = renderHook(() => useSendOnce(send))
  const [run] = result.current

  act(() => void [run('first'), run('in the same frame')])
  act(() => void run('later'))
  expect(result.current[1]).toBe(true)
  await act(async () => end())
  expect(result.current[1]).toBe(false)
  act(() => void run('afterwards'))
  expect(send.mock.calls).toEqual([['first'], ['afterwards']])
  expect(log).toHaveBeenCalledTimes(logged)
  log.mockRestore()
})
