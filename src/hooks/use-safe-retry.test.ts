/*
 * Lets a first request fail and checks what the next call of the same function does: send nothing,
 * change the record that was found, or send afresh. The searching and the sending are made up in
 * each test. The hook remembers an unsure request per rendered instance, so both tries have to go
 * through one `renderHook`.
 */
import {renderHook} from '@testing-library/react-native'
import {delay} from 'es-toolkit'
import {endPerson} from '@/api/changes'
import {RequestError} from '@/api/request'
import {Toast, useOpenToasts} from '@/kit/toast'
import {refresh} from '@/services/common-data'
import {useSafeRetry} from './use-safe-retry'

const cases = [
  {who: 'the same customer', first: 1, next: 1, data: 'a', answer: 'found'},
  {who: 'the same customer, with other data,', first: 1, next: 1, data: 'b', answer: 'changes what was found'},
  {who: 'somebody who was not known before', first: undefined, next: 1, data: 'a', answer: 'found'},
  {who: 'another customer', first: 1, next: 2, data: 'a', answer: 'sent'},
]

test.each(
  cases.flatMap((one) => [
    {...one, after: 'a lost answer', status: undefined},
    {...one, after: 'the status 500', status: 500},
  ]),
)('after $after, the next request of $who is $answer', async ({status, first, next, data, answer}) => {
  // Right after the failure nothing is found, so the error reaches the caller. Asked again before
  // the next try, it answers 'found'. When customer 1 is followed by customer 2, that second
  // search is left out and `made` stays undefined.
  const find = jest.fn(async (): Promise<string | undefined> => 'found').mockResolvedValueOnce(undefined)
  const {result} = renderHook(() => useSafeRetry<string, string>(find))
  await refresh('customerId', first)
  await expect(result.current(() => Promise.reject(new RequestError('failed', '', status)), 'a')).rejects.toThrow()
  await refresh('customerId', next)
  expect(await result.current(async (made) => (made ? `changes what was ${made}` : 'sent'), data)).toBe(answer)
})

test('once the person has signed out, nothing is sent again, and no late answer counts', async () => {
  const signOut = async () => {
    await delay(0)
    endPerson()
    return false
  }
  const open = () => renderHook(() => useSafeRetry(signOut)).result.current
  const makeOnce = open()
  // This would fail with a RequestError each time, so 'cancelled' below shows that the second call
  // ended in its search, before sending.
  const send = jest.fn().mockRejectedValue(new RequestError('failed', ''))
  await expect(makeOnce(send, '')).rejects.toThrow(RequestError)
  await expect(makeOnce(send, '')).rejects.toThrow('cancelled')
  expect(send).toHaveBeenCalledTimes(1)
  await expect(open()(signOut, '')).rejects.toThrow('cancelled')
})

test('the message about a failed try goes with the next one, whose own message stays', async () => {
  const {result} = renderHook(() => useSafeRetry(async () => false))
  const shown = () => useOpenToasts.getState().length
  Toast.info('网络连接失败')
  await expect(result.current(() => Promise.reject(new RequestError('failed', '')), '')).rejects.toThrow()
  await result.current(async () => {
    // Nothing is found, so this runs. The old message must be gone by now, because hiding it later
    // would take the new one along.
    expect(shown()).toBe(0)
    Toast.info('退款金额已更新')
  }, '')
  expect(shown()).toBe(1)
})
