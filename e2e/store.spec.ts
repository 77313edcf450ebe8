/*
 * Follows one button, the last in the bottom bar, from the bare minimum through the amount still
 * lacking to the checkout. A reload in between shows that the cart lasts.
 */
import {mobiles} from '../sandbox/sample/accounts'
import {expect, test} from './support'
import {openStoreGoods} from './support/buying'

test('a store’s cart can be checked out from the minimum amount on, and survives a reload', async ({page, sandbox}) => {
  await sandbox.signIn(mobiles.shopper)
  await openStoreGoods(page)
  // A locator searches anew at each use, so this one also holds after the reload and while the
  // button's text changes.
  const checkOut = page.getByTestId('bottom-bar').getByRole('button').last()
  await expect(checkOut).toHaveText('¥20起送')

  await page.getByRole('tab', {name: '器械护理'}).click()
  await page.getByRole('tab', {name: '口罩消毒'}).click()
  await page.getByRole('button', {name: '加入购物车'}).first().click()
  await expect(checkOut).toHaveText(/差¥\d+\.\d\d起送/)
  await expect(checkOut).toBeDisabled()

  await page.reload() // The store's cart is kept on the phone.
  await page.getByRole('tab', {name: '商品'}).click()
  await expect(checkOut).toHaveText(/差¥/)
  const add = page.getByRole('button', {name: '加入购物车'}).first()
  await add.click()
  await expect(checkOut).toHaveText('去结算')

  await checkOut.click()
  await expect(page).toHaveURL(/\/preorder\b.*from=cart/i)
})
