/*
 * Layout events are sent by hand, since the tests have no real layout. The button depends on two
 * heights, that of the visible text and that of its hidden copy.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from '@/kit/text'
import {ReadMoreText} from '.'

const LONG = '药师把用法讲得很清楚，送来的路上还打了电话，提醒放在阴凉处。'

/**
 * The visible text comes first and the hidden copy second. Once the copy has been measured it is
 * gone, so its height can be sent only once per text.
 */
const lay = (height: number, hidden: boolean, text = LONG) => {
  const texts = screen.UNSAFE_getAllByType(Text).filter(({props}) => props.children === text)
  fireEvent(texts[hidden ? 1 : 0], 'layout', {nativeEvent: {layout: {height}}})
}

test('only a text that is cut can be unfolded and folded again', () => {
  render(<ReadMoreText numberOfLines={3}>{LONG}</ReadMoreText>)
  lay(60, false)
  lay(60, true)
  expect(screen.queryByText('展开')).toBeNull()

  render(<ReadMoreText numberOfLines={3}>{LONG}</ReadMoreText>)
  lay(60, false)
  lay(80, true)
  fireEvent.press(screen.getByText('展开'))
  // The open text is 80 high too. If this replaced the folded height of 60, the button to fold it
  // would vanish.
  lay(80, false)
  expect(screen.getByText(LONG).props.numberOfLines).toBeUndefined()
  fireEvent.press(screen.getByText('收起'))
  expect(screen.getByText(LONG).props.numberOfLines).toBe(3)
})

test('a row that a list reuses measures its new text', () => {
  const {rerender} = render(<ReadMoreText numberOfLines={3}>{LONG}</ReadMoreText>)
  lay(60, false)
  lay(60, true)
  const longer = LONG.repeat(2)
  rerender(<ReadMoreText numberOfLines={3}>{longer}</ReadMoreText>)
  lay(60, false, longer)
  lay(120, true, longer)
  expect(screen.getByText('展开')).toBeVisible()
})
