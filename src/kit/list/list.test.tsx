/*
 * Draws list rows and checks which handler a press reaches and how many lines their texts may
 * take.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Pressable} from 'react-native'
import {List} from '.'

test('a row without handlers passes a press on to its parent', () => {
  const onPress = jest.fn()
  render(
    <Pressable {...{onPress}}>
      <List.Item>收货地址</List.Item>
    </Pressable>,
  )
  fireEvent.press(screen.getByText('收货地址'))
  expect(onPress).toHaveBeenCalledTimes(1)
})

// The counts stand in the order `onPress`, `onClick`, so `[0, 1]` means one call of `onClick` and
// none of `onPress`.
test('a disabled row still calls its handler, and onClick replaces onPress', () => {
  const onPress = jest.fn()
  const onClick = jest.fn()
  render(
    <List.Item disabled {...{onPress, onClick}}>
      收货地址
    </List.Item>,
  )
  fireEvent.press(screen.getByRole('button'))
  expect([onPress, onClick].map((handler) => handler.mock.calls.length)).toEqual([0, 1])
})

// `undefined` stands for no limit. With `multipleLine` a single string may wrap, but two strings
// are held to one line each, and `wrap` lifts the limit for both.
test.each([
  {row: <List.Item>一行</List.Item>, lines: [1]},
  {row: <List.Item multipleLine>多行</List.Item>, lines: [undefined]},
  {row: <List.Item multipleLine>{['每段', '一行']}</List.Item>, lines: [1, 1]},
  {row: <List.Item wrap>{['每段', '多行']}</List.Item>, lines: [undefined, undefined]},
])('the texts of row $# have the line limits $lines', ({row, lines}) => {
  render(row)
  expect(screen.getAllByTestId('item-wrap-default').map((text) => text.props.numberOfLines)).toEqual(lines)
})
