/*
 * Drives the pagination hook against a backend that leaves each request open until the test
 * answers or refuses it, so the tests decide in which order loads, reloads and refreshes finish.
 * Rows are mostly single letters joined into one text, which makes a gap, a repeat or a wrong
 * order show in a plain comparison. Requests are addressed by their place in the order of sending,
 * so one request more or less shifts the indexes after it. Tests that don't care about order use
 * functions that answer by themselves, and an empty async act lets the first page arrive.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, fireEvent, render, renderHook, screen} from '@testing-library/react-native'
import {Text} from '@/kit/text'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {usePagination} from '.'

interface Args {
  pageNo?: number
  pageSize?: number
  tab?: string
}

/** A backend whose requests the test answers by hand, in any order. */
function createBackend() {
  // Entries stay after they are answered, so an index means the same request for the whole test.
  const asked: {args: Args; resolve: (answer: object) => void; reject: (error: Error) => void}[] = []
  const getData = (args: Args) =>
    new Promise<{data: string[]; total: number}>((resolve, reject) => {
      // A promise runs its executor at once, so a request is listed as soon as the hook asks,
      // before there is an answer.
      asked.push({args, resolve: resolve as (answer: object) => void, reject})
    })
  return {
    asked,
    getData,
    pages: () => asked.map(({args}) => args.pageNo),
    // Each letter becomes a row: `answer(0, 'ab')` gives the rows "a" and "b" with a total of 5.
    // The async act also waits for the updates that follow, so a test can check right after it.
    answer: (index: number, rows: string, total = 5) =>
      act(async () => asked[index]!.resolve({data: [...rows], total})),
    refuse: (index: number) => act(async () => asked[index]!.reject(new Error('refused'))),
  }
}

/**
 * `list` is the ref of the rendered hook, so tests must read `list.current` anew after each step.
 * `rows` does that by itself.
 */
function open(initArgs: Args = {pageSize: 2}) {
  const backend = createBackend()
  const {result} = renderHook(() => usePagination({getData: backend.getData, initArgs}))
  return {...backend, list: result, rows: () => result.current.result.data.join('')}
}

test('pages load until all rows are there, and a failed page can be asked for again', async () => {
  const {list, rows, pages, answer, refuse} = open()
  expect(list.current).toMatchObject({loading: true, result: {data: [], total: 0}})
  await answer(0, 'ab')
  act(list.current.loadMore)
  // Page 2 is still under way, so this second call must not send anything.
  act(list.current.loadMore)
  expect(pages()).toEqual([1, 2])
  await refuse(1)
  expect(list.current).toMatchObject({loading: false, isError: true, hasMore: true})
  expect(rows()).toBe('ab')
  // The hook was mounted without a view, so its footer is drawn on its own. A press on it still
  // reaches the hook that made it.
  render(list.current.renderFooter())
  await act(async () => fireEvent.press(screen.getByRole('button', {name: /重试/})))
  expect(list.current).toMatchObject({loading: true, isError: false})
  await answer(2, 'cd')
  act(list.current.loadMore)
  await answer(3, 'e')
  // Five rows of five are there, so this call adds no request to the four below.
  act(list.current.loadMore)
  expect(pages()).toEqual([1, 2, 2, 3])
  expect(rows()).toBe('abcde')
  expect(list.current.hasMore).toBe(false)
})

test('a reload starts at page 1, and the old rows and their arguments stay until the answer comes', async () => {
  const {list, rows, pages, answer, refuse} = open({pageSize: 2, tab: 'new'})
  await answer(0, 'ab')
  act(list.current.loadMore)
  await answer(1, 'cd')
  act(() => list.current.reload())
  // Index 2 is the reload. Its failure leaves both old pages, while the success after it replaces
  // them by the first page alone.
  await refuse(2)
  expect(rows()).toBe('abcd')
  act(() => list.current.reload())
  await answer(3, 'bc', 4)
  expect(rows()).toBe('bc')

  act(() => list.current.reload({tab: 'used'}))
  // `args` holds what was asked for last, merged into the first arguments, while `shownArgs` still
  // belongs to the rows in view.
  expect(list.current).toMatchObject({
    args: {pageSize: 2, tab: 'used'},
    shownArgs: {tab: 'new'},
    rows: ['b', 'c'],
    isOutdated: true,
  })
  await answer(4, 'uv')
  expect(list.current).toMatchObject({shownArgs: {tab: 'used'}, rows: ['u', 'v'], isOutdated: false})
  expect(pages()).toEqual([1, 2, 1, 1, 1])
})

test('a return to the screen refreshes all loaded rows in one request', async () => {
  const {asked, getData, pages, answer} = createBackend()
  function Page() {
    const list = usePagination({getData, initArgs: {pageSize: 2}, refreshOnReturn: true})
    return <Text onPress={list.loadMore}>{list.result.data.join('')}</Text>
  }
  const Stack = createNativeStackNavigator()
  // The ref hands this container to NavigationService, so that its `navigate` and `goBack` below
  // move this stack.
  render(
    <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
      <Stack.Navigator>
        <Stack.Screen name="AddressManage" component={Page} />
        <Stack.Screen name="CreateAddress">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await answer(0, 'ab')
  fireEvent.press(screen.getByText('ab'))
  await answer(1, 'cd')
  await act(async () => NavigationService.navigate('CreateAddress'))
  expect(pages()).toEqual([1, 2])
  await act(async () => NavigationService.goBack())
  // Two pages of 2 rows were loaded, so the refresh asks for page 1 with 4 rows.
  expect(asked.slice(2)).toMatchObject([{args: {pageNo: 1, pageSize: 4}}])
  expect(screen.getByText('abcd')).toBeTruthy()
  await answer(2, 'abcD')
  fireEvent.press(screen.getByText('abcD'))
  await answer(3, 'e')
  // The larger page size was for the refresh only. Four rows are two normal pages, so page 3 is
  // next.
  expect(asked[3]).toMatchObject({args: {pageNo: 3, pageSize: 2}})
  expect(screen.getByText('abcDe')).toBeTruthy()
})

// Three pages were loaded before the refresh, but `next` follows from what came: 2 rows are one
// page, so page 2 is next, and 4 rows lead to page 3.
test.each([
  {why: 'one page came', came: 'AB', next: 2},
  {why: 'two pages came', came: 'ABCD', next: 3},
])('after a refresh, the list goes on behind the rows that came: $why', async ({came, next}) => {
  const {list, rows, asked, answer, refuse} = open()
  for (const [index, page] of ['ab', 'cd', 'ef'].entries()) {
    await answer(index, page, 9)
    // After the third page nothing more is loaded, because a fourth request would take index 3,
    // which belongs to the refresh.
    if (index < 2) act(list.current.loadMore)
  }
  act(list.current.refresh)
  await refuse(3)
  expect(rows()).toBe('abcdef')
  render(list.current.renderFooter())
  // The button repeats what failed, here the refresh of 3 × 2 = 6 rows, and not the loading of a
  // next page.
  fireEvent.press(screen.getByRole('button', {name: /重试/}))
  expect(asked[4]).toMatchObject({args: {pageNo: 1, pageSize: 6}})
  await answer(4, came, 9)
  expect(rows()).toBe(came)
  act(list.current.loadMore)
  expect(asked[5]).toMatchObject({args: {pageNo: next, pageSize: 2}})
})

test('a long list asks for at most 100 rows at a time, and a failed refresh does not keep it from going on', async () => {
  const {list, rows, asked, answer, refuse} = open({pageSize: 40})
  const pages = ['a', 'b', 'c', 'd'].map((letter) => letter.repeat(40))
  for (const [index, page] of pages.slice(0, 3).entries()) {
    await answer(index, page, 200)
    if (index < 2) act(list.current.loadMore)
  }
  const refreshed = 'n'.repeat(80)
  act(list.current.refresh)
  await answer(3, refreshed, 200)
  // 120 rows are loaded. 80 is the largest multiple of the page size 40 within 100, so two
  // requests of 80 cover them.
  expect(asked.slice(3)).toMatchObject([{args: {pageNo: 1, pageSize: 80}}, {args: {pageNo: 2, pageSize: 80}}])
  await refuse(4)
  // The first half did come, but without the second half none of it is shown, as old and new rows
  // would mix.
  expect(rows()).toBe(pages.slice(0, 3).join(''))
  act(list.current.loadMore)
  // The old 120 rows are three pages of 40, so the list goes on with page 4.
  expect(asked[5]).toMatchObject({args: {pageNo: 4, pageSize: 40}})
  await answer(5, pages[3]!, 200)
  expect(rows()).toBe(pages.join(''))

  act(list.current.refresh)
  await answer(6, refreshed, 200)
  expect(rows()).toBe(pages.join(''))
  // The second half brings only 40 rows, so the list shrinks from 160 to 120 and page 4 is next
  // again.
  await answer(7, pages[0]!, 200)
  expect(rows()).toBe(refreshed + pages[0])
  act(list.current.loadMore)
  expect(asked[8]).toMatchObject({args: {pageNo: 4, pageSize: 40}})
})

test('if rows have gone when the next page comes, all pages load again, so that none is skipped', async () => {
  const {list, rows, asked, answer, refuse} = open()
  await answer(0, 'ab', 7)
  act(list.current.loadMore)
  await answer(1, 'de', 6) // "a" has gone, so "c" has moved to the first page.
  // The total fell from 7 to 6, so the page that came is held back. The request covers the page
  // shown and the one just asked for: 2 × 2 = 4 rows.
  expect(asked[2]).toMatchObject({args: {pageNo: 1, pageSize: 4}})
  await refuse(2)
  expect(rows()).toBe('ab')
  // This asks for page 2 again. Its total of 6 is still below the 7 of the rows in view, so all
  // pages are asked for once more.
  act(list.current.loadMore)
  await answer(3, 'de', 6)
  await answer(4, 'bcde', 6)
  expect(rows()).toBe('bcde')

  // A total that goes up and down makes the list ask for all pages once, and not again.
  act(list.current.loadMore)
  await answer(5, 'fg', 5)
  await answer(6, 'bcde', 6)
  act(list.current.loadMore)
  await answer(7, 'fg', 5)
  // The total fell from 6 to 5 at request 5, which led to request 6. The same fall at request 7 is
  // accepted, or the list would never get on.
  expect(asked).toHaveLength(8)
  expect(rows()).toBe('bcdefg')
  expect(list.current).toMatchObject({loading: false, hasMore: false})
})

test('with a new getData, the list starts at page 1 and drops the old rows', async () => {
  const [items, shops] = [createBackend(), createBackend()]
  // `getData` is the hook's prop here, so `rerender` can swap it while the hook stays mounted.
  const {result, rerender} = renderHook((getData: typeof items.getData) => usePagination({getData}), {
    initialProps: items.getData,
  })
  await items.answer(0, 'ab')
  act(result.current.loadMore)
  await items.answer(1, 'cd')
  rerender(shops.getData)
  expect(shops.pages()).toEqual([1])
  // Even a failure doesn't bring the rows of the old source back.
  await shops.refuse(0)
  expect(result.current.result.data).toEqual([])
})

test('a row that comes again with the next page is shown once, and the list still ends', async () => {
  const answers = ['ab', 'bc', 'd', ''].map((rows) => ({data: [...rows].map((id) => ({id})), total: 5}))
  const getData = jest.fn(async ({pageNo = 1}: Args) => answers[pageNo - 1]!)
  const {result} = renderHook(() => usePagination({getData, initArgs: {pageSize: 2}}))
  await act(async () => {})
  // Four calls are more than the list needs. The answers bring 2 + 2 + 1 = 5 rows, which meets the
  // total although "b" came twice, so page 4 is never asked for.
  for (const _ of answers) await act(async () => result.current.loadMore())
  expect(result.current.rows.map(({id}) => id).join('')).toBe('abcd')
  expect(result.current.hasMore).toBe(false)
  expect(getData).toHaveBeenCalledTimes(3)
})

// Leaving out repeated rows must not go too far: in these cases an equal or absent id doesn't mean
// the same row.
test.each([
  {why: 'the same id twice in one answer', pages: [[{id: 1}, {id: 1}], [{id: 2}]]},
  {why: 'the same id in two shops', pages: [[{id: 1, shopId: 301}], [{id: 1, shopId: 302}]]},
  {why: 'no id', pages: [[{}], [{}]]},
])('different rows that look alike are all shown: $why', async ({pages}) => {
  const getData = async ({pageNo = 1}: Args) => ({data: pages[pageNo - 1]!, total: 3})
  const {result} = renderHook(() => usePagination({getData}))
  await act(async () => {})
  await act(async () => result.current.loadMore())
  expect(result.current.rows).toEqual(pages.flat())
})

test('the answer for a tab that was left is never shown in the next tab', async () => {
  const {list, rows, answer, refuse} = open()
  await answer(0, 'ab')
  act(() => list.current.reload({tab: 'used'}))
  expect(rows()).toBe('ab')
  act(() => list.current.reload({tab: 'expired'}))
  // This answers the tab "used", which has been left for "expired", so it changes neither the rows
  // nor `loading`.
  await answer(1, 'uv')
  expect(list.current.loading).toBe(true)
  expect(rows()).toBe('ab')
  await refuse(2)
  expect(list.current.isError).toBe(true)
  // A failed reload with the same arguments keeps its rows, but these belong to another tab and
  // have to go.
  expect(rows()).toBe('')
  act(() => list.current.refresh())
  await answer(3, 'xy')
  expect(rows()).toBe('xy')
})

test('an answer that arrives while the tab changes is dropped', async () => {
  const {list, rows, answer} = open()
  // Both steps share one act, so the old tab's answer comes in together with the change and not
  // after it has been drawn.
  await act(async () => {
    list.current.reload({tab: 'used'})
    await answer(0, 'ab')
  })
  expect(rows()).toBe('')
})

test('the next user does not see the rows of the last one', async () => {
  await refresh('user', {id: 1})
  const {rows, answer, pages} = open()
  await answer(0, 'ab')
  // The new user id alone empties the list and asks for page 1. Nobody calls `reload`.
  await act(() => refresh('user', {id: 2}))
  expect(rows()).toBe('')
  expect(pages()).toEqual([1, 1])
})

test('dataPath finds rows deep in the answer, and hasNoTotal does without a total', async () => {
  const answers = [
    {paging: {data: [1, 2], page: 1}, sum: 5},
    {paging: {data: [3], page: 2}, sum: 6},
  ]
  const getData = jest.fn(async (args: Args) => answers[args.pageNo! - 1]!)
  const {result} = renderHook(() =>
    usePagination({getData, initArgs: {pageSize: 2}, dataPath: 'paging.data', hasNoTotal: true}),
  )
  await act(async () => {})
  expect(result.current.hasMore).toBe(true)
  await act(async () => result.current.loadMore())
  // `satisfies` lets the compiler check that the row type is found through the path "paging.data".
  expect(result.current.rows satisfies number[]).toEqual([1, 2, 3])
  // The rows of both pages are joined, while `page` and `sum` come from the latest answer.
  expect(result.current.result).toMatchObject({paging: {data: [1, 2, 3], page: 2}, sum: 6})
  expect(result.current.hasMore).toBe(false)
})

// With a total, only the first load and the refresh ask. Without one, page 2 is tried after each
// of them, brings nothing new, and so ends the list.
test.each([
  {why: 'it holds all rows', hasNoTotal: false, requests: [1, 1]},
  {why: 'without a total, it ends with a page that has nothing new', hasNoTotal: true, requests: [1, 2, 1, 2]},
])('a plain list that ignores the page shows its rows once: $why', async ({hasNoTotal, requests}) => {
  // The backend answers with a bare array, against the declared type, hence the cast.
  const getData = jest.fn(async (_: Args): Promise<{data?: {id: number}[]}> => [{id: 1}, {id: 2}] as object)
  const {result} = renderHook(() => usePagination({getData, initArgs: {pageSize: 2}, hasNoTotal}))
  await act(async () => {})
  for (const step of ['loadMore', 'loadMore', 'refresh', 'loadMore', 'loadMore'] as const) {
    await act(async () => result.current[step]())
    expect(result.current).toMatchObject({rows: [{id: 1}, {id: 2}], result: {total: 2}})
  }
  expect(getData.mock.calls.map(([{pageNo}]) => pageNo)).toEqual(requests)
  expect(result.current.hasMore).toBe(false)
})

// Answers without usable rows count as an empty, finished list and not as an error.
test.each([null, {}, {data: null}, {data: {}}])('the answer %j gives an empty list', async (answer) => {
  const getData = async () => answer as {data: unknown[]}
  const {result} = renderHook(() => usePagination({getData}))
  await act(async () => {})
  expect(result.current).toMatchObject({rows: [], loading: false, isError: false, hasMore: false})
})
