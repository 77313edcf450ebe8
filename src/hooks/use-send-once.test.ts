/*
 * Presses buttons through the three hooks and checks which presses run the action, which are
 * dropped, and which may still open a page. Each action hangs on a promise that the test settles
 * by hand, so that further presses arrive while one is under way.
 */
import {act, renderHook} from '@testing-library/react-native'
import {delay} from 'es-toolkit/promise/delay'
import {RequestError} from '@/api/request'
import {PlatformError} from '@/platform/error'
import {useSendEach, useSendLast, useSendOnce} from './use-send-once'

type Send = (row: string) => unknown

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

  // Both presses come before the next draw, so the busy state can't stop the second one. The hook
  // has to drop it by its own list of presses.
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

// With `useSendLast`, B waits for A in AABCC until C takes its place, and the second C replaces
// the first, so A and C run. In ABA the second A removes the waiting B and is then dropped itself,
// as A is still under way. So A is the only press left, and may open a page.
test.each([
  {hook: useSendOnce, pressed: 'AABCA', done: 'A', leads: 'A'},
  {hook: (send: Send) => useSendEach((row) => row, send), pressed: 'AABCA', done: 'ABC', leads: 'C'},
  {hook: (send: Send) => useSendLast((row) => row, send), pressed: 'AABCC', done: 'AC', leads: 'C'},
  {hook: (send: Send) => useSendLast((row) => row, send), pressed: 'ABA', done: 'A', leads: 'A'},
])(
  'of the presses on $pressed, the action runs for $done, and only $leads may open a page',
  async ({hook, pressed, done, leads}) => {
    const answers: (() => void)[] = []
    const sent: string[] = []
    const led: string[] = []
    const {result} = renderHook(() => {
      const presses = hook(async (row: string) => {
        sent.push(row)
        await new Promise<void>((answer) => answers.push(answer))
        if (await presses[2]()) led.push(row)
      })
      return presses
    })
    act(() => Array.from(pressed).forEach((row) => void result.current[0](row)))
    expect(sent).toEqual(['A'])
    while (result.current[1]) {
      // Each turn answers one action. The 5 ms let the next waiting press start and add its own
      // answer, which takes the hook a `delay(0)` after the last one has ended.
      await act(async () => {
        answers.shift()?.()
        await delay(5)
      })
    }
    expect([sent.join(''), led.join('')]).toEqual([done, leads])
  },
)
