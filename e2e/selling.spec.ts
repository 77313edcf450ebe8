/*
 * Follows distributors from the application to the payout. Time is moved by the sandbox wherever a
 * decision or a payment is pending, and the page is then read again. The first test links the
 * parts: the shared link carries the distributor, the order's request has to pass that on, and the
 * income page has to show it. The later ones start with an account prepared by sign-in, a
 * parameter in the URL or sandbox data.
 */
import {mobiles} from '../sandbox/sample/accounts'
import {expect, test} from './support'
import {bar, buyNow, paid, pay, submit} from './support/buying'

test('a new distributor earns a commission when somebody buys through a shared item', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/')
  await page.getByRole('link', {name: '分销中心'}).click()
  await page.getByRole('textbox', {name: '姓名'}).fill('林小满')
  await page.getByRole('checkbox').click()
  await page.getByRole('button', {name: '立即加入'}).click()
  await expect(page.getByText('审核中', {exact: true})).toBeVisible()

  // The application stays under review until time passes, and the reload fetches the decision.
  await sandbox.passTime(20)
  await page.reload()
  await page.getByRole('button', {name: '进入分销首页'}).click()
  await expect(page.getByRole('link', {name: /^维生素C咀嚼片/}).first()).toBeVisible()
  await page.getByRole('button', {name: '加入我的店铺'}).first().click()
  await expect(page.getByRole('button', {name: '移出我的店铺'}).first()).toBeVisible()

  await page
    .getByRole('button', {name: /^预计赚/})
    .first()
    .click()
  await page.getByRole('button', {name: '使用图片'}).click()
  await bar(page).getByRole('button', {name: '分享'}).click()
  await page.getByRole('button', {name: '微信好友'}).click()
  await page.getByRole('button', {name: '作为收到的人打开'}).click()
  // From here on the page plays the receiver of the link, and dId is what ties the coming purchase
  // to the distributor.
  await expect(page).toHaveURL(/\/items\/301\/10501\?dId=\d+/)

  const {distributor} = (await sandbox.getData()).users[90001]!
  // Not awaited yet: the request goes out during buyNow, so the wait must already be running by
  // then.
  const render = page.waitForRequest('**/api/trade/order/render')
  await buyNow(page)
  const [line] = (await render).postDataJSON().renderTradeOrderLineReqVO
  // This checks what the app sends and not just what it shows. Without the distributor in the
  // order's line, the purchase would go through and earn nobody anything.
  expect(line).toMatchObject({distributorId: distributor?.id, distributeRewardMode: 'SHARE_LINK'})
  await submit(page)
  await pay(page)
  await paid(page)

  await page.goto('/distribution/income')
  await expect(page.getByText('未结算').nth(1)).toBeVisible() // The first of these texts is the filter.
  // The shop's number is the distributor's plus 10,000, so distributor 60001 would have shop
  // 70001.
  await page.goto(`/distribution/shop/index?shopId=${distributor!.id! + 10_000}`)
  await expect(page.getByText(/维生素C咀嚼片/)).toBeVisible()
})

test('a refused distributor sees the reason, and can correct the application', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/distribution/apply?distributorId=60001')
  const name = page.getByRole('textbox', {name: '姓名'})
  // An application under this name is refused once time has passed, and the same form with another
  // name is accepted further below.
  await name.fill('驳回')
  await page.getByRole('checkbox').click()
  await page.getByRole('button', {name: '立即加入'}).click()
  await expect(page.getByText('审核中', {exact: true})).toBeVisible()

  await sandbox.passTime(20)
  await page.reload()
  await expect(page.getByText('姓名与实名信息不一致', {exact: false})).toBeVisible()
  await page.getByRole('button', {name: '重新申请'}).click()
  // The refused name must still be in the form, so that it can be corrected and not typed from
  // nothing. The checkbox has to be ticked again.
  await expect(name).toHaveValue('驳回')
  await name.fill('林小满')
  await page.getByRole('checkbox').click()
  await page.getByRole('button', {name: '立即加入'}).click()
  await expect(page.getByText('审核中', {exact: true})).toBeVisible()
  await sandbox.passTime(20)
  const {distributor} = (await sandbox.getData()).users[90001]!
  // The parent comes from distributorId in the first URL. It has to survive the refusal, the
  // reload and the second application.
  expect(distributor).toMatchObject({status: 'ENABLED', parentId: 60001})
})

test('a commission can be paid out by a new payout method', async ({page, sandbox}) => {
  await sandbox.signIn(mobiles.employee)
  // With no payout method left, asking for the money must lead to adding one first.
  await sandbox.setData({users: {90002: {payoutWays: []}}})
  await page.goto('/distribution/profile')
  // Matches an amount or a lone dash, which is what the page shows while it has no figure.
  const balance = page.getByText(/^(¥\d+\.\d\d|-)$/).first()
  // Waits for a real amount from ¥100.00 to ¥199.99 before it is read. A dash read too early would
  // later be searched for as the payout's name.
  await expect(balance).toHaveText(/^¥1\d\d\.\d\d$/)
  const amount = await balance.textContent()

  await page.getByRole('button', {name: '申请发放'}).click()
  await page.getByRole('dialog').getByRole('button', {name: '立即设置'}).click()
  await page.getByRole('button', {name: '新增发放方式'}).click()
  await page.getByRole('dialog').getByRole('button', {name: '好'}).click()
  await page.getByRole('textbox', {name: '姓名'}).fill('周青禾')
  await page.getByRole('textbox', {name: '身份证号码'}).fill('310101198809121016')
  await page.getByRole('textbox', {name: '联系方式'}).fill('19900005678')
  await page.getByRole('button', {name: '保存'}).click()
  await page.getByRole('button', {name: /工资发放/}).click()
  await bar(page).getByRole('button', {name: '申请发放'}).click()
  await page.getByRole('dialog').getByRole('button', {name: '确定'}).click()

  await expect(page.getByRole('heading', {name: '发放明细'})).toBeVisible()
  // The payout is found by its amount, so it must be for the whole balance that was read before.
  await expect(page.getByRole('button', {name: amount ?? ''}).first()).toContainText('申请中')
  await sandbox.passTime(20)
  await page
    .getByRole('button', {name: amount ?? ''})
    .first()
    .click()
  await expect(page.getByRole('heading', {name: '发放详情'})).toBeVisible()
  await expect(page.getByText('打款成功').filter({visible: true})).toBeVisible()
  await page.goto('/distribution/profile')
  // The locator is looked up anew on the reloaded page. The whole balance was paid out, so nothing
  // may remain.
  await expect(balance).toHaveText('¥0.00')
})

test('without a network, a distributor isn’t sent away from the distribution centre', async ({page, sandbox}) => {
  await sandbox.signIn(mobiles.employee)
  await page.goto('/buyer/index')
  // The trouble begins after the user centre has been opened and covers the API's paths, so the
  // next page itself can still load and has to cope without answers.
  await sandbox.trouble('/api/*', {does: 'offline'})
  await page.goto('/distribution/profile')
  await expect(page.getByRole('heading', {name: '分享赚钱'})).toBeVisible()
  await expect(page.getByText(/^(¥\d+\.\d\d|-)$/).first()).toHaveText('-')
  // Checked last, after the dash has shown that the figures are missing: a failed request mustn't
  // be taken for the answer that this user is no distributor.
  await expect(page).toHaveURL(/\/distribution\/profile$/)
})
