/*
 * Renders `CommonFlatList` under fake timers and checks what its wrapper adds to the library's
 * list: how often it asks for more rows, which index a moved row gets, and how it treats repeated
 * keys.
 */
import {useCallback, useState} from 'react'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from '@/kit/text'
import {CommonFlatList} from '.'

jest.useFakeTimers()

const numbers = (count: number) => Array.from({length: count}, (_, id) => ({id}))

test('a list too short to scroll requests more, once for each page and not for each render', () => {
  const onEndReached = jest.fn()
  const draw = (count: number) => (
    <CommonFlatList data={numbers(count)} renderItem={() => <Text>row</Text>} onEndReached={onEndReached} />
  )
  const {rerender} = render(draw(2))
  // `numbers` builds a new array with equal rows, which stands for a page that maps its rows while
  // it renders.
  rerender(draw(2))
  expect(onEndReached).toHaveBeenCalledTimes(1)
  rerender(draw(4))
  expect(onEndReached).toHaveBeenCalledTimes(2)
  rerender(draw(0))
  // Drops whatever the empty list reported, so the last count covers just the steps to 4 and to 40
  // rows.
  onEndReached.mockClear()
  rerender(draw(4))
  rerender(draw(40))
  expect(onEndReached).toHaveBeenCalledTimes(1)
})

test('a row that has moved up gets its new index', () => {
  function List() {
    const [names, setNames] = useState(['a', 'b', 'c'])
    // It stays the same function, so the new index has to reach the row through the list itself.
    const renderItem = useCallback(
      ({item, index}: {item: string; index: number}) => (
        <Text onPress={() => setNames((now) => now.toSpliced(index, 1))}>{item}</Text>
      ),
      [],
    )
    return <CommonFlatList data={names} keyExtractor={String} renderItem={renderItem} />
  }
  render(<List />)
  fireEvent.press(screen.getByText('a'))
  act(() => jest.advanceTimersByTime(350)) // Rows that have just moved take no press.
  // The row "b" is now at index 0. With its old index 1 it would delete "c" instead.
  fireEvent.press(screen.getByText('b'))
  expect(screen.queryByText('b')).toBeNull()
  expect(screen.getByText('c')).toBeTruthy()
})

test('two rows with the same key are both shown', () => {
  render(
    <CommonFlatList data={['a', 'b', 'b', 'c']} keyExtractor={String} renderItem={({item}) => <Text>{item}</Text>} />,
  )
  expect(screen.getAllByText('b')).toHaveLength(2)
})
