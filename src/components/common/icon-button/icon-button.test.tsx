/*
 * Checks where a press on the button leads. `navigate` is replaced by a spy, so no page opens.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {IconButton} from '.'

test('a press calls onPress, or opens the page of linkParams if there is no onPress', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation()
  const onPress = jest.fn()
  const press = (props: object) => {
    render(<IconButton type="share" label="分享" {...props} />)
    fireEvent.press(screen.getByRole('button', {name: '分享'}))
    screen.unmount()
  }
  press({})
  press({onPress, linkParams: ['Cart']})
  // The first press had neither prop and did nothing. The second had both, and `onPress` won over
  // `linkParams`.
  expect([onPress, navigate].map(({mock}) => mock.calls.length)).toEqual([1, 0])
  press({linkParams: ['ShopHome', {shopId: 301}]})
  expect(navigate).toHaveBeenCalledWith('ShopHome', {shopId: 301})
})
