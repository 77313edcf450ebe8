import {renderHook} from '@testing-library/react-native'
import {RequestError} from '@/api/request'
import {refresh} from '@/services/common-data'
import {useSafeRetry} from './use-safe-retry'

test.each([
  {who: 'the same customer', first: 1, next: 1, answer: 'found'},
  {who: 'somebody who was not known before', first: undefined, next: 1, answer: 'found'},
  {who: 'another customer', first: 1, next: 2, answer: 'sent'},
])('after a lost answer, the next request of $who is $answer', async ({first, next, answer}) => {
  const find = jest.fn(async (): Promise<string | undefined> => 'found').mockResolvedValueOnce(undefined)
  const {result} = renderHook(() => useSafeRetry(find))
  await refresh('customerId', first)
  await expect(result.current(() => Promise.reject(new RequestError('offline', '')))).rejects.toThrow()
  await refresh('customerId', next)
  expect(await result.current(async () => 'sent')).toBe(answer)
})
