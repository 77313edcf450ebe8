import {fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from '@/kit/text'
import {ReadMoreText} from '.'

const lay = (height: number, hidden: boolean) => {
  const texts = screen.UNSAFE_getAllByType(Text).filter(({props}) => props.children === '很长的评价')
  fireEvent(texts[hidden ? 1 : 0], 'layout', {nativeEvent: {layout: {height}}})
}

test('only a text that is cut can be unfolded, and folded again', () => {
  render(<ReadMoreText numberOfLines={3}>很长的评价</ReadMoreText>)
  lay(60, false)
  lay(60, true)
  expect(screen.queryByText('展开')).toBeNull()

  render(<ReadMoreText numberOfLines={3}>很长的评价</ReadMoreText>)
  lay(60, false)
  lay(80, true)
  fireEvent.press(screen.getByText('展开'))
  lay(80, false)
  expect(screen.getByText('很长的评价').props.numberOfLines).toBeUndefined()
  fireEvent.press(screen.getByText('收起'))
  expect(screen.getByText('很长的评价').props.numberOfLines).toBe(3)
})
