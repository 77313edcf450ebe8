/*
 * Follows the number of coupons in the wallet as one is received and another exchanged for a code,
 * and checks that the second half of a double tap does nothing on the page that has just opened.
 */
import {expect, test} from './support'

test('a coupon appears in the wallet after it was received or exchanged for a code', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/buyer/coupons')
  await expect(page.getByRole('tab', {name: '已领取(2)'})).toBeVisible()

  await page.getByRole('button', {name: '去领券中心'}).click()
  await expect(page.getByText('满59元可用')).toBeVisible()
  await page.getByRole('button', {name: '立即领取'}).first().click()
  await expect(page.getByText('领取成功')).toBeVisible()
  await expect(page.getByRole('button', {name: '立即使用'})).toBeVisible()
  await page.goBack()
  // Going back must show 3 at once, although the wallet had 2 when it was left.
  await expect(page.getByRole('tab', {name: '已领取(3)'})).toBeVisible()
  await expect(page.getByText('满59元可用')).toBeVisible()

  await page.getByRole('button', {name: '兑换优惠券'}).click()
  const code = page.getByPlaceholder('请输入优惠券兑换码')
  // The wrong code comes first, to show that the form can still be used after its refusal.
  await code.fill('SONGGUO99')
  await page.getByRole('button', {name: '兑换', exact: true}).click()
  await expect(page.getByText(/兑换码不正确/)).toBeVisible()
  await code.fill('SONGGUO88')
  await page.getByRole('button', {name: '兑换', exact: true}).click()
  await page.getByRole('button', {name: '取消'}).click()
  await page.goBack()
  await expect(page.getByRole('tab', {name: '已领取(4)'})).toBeVisible()
  await expect(page.getByText('满79元可用')).toBeVisible()
})

test('a double tap that leaves a sheet for another page presses nothing there', async ({page, sandbox}) => {
  await sandbox.signIn()
  // The clock must be installed before the page loads, so that the page's timers run on it.
  await page.clock.install()
  await page.goto('/buyer/cart')
  await page.getByRole('button', {name: '领券'}).first().click()
  const use = page.getByRole('dialog').getByRole('button', {name: '立即使用'}).last()
  await expect(use).toBeVisible()
  // The clock is stopped, so that the time between the taps is the same on a busy machine.
  await page.clock.pauseAt(Date.now() + 60_000)
  // The position is noted before the first tap, because the second must hit the same spot after
  // the sheet has gone.
  const {x, y} = (await use.boundingBox())!
  await page.mouse.click(x + 20, y + 20)
  await page.clock.runFor(150)
  await expect(page.getByRole('link', {name: /布洛芬/}).first()).toBeVisible()
  await page.mouse.click(x + 20, y + 20)
  // Another second gives a wrongly accepted tap time to open a page, which the address would then
  // show.
  await page.clock.runFor(1000)
  await expect(page).toHaveURL(/search/)
})
