/*
 * Checks a paged list together with the real `usePagination`, with only the backend replaced.
 * `open` renders a page whose requests stay pending until the test answers or refuses them, so
 * each state in between can be looked at. Rows are single letters, which serve as their own keys.
 * The tests follow the page numbers requested, the face shown and the rows that take a press.
 */
import {RefreshControl} from 'react-native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import type {PagedResult} from '@/api/types'
import {usePagination} from '@/hooks/use-pagination'
import {Text} from '@/kit/text'
import {PagedList} from '.'

// Moved rows refuse presses for a while, and the last test skips that time by advancing the clock.
jest.useFakeTimers()

const onPress = jest.fn()

/**
 * Each request replaces `newest`, so `answer` and `refuse` settle the latest one alone. An earlier
 * request that was still open stays unanswered.
 */
function open() {
  const pages: number[] = []
  let newest: {resolve(page: PagedResult<string>): void; reject(): void}
  const getData = ({pageNo}: {pageNo: number; tab?: string}) =>
    new Promise<PagedResult<string>>((resolve, reject) => {
      pages.push(pageNo)
      newest = {resolve, reject}
    })
  function Page() {
    const list = usePagination({getData})
    return (
      <PagedList
        list={{...list, rows: [...list.rows]}} // Pages that map their rows pass a new array at each render too.
        ListHeaderComponent={<Text onPress={() => list.reload({tab: 'used'})}>used</Text>}
        keyExtractor={String}
        renderItem={({item}) => <Text onPress={() => onPress(item)}>{item}</Text>}
        empty={<Text>nothing</Text>}
      />
    )
  }
  render(<Page />)
  return {
    pages,
    // Each letter becomes a row. Without a `total` the list is complete: `answer('ab')` leaves
    // nothing to load, while `answer('ab', 3)` makes the list ask for page 2 at once.
    answer: (rows: string, total = rows.length) => act(async () => newest.resolve({data: [...rows], total})),
    refuse: () => act(async () => newest.reject()),
  }
}

const retry = () => fireEvent.press(screen.getByRole('button', {name: /重试/}))
const control = () => screen.UNSAFE_getByType(RefreshControl)
const isSkeleton = () => !!screen.queryByRole('progressbar')

// The pages come to 1, 1, 2, 2. Page 1 fails and is retried, then "ab" of 3 rows brings on page 2,
// which fails and is retried as well. The rows already loaded stay in sight meanwhile, and "c"
// completes the three.
test('if the first page or a later one fails, its retry requests that page again', async () => {
  const {pages, answer, refuse} = open()
  expect(isSkeleton()).toBe(true)
  await refuse()
  retry()
  expect(isSkeleton()).toBe(true)
  await answer('ab', 3)
  await refuse()
  expect(screen.getByText('b')).toBeTruthy()
  retry()
  await answer('c', 3)
  expect(screen.getByText('c')).toBeTruthy()
  expect(screen.getByText('没有更多啦！')).toBeTruthy()
  expect(pages).toEqual([1, 1, 2, 2])
})

// Nobody can scroll such a list, so it must ask for page 2 by itself. It does so after the first
// answer, after a refresh that fails and after one that brings the same two rows, which gives 1, 2
// three times.
test('a list too short to scroll loads its second page again after a reload, even if that has failed or changed no row', async () => {
  const {pages, answer, refuse} = open()
  await answer('ab', 3)
  fireEvent(control(), 'refresh')
  await refuse()
  expect(pages).toEqual([1, 2, 1, 2])
  fireEvent(control(), 'refresh')
  await answer('ab', 3)
  expect(pages).toEqual([1, 2, 1, 2, 1, 2])
})

// The spinner belongs to a pull alone. A change of tab also loads page 1, but leaves `refreshing`
// false.
test('an empty list still says so during a pull to refresh, but another tab shows the skeleton', async () => {
  const {answer} = open()
  await answer('')
  fireEvent(control(), 'refresh')
  expect(control().props.refreshing).toBe(true)
  expect(screen.getByText('nothing')).toBeTruthy()
  await answer('')
  expect(control().props.refreshing).toBe(false)

  fireEvent.press(screen.getByText('used'))
  expect(isSkeleton()).toBe(true)
  expect(control().props.refreshing).toBe(false)
})

test('while another tab loads, the old rows cannot be pressed, and afterwards they are not mounted again', async () => {
  const {answer} = open()
  await answer('ab')
  const row = screen.getByText('a')
  fireEvent.press(screen.getByText('used'))
  expect(screen.queryByText('a')).toBeNull() // Screen readers don't find the row.
  // The row was looked up before the tab changed, so it can still be pressed here although queries
  // no longer find it.
  fireEvent.press(row)
  expect(onPress).not.toHaveBeenCalled()
  fireEvent.press(screen.getByText('used'))

  await answer('ab')
  // `toBe` compares the instances, so a row that was mounted anew would fail here even with the
  // same text.
  expect(screen.getByText('a')).toBe(row)
  fireEvent.press(row)
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('rows that have just moved take no press, unlike those above them and those of the next page', async () => {
  const {answer} = open()
  const refresh = (rows: string, total?: number) => {
    fireEvent(control(), 'refresh')
    return answer(rows, total)
  }
  // Presses every row in sight and returns the letters that responded, sorted so that the order on
  // the screen doesn't matter. The pattern takes single letters and so skips the "used" tab.
  const usable = () => {
    onPress.mockClear()
    for (const row of screen.getAllByText(/^[a-z]$/)) fireEvent.press(row)
    return onPress.mock.calls.flat().toSorted().join('')
  }
  await answer('bcd', 5)
  await answer('ef', 5)
  expect(usable()).toBe('bcdef')
  // "a" comes in second place and pushes "c" to "f" down, so only "b" stays where it was. After
  // 350 ms all six respond. The next refresh drops "f" from the end, which moves no other row, so
  // none has to wait.
  await refresh('bacdef')
  expect(usable()).toBe('b')
  act(() => jest.advanceTimersByTime(350))
  expect(usable()).toBe('abcdef')
  await refresh('bacde')
  expect(usable()).toBe('abcde')
})
