/*
 * Checks when the hook asks an endpoint and which answer it shows, by holding back every answer
 * until the test gives it. Most tests get an endpoint from `createEndpoint`, draw the hook, then
 * settle `requests[n]` in the order that the case needs, late or out of turn. Whatever makes the
 * hook work goes through `act`, so that React and the query library have caught up before the next
 * `expect`. All tests share one `queryClient`, which is emptied after each. The last two run in a
 * real navigator, because there the return to a screen is what makes the hook ask.
 */
import {Activity} from 'react'
import type {ComponentType} from 'react'
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {notifyManager} from '@tanstack/react-query'
import {act as actNow, render, renderHook, screen} from '@testing-library/react-native'
import {queryClient} from '@/api/query-client'
import {initRequestConfig, request, RequestError} from '@/api/request'
import {Text} from '@/kit/text'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {useAnswer} from './use-answer'

// By default the query library tells its observers in a timer. As microtasks, these calls are over
// before the timer in `act` fires.
notifyManager.setScheduler(queueMicrotask)

const act = (work: () => void) =>
  actNow(async () => {
    work()
    // A timer fires only after the microtasks that are already queued, and those that they queue
    // in turn. So a chain of promises such as the one in `queryFn` runs to its end first.
    await new Promise((done) => setTimeout(done))
  })

/**
 * Each call makes a new function, which the hook takes for another endpoint. `requests` grows by
 * one per call, in the order of the calls, so its length also tells how often the hook has asked.
 */
function createEndpoint() {
  const requests: {payload: unknown; answer(text?: string): Promise<void>; refuse(error?: Error): Promise<void>}[] = []
  const endpoint = (payload: string | void) =>
    new Promise<string>((resolve, reject) => {
      requests.push({
        payload,
        // Without a text this resolves with undefined, as an endpoint that returns nothing would.
        answer: (text) => act(() => resolve(text as string)),
        refuse: (error = new Error('refused')) => act(() => reject(error)),
      })
    })
  return {endpoint, requests}
}

afterEach(() => queryClient.clear())

test('loads, fails, and loads again', async () => {
  const {endpoint, requests} = createEndpoint()
  // The hook returns getters, and a component redraws only for the fields it reads. The spread
  // reads them all while drawing, so each change redraws, and `result.current` is a snapshot of
  // that drawing.
  const {result} = renderHook(() => ({...useAnswer(endpoint)}))
  expect(result.current).toMatchObject({data: undefined, isError: false, isLoading: true, isPending: true})
  await requests[0]!.refuse()
  expect(result.current).toMatchObject({data: undefined, isError: true, isLoading: false, isPending: false})
  await act(result.current.refetch)
  // With no data yet, a new request clears the error. Once there is data, a failure stands beside
  // it, as the next refusal shows.
  expect(result.current).toMatchObject({isError: false, isLoading: true})
  await requests[1]!.answer('first')
  expect(result.current.data).toBe('first')

  await act(result.current.refetch)
  await requests[2]!.refuse()
  expect(result.current).toMatchObject({data: 'first', isError: true})
  await act(result.current.refetch)
  await requests[3]!.answer()
  expect(result.current).toMatchObject({data: null, isError: false})
})

test.each([
  {why: 'the network is gone for a moment', code: 'request.offline', asksAgain: true},
  {why: 'the app has waited for a minute', code: 'request.timeout', asksAgain: false},
  {why: 'a gateway has given up waiting', code: 'request.broken', status: 504, asksAgain: false},
])('if $why, a page with content asks once more: $asksAgain', async ({code, status, asksAgain}) => {
  const {endpoint, requests} = createEndpoint()
  const {result} = renderHook(() => useAnswer(endpoint))
  // The hook only repeats a lost request if it already has an answer, so one has to come first.
  await requests[0]!.answer('old')
  await act(result.current.refetch)
  await requests[1]!.refuse(new RequestError(code, '', status))
  // The first request and the `refetch` make two. A third is the repeat that the hook sends by
  // itself.
  expect(requests).toHaveLength(asksAgain ? 3 : 2)
})

test('a screen that is left gives up its requests, because swallowed ones would hold up all others', async () => {
  const signals: (AbortSignal | null | undefined)[] = []
  // This promise never settles, so nothing but the signal can end the request.
  jest.spyOn(globalThis, 'fetch').mockImplementation((_, options) => {
    signals.push(options?.signal)
    return new Promise(() => {})
  })
  const ignore = () => {}
  const beforeSend = async (url: string, options: object) => ({url, options})
  initRequestConfig({beforeSend, onReceive: ignore, convertData: ignore, onError: ignore, onUnauthorized: ignore})
  const endpoint = () => request('/api/x')
  const {unmount} = renderHook(() => useAnswer(endpoint))
  await act(() => {})
  expect(signals).toMatchObject([{aborted: false}])
  await act(unmount)
  // It is the same signal object as before, read again after the unmount. The list must also still
  // have one entry, so no second request was sent.
  expect(signals).toMatchObject([{aborted: true}])
})

// The query library treats undefined as a failed query, so the hook has to turn it into null.
test.each([undefined, {}])('an answer of %j is null', async (answer) => {
  const endpoint = async () => answer
  const {result} = renderHook(() => ({...useAnswer(endpoint)}))
  await act(() => {})
  expect(result.current.data).toBeNull()
})

test('only the newest request counts, even before the first answer', async () => {
  const {endpoint, requests} = createEndpoint()
  const {result} = renderHook(() => ({...useAnswer(endpoint)}))
  // While there is no data, the library's own `refetch` would join the request under way.
  // `requests[1]` exists only because the hook cancels that one first.
  await act(result.current.refetch)
  await requests[1]!.answer('new')
  await requests[0]!.answer('old')
  expect(result.current.data).toBe('new')
})

test('the old answer stays until the answer to the new payload comes', async () => {
  const {endpoint, requests} = createEndpoint()
  const {result, rerender} = renderHook((word: string) => ({...useAnswer(endpoint, word)}), {initialProps: 'a'})
  await requests[0]!.answer('about a')
  rerender('b')
  rerender('c')
  expect(requests.map(({payload}) => payload)).toEqual(['a', 'b', 'c'])
  await requests[1]!.answer('about b')
  // The screen already waits for "c", so the answer about "b" is passed over, and "about a" holds
  // the place.
  expect(result.current).toMatchObject({data: 'about a', isLoading: true, isPending: false})
  await requests[2]!.answer('about c')
  expect(result.current).toMatchObject({data: 'about c', isLoading: false})
})

test("while an answer loads, neither another endpoint's nor the last user's answer shows", async () => {
  const orders = createEndpoint()
  const coupons = createEndpoint()
  const {result, rerender} = renderHook((endpoint: typeof orders.endpoint | null) => ({...useAnswer(endpoint)}), {
    initialProps: orders.endpoint,
  })
  await orders.requests[0]!.answer('orders')
  rerender(coupons.endpoint)
  expect(result.current.data).toBeUndefined()
  await coupons.requests[0]!.answer('coupons')
  // This drops the answers as a change of user does. The endpoint stays the same, so only the
  // check that the old query is still in the cache keeps "coupons" away.
  queryClient.clear()
  rerender(coupons.endpoint)
  expect(result.current.data).toBeUndefined()
  rerender(null)
  expect(result.current).toMatchObject({data: undefined, isLoading: false, isPending: false})
})

test('a page never shows another page’s answer, and deletes its own when it closes', async () => {
  const {endpoint, requests} = createEndpoint()
  const first = renderHook((word: string) => ({...useAnswer(endpoint, word)}), {initialProps: 'a'})
  await requests[0]!.answer("the first customer's addresses")
  const second = renderHook(() => ({...useAnswer(endpoint, 'a')}))
  expect(second.result.current.data).toBeUndefined()
  await requests[1]!.answer("the second customer's addresses")
  expect(first.result.current.data).toBe("the first customer's addresses")

  // Now this page owns two entries, for "a" and "b". Closing must delete both, which works because
  // `forget` matches every key that begins with the owner.
  first.rerender('b')
  first.unmount()
  second.unmount()
  expect(queryClient.getQueryCache().getAll()).toEqual([])

  // A press that was sent before its page closed may still ask for the newest answer.
  const late = second.result.current.refetch()
  await requests.at(-1)!.answer('newest')
  expect(await late).toBe('newest')
  // The late `refetch` has put an entry back after the cleanup ran, so it has to delete that entry
  // itself.
  expect(queryClient.getQueryCache().getAll()).toEqual([])
})

test("when the user changes, an open page drops the last user's answer and asks again", async () => {
  await refresh('user', {id: 1})
  const {endpoint, requests} = createEndpoint()
  const {result} = renderHook(() => ({...useAnswer(endpoint)}))
  await requests[0]!.answer('of the first')
  await act(() => refresh('user', {id: 2}))
  expect(result.current.data).toBeUndefined()
  await act(() => refresh('user', {id: 3}))
  // This answer arrives when the third user has already signed in, and must not show.
  await requests[1]!.answer('of the second')
  await requests[2]!.answer('of the third')
  expect(result.current.data).toBe('of the third')
})

test('a hidden tab keeps its answer, which goes when the page closes', async () => {
  const {endpoint, requests} = createEndpoint()
  const List = () => <Text>{useAnswer(endpoint).data ?? 'loading'}</Text>
  const draw = (mode: 'visible' | 'hidden') => (
    <Activity mode={mode}>
      <List />
    </Activity>
  )
  render(draw('visible'))
  await requests[0]!.answer('orders')
  await act(() => screen.rerender(draw('hidden')))
  await act(() => screen.rerender(draw('visible')))
  expect(screen.getByText('orders')).toBeTruthy()
  // Hiding ends ordinary effects but not insertion effects. Closing the page while it is hidden
  // shows that the cleanup still runs then.
  await act(() => screen.rerender(draw('hidden')))
  screen.unmount()
  expect(queryClient.getQueryCache().getAll()).toEqual([])
})

/**
 * `Page` is the first screen and so opens at once. The ref lets the tests move about through
 * `NavigationService`, as the app does.
 */
function openScreen(Page: ComponentType) {
  const Stack = createNativeStackNavigator()
  render(
    <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
      <Stack.Navigator>
        <Stack.Screen name="AddressManage" component={Page} />
        <Stack.Screen name="CreateAddress">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
}

test('with the option once, a return to the page asks only if there is no answer yet', async () => {
  const {endpoint, requests} = createEndpoint()
  openScreen(() => <Text>{useAnswer(endpoint, undefined, {once: true}).data ?? 'loading'}</Text>)
  const leaveAndReturn = async () => {
    await act(() => NavigationService.navigate('CreateAddress'))
    await act(() => NavigationService.goBack())
  }
  await requests[0]!.refuse()
  await leaveAndReturn()
  await requests[1]!.answer('the form')
  await leaveAndReturn()
  // One request was refused, and the first return sent the second. The return after the answer
  // sent none.
  expect(requests).toHaveLength(2)
  expect(screen.getByText('the form')).toBeTruthy()
})

test('a screen asks again on each return, and ignores the answer to its earlier request', async () => {
  const {endpoint, requests} = createEndpoint()
  openScreen(() => <Text>{useAnswer(endpoint).data ?? 'loading'}</Text>)
  expect(requests).toHaveLength(1)
  await act(() => NavigationService.navigate('CreateAddress'))
  expect(requests).toHaveLength(1)
  await act(() => NavigationService.goBack())
  expect(requests).toHaveLength(2)
  await requests[0]!.answer('without the new address')
  // Leaving the screen gave up the first request, so its answer doesn't even fill the empty page.
  expect(screen.getByText('loading')).toBeTruthy()
  await requests[1]!.answer('with the new address')
  expect(screen.getByText('with the new address')).toBeTruthy()
})
