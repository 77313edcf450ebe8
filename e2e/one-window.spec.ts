/*
 * Pays for an item in a browser that can't open a second window, so the payment page loads in the
 * app's own. The test then walks back through the history, to the result and on to the item.
 */
import {expect, test} from './support'
import {buyNow, paid, submit} from './support/buying'

test('in a browser with one window, Alipay’s site takes the app’s place, and Back leads to the payment’s result', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn()
  // Must be set before the first `goto`, as init scripts run ahead of the page's own. A browser
  // that blocks a window also returns null.
  await page.addInitScript(() => {
    window.open = () => null
  })
  // Without the sandbox's wallet, people pay on a web page, as with any other backend.
  await page.route('/items/301/10101', async (route) => {
    const response = await route.fetch()
    await route.fulfill({response, body: (await response.text()).replace('name="other-apps"', '')})
  })
  await page.goto('/items/301/10101')
  await buyNow(page)
  const total = await submit(page)
  const pay = page.getByRole('button', {name: `确定支付${total}`})
  const question = page.getByRole('dialog', {name: '打开网页'})
  await pay.click()
  // Declines once, to show that the question can be closed and the same button pressed again.
  await question.getByRole('button', {name: '关闭'}).click()
  await pay.click()
  await question.getByRole('button', {name: '打开'}).click()
  await page.getByRole('button', {name: `支付 ${total}`}).click()
  await expect(page.getByText('支付已结束')).toBeVisible()
  await page.goBack()
  await paid(page)
  // One step back from the result must reach the item, not the cashier.
  await page.goBack()
  await expect(page).toHaveURL(/\/items\//)
})
