/*
 * Renders the avatar and checks the styles that arrive on its elements: the font size picked for a
 * text at size `md`, and a caller's frame size that wins over the named one.
 */
import {render, screen} from '@testing-library/react-native'
import {KitAvatar} from '.'

test.each([
  {text: '林', fontSize: 32, why: 'one Chinese character is drawn large'},
  {text: '小林', fontSize: 19, why: 'two characters are drawn smaller'},
  {text: 'L', fontSize: 19, why: 'a Latin letter is drawn smaller too'},
])('$why', ({text, fontSize}) => {
  render(<KitAvatar size="md" text={text} />)
  expect(screen.getByText(text)).toHaveStyle({fontSize})
})

// The picture follows because it gets the same frame styles as the wrapper, after those of the
// size.
test('a size in styles applies to the frame and the picture', () => {
  render(<KitAvatar size="sm" src="https://host/a.png" styles={{avatarCircleWrap: {width: 36, height: 36}}} />)
  expect(screen.getByTestId('avatar-wrapper')).toHaveStyle({width: 36, height: 36})
  expect(screen.getByTestId('avatar-image')).toHaveStyle({width: 36, height: 36})
})
