/*
 * Covers staff who buy for themselves at a staff price and staff who order for a customer. serve
 * opens such an order from the user centre, and the tests then buy, consult a doctor or switch
 * customers. What they guard is the border between the roles: an order belongs to the customer,
 * nothing is left over for the next one, and a fresh load of the page ends the mode with a
 * message.
 */
import type {FrameLocator, Page} from '@playwright/test'
import {mobiles} from '../sandbox/sample/accounts'
import {expect, test} from './support'
import {bar, buyNow, paid, pay, submit} from './support/buying'
import {proveNumber} from './support/login'

test('a purchase in the staff’s own mall lowers their quota', async ({page, sandbox}) => {
  await sandbox.signIn(mobiles.employee)
  await page.goto('/buyer/index')
  await page.getByText('内购商城').click()
  await expect(page.getByText('¥3,000.00')).toBeVisible()
  await page.getByRole('link', {name: /维生素C咀嚼片/}).click()
  await buyNow(page)
  await page.getByRole('tab', {name: '到店自提'}).click()
  await expect(bar(page)).toContainText('¥31.92') // The price is without freight.
  await submit(page)
  await pay(page)
  await paid(page)
  await page.getByRole('button', {name: '查看订单'}).click()
  await page.getByRole('tab', {name: '内购商城'}).click()
  // The quota falls by exactly what was paid: 3,000.00 − 31.92 = 2,968.08.
  await expect(page.getByText('¥2,968.08')).toBeVisible()

  // A new load of the page leaves the staff's mall. The dialog has to say so, and the address that
  // was asked for must still open.
  await page.goto('/about')
  await expect(page.getByRole('dialog', {name: '内购商城'})).toContainText('已退出')
  await expect(page).toHaveURL('/about')
})

/**
 * Expects staff to be signed in already. The number is the customer's, and after the last press
 * the page acts for that customer.
 */
async function serve(page: Page, mobile: string) {
  await page.goto('/buyer/index')
  await page.getByText('代客下单').click()
  await proveNumber(page, mobile)
  await page.getByRole('button', {name: '登录', exact: true}).click()
}

test('staff can order for a customer, and the next customer sees nothing of it', async ({page, sandbox}) => {
  await sandbox.signIn(mobiles.employee)
  await serve(page, mobiles.shopper)
  await page.getByText('布洛芬缓释胶囊').first().click()
  await buyNow(page)
  await submit(page)
  await pay(page)
  await paid(page)

  // The order must belong to the customer, 90001, and not to the employee who placed it.
  expect((await sandbox.getPlaced()).contracts).toMatchObject([{userId: 90001}])
  // Loading the user centre anew ends the service, so these are the employee's own orders, and
  // there are none.
  await page.goto('/buyer/index')
  await page.getByRole('button', {name: '我的订单'}).click()
  await expect(page.getByText('暂无相关订单~')).toBeVisible()

  // Another customer on the same page: the first one's cart mustn't show up here.
  await serve(page, '19900007777')
  await page.getByRole('button', {name: '跳过'}).click()
  await page.getByRole('tab', {name: '购物车'}).click()
  await expect(page.getByText('购物车中没有商品喔')).toBeVisible()
})

test.describe('the doctor’s page leads staff back to the customer’s order', () => {
  async function consult(page: Page) {
    await serve(page, mobiles.shopper)
    await page.getByRole('tab', {name: '处方需求单'}).click()
    await page.getByRole('button', {name: '重新问诊'}).first().click()
    await page.getByRole('dialog').getByRole('button', {name: '重新问诊'}).click()
    await page.getByRole('checkbox', {name: '原发性高血压'}).click()
    await page.getByRole('button', {name: '提交问诊'}).click()
  }
  // Works on a window and on a frame alike, as both offer getByRole. The two tests differ just in
  // where the doctor's page appears.
  async function leave(doctor: Page | FrameLocator) {
    await doctor.getByRole('button', {name: '一直在用，效果很好'}).click()
    await doctor.getByRole('link', {name: /返回商城/}).click()
  }

  test('from a window of its own', async ({page, sandbox}) => {
    await sandbox.signIn(mobiles.employee)
    // The popup opens at the last press of consult, so the wait for it starts alongside.
    const [doctor] = await Promise.all([page.waitForEvent('popup'), consult(page)])
    await leave(doctor)
    // Like the popup, the closing has to be awaited from before the press that causes it.
    const closing = doctor.waitForEvent('close')
    await doctor.getByRole('button', {name: '关闭此页'}).click()
    await closing
    await expect(page.getByRole('heading', {name: '处方需求单'})).toBeVisible()
  })

  test('in a browser with one window', async ({page, sandbox}) => {
    // Runs before the page's own scripts. A null from window.open is what a page gets when no
    // window can be opened, and the app then has to offer the doctor's page within itself.
    await page.addInitScript(() => {
      window.open = () => null
    })
    await sandbox.signIn(mobiles.employee)
    await consult(page)
    await page.getByRole('dialog', {name: '打开网页'}).getByRole('button', {name: '打开'}).click()
    await leave(page.frameLocator('iframe').last())
    await expect(page.getByRole('tab', {name: '处方需求单', selected: true})).toBeVisible()
    // The way back from the frame mustn't end the service for the customer.
    await expect(page.getByText('正在为顾客')).toBeVisible()
  })
})

test('an order for a customer goes on beside another tab, and a reload ends it with a word', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn(mobiles.employee)
  await serve(page, mobiles.shopper)
  await page.getByText('布洛芬缓释胶囊').first().click()
  // A second tab shares the browser's storage with the first. Loading the app there mustn't end
  // the order that is going on here.
  const other = await page.context().newPage()
  await other.goto('/about')
  await expect(other.getByRole('heading', {name: '关于'})).toBeVisible()
  await page.goBack()
  const tab = page.getByRole('tab', {name: '购物车'})
  const place = await tab.boundingBox()
  await tab.click()
  await expect(page.getByRole('checkbox', {name: /感冒灵颗粒/})).toBeVisible()
  expect(await tab.boundingBox()).toEqual(place) // The cart's own bar doesn't push the tabs up.

  // Unlike the other tab, a reload of this one does end the service, and staff are told and
  // brought to the user centre.
  await page.reload()
  await expect(page.getByRole('dialog', {name: '代客下单'})).toContainText('已退出')
  await expect(page).toHaveURL('/buyer/index')
})
