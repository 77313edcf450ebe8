/*
 * Checks that a payment survives interruptions: a closed wallet, a step back from the cashier and
 * a reload of the result. The first test also compares the stored payments with the amounts shown.
 */
import {expect, test} from './support'
import {acceptRules, buyNow, submit} from './support/buying'

test('a cancelled payment can be repeated, for the same amount and only once', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/')
  await page
    .getByRole('link', {name: /碘伏消毒棉棒/})
    .first()
    .click()
  await buyNow(page)
  await acceptRules(page)
  // The amount as the page writes it. It goes into the names of the buttons below, so a changed
  // amount on the second try would fail to match.
  const total = await submit(page)
  await page.getByRole('button', {name: `确定支付${total}`}).click()
  // A locator is looked up anew at each use, so this one also finds the wallet that opens for the
  // second try.
  const wallet = page.getByRole('dialog', {name: '支付宝 · 付款'})
  await wallet.getByRole('button', {name: '关闭'}).click()
  await expect(page.getByRole('heading', {name: '支付失败'})).toBeVisible()

  await page.getByRole('button', {name: '重新支付'}).click()
  await page.getByRole('button', {name: `确定支付${total}`}).click()
  await wallet.getByRole('button', {name: `支付 ${total}`}).click()
  await expect(page.getByRole('heading', {name: '支付成功'})).toBeVisible()
  await expect(page.getByText(`金额 ${total}`)).toBeVisible()
  const [contract] = (await sandbox.getPlaced()).contracts
  // Both tries belong to one contract: the cancelled payment stays as closed, and the repeated one
  // is added after it.
  expect(contract!.payments.map(({status, amount}) => [status, `¥${(amount / 100).toFixed(2)}`])).toEqual([
    ['PAY_CLOSED', total],
    ['PAY_SUCCESS', total],
  ])

  await page.goBack()
  await expect(page).toHaveURL(/\/items\//)
})

test('Back from an unpaid order asks first, and a reload doesn’t lose the payment’s result', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn()
  await page.goto('/items/301/10101')
  await buyNow(page)
  await sandbox.trouble('/api/trade/pay/cashier', {does: 'slow', ms: 2000}) // It asks while it loads, too.
  await submit(page)
  // The cashier's answer takes two seconds, so this step back comes while the page is still
  // loading.
  await page.goBack()
  await page.getByRole('button', {name: '继续支付'}).click()
  await expect(page).toHaveURL(/\/cashier/)
  await page.getByRole('radio', {name: '模拟支付'}).click()
  await page.getByRole('button', {name: /^确定支付/}).click()
  await expect(page).toHaveURL(/\/checkout/)
  // A reload wipes the page's memory, so the result has to be found again without it.
  await page.reload()
  await expect(page.getByRole('heading', {name: '支付成功'})).toBeVisible()
})
