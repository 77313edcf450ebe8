/*
 * Presses three cells: one with a page, one with a page and `onPress`, and one with neither.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from '@/kit/text'
import {NavigationService} from '@/services/navigation'
import {LinkItem} from '.'

test('a cell opens its page, or calls onPress with its props if it has one', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation()
  const onPress = jest.fn()
  render(
    <>
      <LinkItem to="Orders" query={{tab: 'unpaid'}}>
        <Text>待付款</Text>
      </LinkItem>
      <LinkItem to="Orders" icon="money" onPress={onPress}>
        <Text>分享赚钱</Text>
      </LinkItem>
      <LinkItem>
        <Text>无处可去</Text>
      </LinkItem>
    </>,
  )
  await act(async () => {}) // The icon loads here.
  for (const name of ['待付款', '分享赚钱', '无处可去']) fireEvent.press(screen.getByText(name))
  // One call in all: `onPress` replaces opening the page, and the cell without `to` does nothing.
  expect(navigate.mock.calls).toEqual([['Orders', {tab: 'unpaid'}]])
  // The handler gets the cell's props, `to` included, so it can still tell which page the cell
  // names.
  expect(onPress.mock.calls).toEqual([[expect.objectContaining({to: 'Orders', icon: 'money'})]])
})
