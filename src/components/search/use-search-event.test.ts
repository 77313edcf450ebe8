/*
 * Feeds the hook one answer after another and checks when the event goes out and what it says.
 */
import {renderHook} from '@testing-library/react-native'
import {trackEvent} from '@/services/analytics'
import {useSearchEvent} from './use-search-event'

jest.mock('@/services/analytics', () => ({trackEvent: jest.fn()}))

test('a search is reported once, with the answer that contains the options of the filters', () => {
  const params = {keyword: '感冒', from: '首页'}
  const {rerender} = renderHook((answer: Parameters<typeof useSearchEvent>[0]) => useSearchEvent(answer, params), {
    initialProps: {data: []},
  })
  // There is data, but `brands` is null, so the answer isn't complete yet.
  rerender({data: [{}], brands: null})
  expect(trackEvent).not.toHaveBeenCalled()
  rerender({data: [{}], brands: []})
  // An empty list of brands was enough to report. This answer finds nothing, yet the single event
  // keeps '是' from the one before.
  rerender({data: [], brands: []})
  const args = {Um_Key_SearchKeyword: '感冒', Um_Key_SearchPosition: '首页', Um_key_SearchResult: '是'}
  expect(jest.mocked(trackEvent).mock.calls).toEqual([
    [{eventId: 'Um_Event_SerachSuc', args: expect.objectContaining(args)}],
  ])
})
