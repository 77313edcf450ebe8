/*
 * Runs one check on two lists of 300 addresses, the sheet on an order's page and the page for
 * selecting an address. Each place tells how to open it, how high its rows are and where the
 * choice shows up afterwards.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {Sight} from '@/components/common/scroller/sight'
import {getCommonData} from '@/services/common-data'
import {mobiles, openPage, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

/**
 * Shared by both places: the shopper's first address is copied 300 times, with the ids 1 to 300
 * and the names 收货人0 to 收货人299.
 */
const options: Options = {
  as: mobiles.shopper,
  async before({getData, setData}) {
    const [address] = (await getData()).users[90001]!.addresses
    const addresses = Array.from({length: 300}, (_, id) => ({...address!, id: id + 1, receiverName: `收货人${id}`}))
    await setData({users: {90001: {addresses}}})
  },
}

test.each([
  {
    place: 'the sheet',
    rowHeight: 80,
    async open() {
      await openPage('OrderModifyAddress', {orderId: 700600}, options)
      await press('请选择新的收货地址')
    },
    findChosen: () => screen.getByText(/收货人299/),
  },
  {
    place: 'the page',
    rowHeight: 125,
    open: () => openPage('SelectAddress', {selectedId: 1}, options),
    // The page hands its choice on through the common data and not as a text on the screen, so the
    // test looks there.
    findChosen: () => getCommonData().preOrderCommonData?.selectedAddress,
  },
])('of 300 addresses $place mounts only those near the screen, and all can be chosen', async (opener) => {
  // In tests of pages, a `Scroller` otherwise draws all of its content.
  Object.defineProperty(Sight.prototype, 'reach', {value: 800})
  Sight.prototype.locate = (_view, tell) => tell(0)

  await opener.open()
  expect(screen.getAllByRole('radio').length).toBeLessThan(40)
  // Stops four rows above the last one. For the sheet that is 295 × 80 = 23,600 with the last row
  // at 23,920; for the page 36,875 and 37,375. Both gaps, 320 and 500, are within the reach of
  // 800.
  const end = {x: 0, y: 295 * opener.rowHeight}
  fireEvent.scroll(screen.getByText('收货人0'), {nativeEvent: {contentOffset: end}})
  await press('收货人299')
  // No radio is left once the sheet has closed or the page has been left.
  expect(screen.queryByRole('radio')).toBeNull()
  expect(opener.findChosen()).toBeTruthy()
})
