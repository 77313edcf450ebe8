import {render, screen} from '@testing-library/react-native'
import {KitAvatar} from '.'

test.each([
  {text: '林', fontSize: 32, why: 'one Chinese character fills the frame'},
  {text: '小林', fontSize: 19, why: 'two need their room'},
  {text: 'L', fontSize: 19, why: 'a letter is no character'},
])('$why', ({text, fontSize}) => {
  render(<KitAvatar size="md" text={text} />)
  expect(screen.getByText(text)).toHaveStyle({fontSize})
})

test("a caller's own size holds for frame and picture", () => {
  render(<KitAvatar size="sm" src="https://host/a.png" styles={{avatarCircleWrap: {width: 36, height: 36}}} />)
  expect(screen.getByTestId('avatar-wrapper')).toHaveStyle({width: 36, height: 36})
  expect(screen.getByTestId('avatar-image')).toHaveStyle({width: 36, height: 36})
})
