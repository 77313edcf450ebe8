/*
 * Checks that presses are held back only from rows whose place has just changed, and only for a
 * short time.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from '@/kit/text'
import {Rows} from '.'

jest.useFakeTimers()

test('a row that takes the place of another one takes no press at first', () => {
  const onPress = jest.fn()
  const draw = (...ids: number[]) => (
    <Rows rows={ids.map((id) => ({id}))}>{({id}) => <Text onPress={() => onPress(id)}>{`row ${id}`}</Text>}</Rows>
  )
  const press = (id: number) => fireEvent.press(screen.getByText(`row ${id}`))
  render(draw(1, 2, 3))
  // Without row 2, row 3 moves up to its place and is blocked, while row 1 stays first and still
  // works.
  screen.rerender(draw(1, 3))
  press(1)
  press(3)
  expect(onPress.mock.calls).toEqual([[1]])
  act(() => jest.advanceTimersByTime(350))
  press(3)
  expect(onPress).toHaveBeenLastCalledWith(3)
})
