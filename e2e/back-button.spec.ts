/*
 * Checks how the browser's Back treats what lies over a page: one step closes the picture or
 * answers the question, and only the next leaves the page. Each test builds its history by
 * pressing through the app, and then compares what is visible with the address, because either
 * could change without the other.
 */
import {expect, test} from './support'
import {acceptRules, buyNow, submit} from './support/buying'

test('the browser’s Back first closes a picture that covers the page, and then leaves the page', async ({page}) => {
  await page.goto('/search?keyword=血压计')
  await page
    .getByRole('link', {name: /上臂式电子血压计/})
    .first()
    .click()
  await page.getByRole('button', {name: '查看全部'}).click()
  const evaluations = page.getByRole('tab', {name: /^带图/})
  await page.getByRole('button', {name: '图片 1', exact: true}).first().click()
  const picture = page.getByRole('dialog')
  await expect(picture).toBeVisible()

  // Three steps undo three layers in turn: the picture, the evaluations and the product's page.
  await page.goBack()
  await expect(picture).toBeHidden()
  await expect(evaluations).toBeVisible()
  await page.goBack()
  await expect(evaluations).toBeHidden()
  await expect(page).toHaveURL(/\/items\//)
  await page.goBack()
  await expect(page).toHaveURL(/\/search/)
})

test('the browser’s Back answers a question with no', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/account/setting')
  await page.getByRole('button', {name: '地址管理'}).click()
  await page.getByRole('button', {name: '删除'}).first().click()
  const question = page.getByRole('dialog', {name: '提示'})
  await expect(question).toBeVisible()

  await page.goBack()
  await expect(question).toBeHidden()
  await expect(page).toHaveURL(/address\/manage/)
  await page.goBack()
  await expect(page).toHaveURL(/account\/setting/)
})

test('when Back answers a question and so opens another page, the address follows', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/buyer/cart')
  await page.getByRole('button', {name: /去结算/}).click()
  // The order's request fails as if the phone were offline, so the app can't know whether the
  // order was placed, and says so in a question.
  await sandbox.trouble('/api/trade/order/create', {does: 'offline'})
  await page.getByRole('button', {name: '提交订单'}).click()
  await expect(page.getByRole('dialog', {name: '提示'})).toContainText('订单可能已经提交')

  await page.goBack()
  await expect(page.getByText('我的订单')).toBeVisible()
  await expect(page).toHaveURL(/buyer\/orders/)
  // A single step leads from the orders to the cart, so the checkout must no longer lie between
  // them.
  await page.goBack()
  await expect(page).toHaveURL(/buyer\/cart/)
})

test('Back pressed twice in a hurry asks once, and page and address stay together', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/')
  await page
    .getByRole('link', {name: /碘伏消毒棉棒/})
    .first()
    .click()
  await buyNow(page)
  await acceptRules(page)
  await submit(page)
  // Browsers give up what a page is loading when Back is pressed twice.
  await expect(page.getByRole('button', {name: /^确定支付¥/})).toBeVisible()
  // Both calls run in one script, without a wait in between. `page.goBack()` would wait for each
  // step.
  await page.evaluate(() => {
    history.back()
    history.back()
  })
  await page.getByRole('button', {name: '继续支付'}).click()
  await expect(page).toHaveURL(/\/cashier/)
  // Staying once must not use up the question: a later Back asks again, and only then is the
  // cashier left.
  await page.goBack()
  await page.getByRole('button', {name: '确定离开'}).click()
  await expect(page).toHaveURL(/\/items\//)
})
