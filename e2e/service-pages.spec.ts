/*
 * Checks the ways out of the app and back again: a chat in a frame, a partner's app in a dialog,
 * and a live room that leads to its goods. The tests all start signed in, and most of their checks
 * are about where Back or a closing button leads.
 */
import {expect, test} from './support'

// Returning the promise makes each test wait until the sign-in is done.
test.beforeEach(({sandbox}) => sandbox.signIn())

test('the customer service’s chat knows the order, and its links open pages of the app', async ({page}) => {
  await page.goto('/buyer/order/detail/701000')
  await page.getByRole('button', {name: '智能客服'}).click()
  const chat = page.frameLocator('iframe')
  await expect(chat.getByText(/^订单 \d+/)).toBeVisible()
  await chat.getByRole('button', {name: '什么时候能送到'}).click()
  await chat.getByRole('link', {name: '查看我的订单'}).dblclick() // A double click must open only one page.
  await expect(page).toHaveURL('/buyer/orders')
  // One step back must reach the chat. Had the double click opened two pages, this would land on
  // the orders again.
  await page.getByRole('button', {name: '返回'}).click()
  await expect(chat.getByRole('link', {name: '查看我的订单'})).toBeVisible()
})

test('a partner’s service opens in another app, from which one returns to the user centre', async ({page}) => {
  await page.goto('/buyer/index')
  await page.getByText('健康社区').click()
  const otherApp = page.getByRole('dialog', {name: '微信 · 健康社区'})
  await otherApp.getByRole('button', {name: '关闭'}).click()
  await expect(otherApp).toBeHidden()
  await expect(page).toHaveURL('/buyer/index')

  await page.getByText('健康社区').click()
  await expect(otherApp).toBeVisible()
  // The browser's Back has to do the same as the dialog's own button: close the other app and stay
  // in the user centre.
  await page.goBack()
  await expect(otherApp).toBeHidden()
  await expect(page).toHaveURL('/buyer/index')
  await expect(page.getByText('健康社区')).toBeVisible()
})

test('a live room can be found by its host, and leads to its goods', async ({page}) => {
  await page.goto('/live-list')
  await page.getByRole('button', {name: '直播搜索'}).click()
  // "搜索" is also part of "直播搜索", so the name has to match exactly.
  await page.getByRole('button', {name: '搜索', exact: true}).click()
  await page.getByPlaceholder('试试搜直播间/主播').fill('周药师')
  await page.getByRole('dialog').getByText('在家怎样测血压').click()
  await page.getByRole('button', {name: /预告 在家怎样测血压/}).click()
  await page.getByRole('button', {name: /去看/}).first().click()
  await expect(page).toHaveURL(/\/items\/\d+\/\d+/)
})
