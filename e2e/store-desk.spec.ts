/*
 * Works at a store's desk, where staff hand out orders and pay refunds. openDesk and find bring
 * the page to an order, whose code the tests read from the sandbox's data, and several tests then
 * sign in as the buyer to see the result from the other side. The later tests put the desk under
 * strain: a small screen, endless text, orders that vanish from the list, and an answer that
 * doesn't come.
 */
import type {Page} from '@playwright/test'
import {mobiles} from '../sandbox/sample/accounts'
import {expect, test} from './support'

/**
 * Needs staff to be signed in. The wait for the tab at the end makes sure that the desk is open
 * before a test goes on.
 */
async function openDesk(page: Page, store: RegExp) {
  await page.goto('/buyer/index')
  await page.getByText('门店管理').click()
  await page.getByRole('radio', {name: store}).click()
  await page.getByRole('button', {name: '确定'}).click()
  await expect(page.getByRole('tab', {name: /^自提/})).toBeVisible()
}

/**
 * Takes one of the kinds of number that the field names; the tests pass an order's code.
 */
async function find(page: Page, number: string) {
  await page.getByRole('button', {name: '搜索'}).click()
  await page.getByPlaceholder('OMS订单号、平台订单号、序号').fill(number)
  await page.keyboard.press('Enter')
}

test('the store hands out an order only for the shopper’s pick-up code', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/buyer/order/detail/701400')
  await page.getByRole('button', {name: '展示核销码'}).click()
  // Read as the buyer, before staff sign in on the same page. The anchors let through just a text
  // that is six digits and nothing else.
  const code = await page
    .getByRole('dialog')
    .getByText(/^\d{6}$/)
    .innerText()

  await sandbox.signIn(mobiles.employee)
  await openDesk(page, /滨江路店/)
  await find(page, (await sandbox.getData()).orders[701400]!.code)
  await page.getByRole('tab', {name: /^待自提/}).click()
  await page.getByRole('button', {name: '校验自提码'}).click()
  const prompt = page.getByRole('dialog', {name: '校验自提码'})
  // A wrong code comes first. The prompt has to stay open after the refusal, since the right code
  // is typed into it without opening it again.
  await prompt.getByPlaceholder('请输入自提码').fill('000000')
  await prompt.getByRole('button', {name: '提交'}).click()
  await expect(page.getByText(/自提码不正确/)).toBeVisible()
  await prompt.getByPlaceholder('请输入自提码').fill(code)
  await prompt.getByRole('button', {name: '提交'}).click()
  await expect(page.getByText('校验自提码成功')).toBeVisible()

  await sandbox.signIn()
  await page.goto('/buyer/order/detail/701400')
  await expect(page.getByText('已完成').first()).toBeVisible()
})

test('without a new login, Back closes the desk and the question about an order', async ({page, sandbox}) => {
  await sandbox.signIn(mobiles.employee)
  await openDesk(page, /滨江路店/)
  await page.getByRole('tab', {name: /^自提/}).click()
  await page.getByRole('tab', {name: /^待自提/}).click()
  await page.getByRole('button', {name: '校验自提码'}).first().click()
  const prompt = page.getByRole('dialog', {name: '校验自提码'})
  await prompt.getByPlaceholder('请输入自提码').fill('000000')
  // The login ends while the prompt is open, so the app learns of it just when the code is
  // submitted, and has to ask for a login on top of the prompt.
  await sandbox.endLogin()
  await prompt.getByRole('button', {name: '提交'}).click()
  const quickLogin = page.getByRole('dialog', {name: '本机号码一键登录'})
  await expect(quickLogin).toBeVisible()
  // The first step back closes the login alone. The next one must leave the desk and take the
  // prompt with it, as nobody is signed in to answer it.
  await page.goBack()
  await expect(quickLogin).toBeHidden()

  await page.goBack()
  await expect(page.getByText('登录/注册')).toBeVisible()
  await expect(page).toHaveURL(/buyer\/index/)
  await expect(prompt).toBeHidden()
})

test('a refund by the store appears among the buyer’s after-sales', async ({page, sandbox}) => {
  await sandbox.signIn(mobiles.employee)
  await openDesk(page, /滨江路店/)
  await page.getByRole('tab', {name: /^闪送/}).click()
  await find(page, (await sandbox.getData()).orders[700700]!.code)
  await page.getByRole('tab', {name: /^闪送/}).click()
  await page.getByRole('tab', {name: /^待呼叫骑手/}).click()
  await page.getByRole('button', {name: '更多'}).click()
  await page.getByText('部分退款').click()
  // Raises the quantity of this one product, so that there is something to refund when the form is
  // submitted.
  await page.getByRole('button', {name: /^增加.*蒙脱石散/}).click()
  await page.getByRole('button', {name: '提交'}).click()
  const sheet = page.getByRole('dialog')
  await sheet.getByRole('radio', {name: '仅退款'}).click()
  await sheet.getByRole('radio', {name: '不退运费'}).click()
  await sheet.getByRole('button', {name: '提交'}).click()
  await expect(page.getByText('提交成功')).toBeVisible()
  await expect(page.getByRole('tab', {name: /^闪送/})).toBeVisible()

  // The same page now belongs to the buyer, who has to find the refund without having asked for
  // it.
  await sandbox.signIn()
  await page.goto('/buyer/after-sales')
  await expect(page.getByRole('link', {name: /蒙脱石散/}).first()).toBeVisible()
})

test('staff on a small phone see what they still have to choose when they refuse a refund', async ({page, sandbox}) => {
  await page.setViewportSize({width: 320, height: 568})
  await sandbox.signIn(mobiles.employee)
  await page.goto('/order-management/audit?id=751100&storeId=301&orderType=FLASH&channelId=1')
  const submit = page.getByRole('button', {name: '提交'})
  const refuse = page.getByRole('radio', {name: '不通过'})
  // Nothing has been chosen yet, so submitting must scroll to the first open question. After the
  // refusal is chosen, the same press must scroll to the reasons instead.
  await submit.click()
  await expect(refuse).toBeInViewport()
  await refuse.click()
  const reason = page.getByRole('radio', {name: '超过售后期限'})
  await expect(reason).toBeVisible() // The reasons have loaded, but lie below the screen.
  await submit.click()
  await expect(reason).toBeInViewport()
})

test('a buyer’s very long name and note push no button away, and can be unfolded', async ({page, sandbox}) => {
  // 5,000 characters without a space, which is hard to wrap. They serve as the buyer's name and,
  // with one more at the end, as the order's note.
  const endless = '长'.repeat(5000)
  await sandbox.setData({users: {90001: {profile: {nickname: endless}}}, orders: {701400: {remark: `${endless}完`}}})
  await sandbox.signIn(mobiles.employee)
  await openDesk(page, /滨江路店/)
  await find(page, (await sandbox.getData()).orders[701400]!.code)
  await page.getByRole('tab', {name: /^待自提/}).click()
  await expect(page.getByRole('button', {name: '校验自提码'})).toBeInViewport()
  await page.getByText('展开', {exact: true}).last().click()
  // The unfolded text is long enough to push the button off the screen, which proves that it
  // really has opened.
  await expect(page.getByRole('button', {name: '校验自提码'})).not.toBeInViewport()
})

test('orders that a colleague finishes make nobody scroll past the next ones', async ({page, sandbox}) => {
  const order = (await sandbox.getData()).orders[740300]!
  // Makes the numbers 800010 to 800033, each a copy of one order with its own id and code.
  const ids = Array.from({length: 24}, (_, index) => 800010 + index)
  await sandbox.setData({orders: Object.fromEntries(ids.map((id) => [id, {...order, id, code: `M${id}`}]))})
  // Moving an order to shop 303 takes it out of this desk's list, as if a colleague had dealt with
  // it.
  const finish = (...done: number[]) =>
    sandbox.setData({orders: Object.fromEntries(done.map((id) => [id, {shopId: 303}]))})
  // Turns the wheel by 200 pixels per attempt until the order is in view, and gives up after 15
  // seconds.
  const scrollTo = (code: string) =>
    expect(async () => {
      await page.mouse.wheel(0, 200)
      await expect(page.getByText(code).first()).toBeInViewport({timeout: 100})
    }).toPass({intervals: [100], timeout: 15_000})
  await sandbox.signIn(mobiles.employee)
  await openDesk(page, /滨江路店/)
  await page.getByRole('tab', {name: /^待自提/}).click()
  // Hovering also puts the mouse over the list, so that the wheel scrolls it.
  await page.getByText('M800033').first().hover() // The newest order is the first.

  // Three orders near the top leave, and the later ones move up by three places. In a list loaded
  // ten at a time by position, the second batch would then start at M800020 and skip M800023 to
  // M800021, which is why these are looked for.
  await finish(800031, 800030, 800029)
  for (const next of ['M800024', 'M800023', 'M800022', 'M800021']) await scrollTo(next)

  // Leaves the list while three more orders go. After the return, the order that was last in view
  // must be there still, although the list above it has become shorter.
  await page.getByText('松果湾药房（滨江路店）').click()
  await finish(800028, 800027, 800026)
  await page.goBack()
  // Of the 24 copies 6 have left, so 18 are counted here, besides 2 orders that the desk had
  // before.
  await expect(page.getByRole('tab', {name: '待自提 20'})).toBeVisible()
  await expect(page.getByText('M800021').first()).toBeInViewport()
})

test('a refund is paid once, even if staff load the page again before the answer comes', async ({page, sandbox}) => {
  // Fills in the whole form again, as a reload clears it, and says nothing about the outcome,
  // which differs between the three calls.
  async function refund() {
    await expect(page.getByLabel(/^数量/)).toBeVisible()
    await page.getByRole('button', {name: '提交'}).click()
    const sheet = page.getByRole('dialog')
    for (const choice of ['仅退款', '不退运费']) await sheet.getByText(choice, {exact: true}).click()
    await sheet.getByRole('button', {name: '提交'}).click()
  }
  await sandbox.signIn(mobiles.employee)
  await page.goto('/oms-refund?fulfilmentOrderId=740700&storeId=301&orderType=FLASH&tabType=WAIT_NOTICE')
  // Just the first refund is left without an answer; later ones are handled as usual.
  await sandbox.trouble('*/partRefund', {does: 'hang', times: 1})
  const sent = page.waitForRequest('**/partRefund')
  await refund()
  const first = await sent
  // The reload drops the waiting request and all that the page kept in memory. The second attempt
  // must still know that a refund may be under way, and says so.
  await page.reload()
  await refund()
  await expect(page.getByText(/^可能仍在处理中/)).toBeVisible()
  // Sends the first request once more with its own method and body, so it counts as the same
  // refund arriving late.
  await page.request.fetch(first) // The backend gets to the first refund only now.
  await refund()
  await expect(page.getByText(/^提交成功/)).toBeVisible()
  const {afterSales} = await sandbox.getData()
  // Staff submitted three times and were told of a success, yet the order has a single refund.
  expect(Object.values(afterSales).filter(({orderId}) => orderId === 740700)).toHaveLength(1)
})
