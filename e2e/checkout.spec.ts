/*
 * Buys goods in the ways the shop offers: with a coupon, for pickup, with a gift card, in two
 * payments and with medical insurance. The usual path is the product or cart, the checkout,
 * `submit`, `pay` and `paid`, after which the sandbox's records are compared with what the pages
 * showed. The last two tests interrupt that path by a reload, an expired login or a slow answer,
 * and count the contracts to make sure that nothing is ordered twice.
 */
import {expect, test} from './support'
import {acceptRules, bar, buyNow, openStoreGoods, paid, pay, submit} from './support/buying'
import {logIn, quietLogin} from './support/login'

test('a buyer pays exactly what the checkout shows, less a coupon that was exchanged for a code', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn()
  // With an empty cart and no coupons, the cart's badge must show 1, and the exchanged coupon is
  // the only one that can lower the price.
  await sandbox.setData({users: {90001: {cart: [], coupons: []}}})
  await page.goto('/')
  await page.getByRole('link', {name: '关爱爸妈健康'}).click()
  await page
    .getByRole('link', {name: /上臂式电子血压计/})
    .first()
    .click()
  await expect(page.getByTestId('item-price')).toHaveText('¥229.00')
  await bar(page).getByRole('button', {name: '加入购物车'}).click()
  await page.getByRole('dialog').getByRole('button', {name: '加入购物车'}).click()
  await bar(page).getByRole('button', {name: '1 购物车'}).click()
  await expect(page.getByRole('button', {name: /合计/})).toContainText('¥229')
  await page.getByRole('button', {name: '去结算(1)'}).click()

  const due = page.getByTestId('amount-due')
  // After this press nothing is deducted, so ¥229.00 is due. The coupon alone then explains the
  // rest: 229 − 12 = 217.
  await page.getByRole('switch', {name: '健康豆抵扣'}).click()
  await expect(due).toContainText('¥229.00')
  await page.getByRole('button', {name: /^平台优惠券/}).click()
  await page.getByRole('textbox', {name: '请输入优惠券兑换码'}).fill('SONGGUO88')
  await page.getByRole('button', {name: '兑换'}).click()
  await expect(page.getByRole('button', {name: '平台优惠券 -¥12.00'})).toBeVisible()
  await expect(due).toContainText('¥217.00')

  await submit(page)
  await pay(page, '微信支付')
  await page.getByRole('dialog').getByRole('button', {name: '支付 ¥217.00'}).click()
  await paid(page)
  await expect(page.getByText('金额 ¥217.00')).toBeVisible()
  // The record is in hundredths of a yuan. The arrays must match in length too, so there is
  // exactly one contract with one payment.
  expect((await sandbox.getPlaced()).contracts).toMatchObject([{payments: [{amount: 217_00}]}])
  expect((await sandbox.getData()).users[90001]!.cart).toEqual([])
})

test('a buyer can pick up a store’s goods at a chosen time', async ({page, sandbox}) => {
  await sandbox.signIn()
  await openStoreGoods(page)
  await page.getByRole('button', {name: '加入购物车'}).first().click()
  await bar(page).getByRole('button', {name: '去结算'}).click()
  await page.getByRole('tab', {name: '到店自提'}).click()
  await page.getByRole('button', {name: /^自提时间/}).click()
  await page.getByRole('tab', {name: '明天'}).click()
  const slot = page.getByRole('radio', {disabled: false}).nth(1)
  // The slot's text is split at the hyphen: "09:00-10:00" would give "09:00". The checkout's
  // button and the stored order must both have this start.
  const [startTime = ''] = (await slot.textContent())!.split('-')
  await slot.click()
  await page.getByRole('button', {name: '确定'}).click()
  await expect(page.getByRole('button', {name: /^自提时间/})).toContainText(startTime)

  await submit(page)
  await pay(page, '模拟支付')
  await paid(page)
  const orders = (await sandbox.getPlaced()).orders
  expect(orders).toMatchObject([{delivery: 'SITE_PICK_UP', freight: 0, timeSlot: {startTime}}])

  await openStoreGoods(page)
  await expect(bar(page).getByRole('button').last()).toHaveText('¥20起送') // The store's cart is empty.
})

test('an order that a gift card pays for completely needs no cashier', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/items/301/10101')
  await buyNow(page)
  await page.getByRole('button', {name: /^礼品卡/}).click()
  await page.getByRole('checkbox', {name: /余额 ¥500.00/}).click()
  await page.getByRole('button', {name: '确定'}).click()
  await expect(page.getByTestId('amount-due')).toContainText('¥0.00')
  await page.getByRole('button', {name: '提交订单'}).click()
  await paid(page)

  // The card held ¥500.00 and the order cost ¥24.80, so ¥475.20 must be left.
  await page.goto('/buyer/cards')
  await expect(page.getByText('¥475.20')).toBeVisible()
})

test('a presale is paid in two steps, the deposit and the balance', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/items/301/10706')
  await buyNow(page)
  await acceptRules(page)
  // `submit` returns the amount as text. At this step it must be the deposit alone, without the
  // balance.
  expect(await submit(page)).toBe('¥100.00')
  await pay(page, '模拟支付')
  await paid(page)

  // The balance is paid on a page whose address needs the contract's id, which only the sandbox's
  // records give here.
  const [ordered] = (await sandbox.getPlaced()).contracts
  await page.goto(`/buyer/preorder?tradeContractId=${ordered!.id}&orderSource=order`)
  await expect(page.getByTestId('amount-due')).toContainText('¥1,435.19')
  await page.getByRole('button', {name: '支付尾款'}).click()
  await expect(page.getByText('请在 16 天内完成支付，逾期订单将被取消')).toBeVisible()
  await pay(page, '模拟支付')
  await paid(page)
  // Paying the balance must add a second payment to the same contract instead of making another
  // one, so `others` has to be empty.
  const [contract, ...others] = (await sandbox.getPlaced()).contracts
  expect(others).toEqual([])
  expect(contract!.payments.map(({amount, status}) => [amount, status])).toEqual([
    [100_00, 'PAY_SUCCESS'],
    [1435_19, 'PAY_SUCCESS'],
  ])
})

test('an order can be paid with the medical insurance in WeChat', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/items/301/10105')
  await buyNow(page)
  const total = await submit(page)
  await pay(page, '医保移动支付')
  // The steps come in this order, and 确定 is needed twice. Without `exact` it would also match
  // longer names that contain it, such as the cashier's 确定支付¥….
  for (const step of ['确定', '去医保支付', '确定', '同意授权', '去支付', '知道了', '支付 ¥0.96']) {
    await page.getByRole('button', {name: step, exact: true}).click()
  }
  await expect(page.getByRole('heading', {name: `就医费用支付成功 ${total}`})).toBeVisible()
})

test('a checkout leads back to the cart after a reload, and continues after an expired login', async ({
  page,
  sandbox,
}) => {
  await sandbox.setData(quietLogin)
  await sandbox.signIn()
  await page.goto('/buyer/cart')
  const checkOut = page.getByRole('button', {name: /^去结算/})
  await checkOut.click()
  await expect(page.getByTestId('amount-due')).toBeVisible()
  await page.reload()
  // After the reload the cart is shown again, so the same button must be pressed once more to
  // reach the checkout.
  await checkOut.click()

  await expect(page.getByTestId('amount-due')).toBeVisible()
  // One answer with status 401 makes the app ask for a login. The cashier must then appear
  // although the test doesn't press 提交订单 again.
  await sandbox.trouble('/api/trade/order/create', {does: 'fail', status: 401, times: 1})
  await page.getByRole('button', {name: '提交订单'}).click()
  await logIn(page)
  await expect(page.getByRole('heading', {name: '支付订单'})).toBeVisible()
  expect((await sandbox.getPlaced()).contracts).toHaveLength(1)
})

test('goods are ordered once, even if the buyer loads the page again before the answer comes', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn()
  await page.goto('/buyer/cart')
  const order = async () => {
    await page.getByRole('button', {name: /^去结算/}).click()
    await page.getByRole('button', {name: '提交订单'}).click()
  }
  // Five seconds leave time to load the page again while the first order is still unanswered.
  await sandbox.trouble('/api/trade/order/create', {does: 'slow', ms: 5000, times: 1})
  const sent = page.waitForRequest('**/api/trade/order/create')
  await order()
  // The reload must wait until the request has left, or there would be no first order to ask
  // about.
  await sent
  await page.reload()
  await order()
  // The first order's fate is still unknown at this point. Answering with 取消 must not place a
  // second one.
  await page.getByRole('dialog', {name: '无法确认上次的订单'}).getByRole('button', {name: '取消'}).click()
  // Waits for the slow order to be recorded. Only then can the next press find out that it was
  // placed, and show the other dialog.
  await expect.poll(async () => (await sandbox.getPlaced()).contracts).toHaveLength(1)
  await page.getByRole('button', {name: '提交订单'}).click()
  await expect(page.getByRole('dialog', {name: '上次的订单已提交'})).toBeVisible()
  expect((await sandbox.getPlaced()).contracts).toHaveLength(1)
})
