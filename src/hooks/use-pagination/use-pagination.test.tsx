import {act, fireEvent, render, renderHook, screen} from '@testing-library/react-native'
import {refresh} from '@/services/common-data'
import {LocaleCombineProvider} from '@/services/intl'
import {usePagination} from '.'

interface Args {
  pageNo?: number
  pageSize?: number
  tab?: string
}

/** A backend whose requests are answered by hand, in any order. */
function createBackend() {
  const asked: {args: Args; resolve: (answer: object) => void; reject: (error: Error) => void}[] = []
  const getData = (args: Args) =>
    new Promise<{data: string[]; total: number}>((resolve, reject) => {
      asked.push({args, resolve: resolve as (answer: object) => void, reject})
    })
  return {
    getData,
    pages: () => asked.map(({args}) => args.pageNo),
    answer: (index: number, rows: string, total = 5) =>
      act(async () => asked[index]!.resolve({data: [...rows], total})),
    refuse: (index: number) => act(async () => asked[index]!.reject(new Error('refused'))),
  }
}

function open(initArgs: Args = {pageSize: 2}) {
  const backend = createBackend()
  const {result} = renderHook(() => usePagination({getData: backend.getData, initArgs}))
  return {...backend, list: result, rows: () => result.current.result.data.join('')}
}

test('page follows page until all rows are there, and one that fails is asked for again', async () => {
  const {list, rows, pages, answer, refuse} = open()
  expect(list.current).toMatchObject({loading: true, result: {data: [], total: 0}})
  await answer(0, 'ab')
  act(list.current.loadMore)
  act(list.current.loadMore)
  expect(pages()).toEqual([1, 2])
  await refuse(1)
  expect(list.current).toMatchObject({loading: false, isError: true, hasMore: true})
  expect(rows()).toBe('ab')
  render(
    <LocaleCombineProvider locale="zh-CN" fenwa="zh-cn" messages={{}}>
      {list.current.renderFooter()}
    </LocaleCombineProvider>,
  )
  await act(async () => fireEvent.press(screen.getByRole('button', {name: /重试/})))
  expect(list.current).toMatchObject({loading: true, isError: false})
  await answer(2, 'cd')
  act(list.current.loadMore)
  await answer(3, 'e')
  act(list.current.loadMore)
  expect(pages()).toEqual([1, 2, 2, 3])
  expect(rows()).toBe('abcde')
  expect(list.current.hasMore).toBe(false)
})

test('a page that is asked for again takes its own place', async () => {
  const {list, rows, pages, answer} = open()
  await answer(0, 'ab')
  act(list.current.loadMore)
  await answer(1, 'cd')
  act(() => list.current.refresh())
  await answer(2, 'cD')
  expect(pages()).toEqual([1, 2, 2])
  expect(rows()).toBe('abcD')
  expect(list.current.hasMore).toBe(true)
})

test('rows of a tab that was left never show in the next one', async () => {
  const {list, rows, answer, refuse} = open()
  await answer(0, 'ab')
  act(() => list.current.setArgs({pageNo: 1, pageSize: 2, tab: 'used'}))
  expect(rows()).toBe('ab')
  act(() => list.current.setArgs((args) => ({...args, tab: 'expired'})))
  await answer(1, 'uv')
  expect(list.current.loading).toBe(true)
  expect(rows()).toBe('ab')
  await refuse(2)
  expect(list.current.isError).toBe(true)
  expect(rows()).toBe('')
  act(() => list.current.refresh())
  await answer(3, 'xy')
  expect(rows()).toBe('xy')
  act(() => list.current.refresh('init'))
  expect(rows()).toBe('')
  expect(list.current.args).toEqual({pageNo: 1, pageSize: 2})
})

test('an answer that comes with the change of tab is too late', async () => {
  const {list, rows, answer} = open()
  await act(async () => {
    list.current.setArgs({pageNo: 1, pageSize: 2, tab: 'used'})
    await answer(0, 'ab')
  })
  expect(rows()).toBe('')
})

test('the next user does not see the rows of the last one', async () => {
  await refresh('user', {id: 1})
  const {rows, answer, pages} = open()
  await answer(0, 'ab')
  await act(() => refresh('user', {id: 2}))
  expect(rows()).toBe('')
  expect(pages()).toEqual([1, 1])
})

test('rows may lie deep in the answer, and a backend may not count them', async () => {
  const answers = [
    {paging: {data: [1, 2], page: 1}, sum: 5},
    {paging: {data: [3], page: 2}, sum: 6},
  ]
  const getData = jest.fn(async (args: Args) => answers[args.pageNo! - 1]!)
  const {result} = renderHook(() =>
    usePagination({getData, initArgs: {pageSize: 2}, dataPath: 'paging.data', isRestLoadMore: true}),
  )
  await act(async () => {})
  expect(result.current.hasMore).toBe(true)
  await act(async () => result.current.loadMore())
  expect(result.current.result).toMatchObject({paging: {data: [1, 2, 3], page: 2}, sum: 6})
  expect(result.current.hasMore).toBe(false)
})
