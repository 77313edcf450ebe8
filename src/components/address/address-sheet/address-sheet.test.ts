/*
 * Checks with 200 addresses that the sheet mounts only a few cards at a time, and that the last
 * address can still be scrolled to and chosen.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {Sight} from '@/components/common/scroller/sight'
import {mobiles, openPage, press} from '@/testing/open-page'

test('of many addresses only those near the screen are mounted, and all can be chosen', async () => {
  // In tests of pages, a `Scroller` otherwise draws all of its content.
  Object.defineProperty(Sight.prototype, 'reach', {value: 800})
  Sight.prototype.locate = (_view, tell) => tell(0)

  await openPage(
    'OrderModifyAddress',
    {orderId: 700600},
    {
      as: mobiles.shopper,
      async before({getData, setData}) {
        const [address] = (await getData()).users[90001]!.addresses
        // Ids start at 1 and names at 0, so the last address has id 200 and the name 收货人199.
        const addresses = Array.from({length: 200}, (_, id) => ({...address!, id: id + 1, receiverName: `收货人${id}`}))
        await setData({users: {90001: {addresses}}})
      },
    },
  )
  await press('请选择新的收货地址')
  expect(screen.getAllByRole('radio').length).toBeLessThan(40)
  // With rows of 80, the last one starts at 199 × 80 = 15,920. That is 420 below this offset and
  // so within the reach of 800.
  fireEvent.scroll(screen.getByText('收货人0'), {nativeEvent: {contentOffset: {x: 0, y: 15_500}}})
  await press('收货人199')
  expect(screen.queryByRole('radio')).toBeNull()
  expect(screen.getByText(/收货人199/)).toBeOnTheScreen()
})
