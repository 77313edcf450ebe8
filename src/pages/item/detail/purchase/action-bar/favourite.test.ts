/*
 * Opens the whole item page and presses the favourites button, once as a guest who logs in after
 * the press and once as a logged-in shopper.
 */
import {screen} from '@testing-library/react-native'
import {finishLogin} from '@/services/login'
import {change, mobiles, openPage, press} from '@/testing/open-page'

const monitor = {shopId: 301, shopItemId: 10701}

test('an item that a guest marks as a favourite is one after the login', async () => {
  const {sandbox} = await openPage('ItemDetail', monitor)
  await press('收藏')
  await sandbox.signIn('19900007777')
  await change(finishLogin)
  expect(screen.getByText('收藏成功')).toBeOnTheScreen()
})

test('a press adds the item to the favourites, and the next one removes it', async () => {
  const {sandbox} = await openPage('ItemDetail', monitor, {as: mobiles.shopper})
  const isKept = async () =>
    Object.values((await sandbox.getData()).users).some((user) => user.favouriteItemIds.includes(10701))
  // The state before is read, not assumed, so the test holds whether or not the data starts with
  // the item as a favourite.
  const before = await isKept()
  await press('收藏')
  expect(await isKept()).toBe(!before)
  await press('收藏')
  expect(await isKept()).toBe(before)
})
