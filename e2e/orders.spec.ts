/*
 * Follows orders from the purchase to receipt, refund, exchange, time-out and cancellation. The
 * tests act through the pages as a buyer would, and use the sandbox to prepare records, to let
 * time pass and to read what was stored. Steps that the shop or a carrier would take need
 * `passTime`, after which a page must be loaded anew or ask again to show them.
 */
import {readFileSync} from 'node:fs'
import type {Page} from '@playwright/test'
import {mobiles} from '../sandbox/sample/accounts'
import {expect, refuseCard, refusePosition, test} from './support'
import {bar, paid, pay, submit} from './support/buying'
import {logIn, quietLogin} from './support/login'

const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).click()
/**
 * The text may stand on the page several times, and an assertion on more than one element would
 * fail, hence `first`.
 */
const status = (page: Page, text: string) => expect(page.getByText(text, {exact: true}).first()).toBeVisible()

/**
 * Climbs two elements up from the label, to the one that holds its value too. A change in the
 * nesting of these rows breaks it.
 */
const row = (page: Page, label: string) => page.getByText(label, {exact: true}).locator('../..')

/** Lets time pass, and loads the page anew, because orders and after-sales change in the sandbox meanwhile. */
async function later(page: Page, sandbox: {passTime: (seconds: number) => Promise<unknown>}, seconds: number) {
  await sandbox.passTime(seconds)
  await page.reload()
}

/**
 * Expects the form for the parcel to be open, and ends on the list of after-sales. The first text
 * box takes the carrier and the last one the parcel's number.
 */
async function sendBack(page: Page) {
  await page.getByRole('radio', {name: '自行寄回'}).click()
  await page.getByRole('textbox').first().fill('松果速运')
  await page.getByRole('textbox').last().fill('SG7412580369')
  await press(page, '提交')
  await expect(page).toHaveURL('/buyer/after-sales')
}

test.describe('the main road', () => {
  // Starts without cookies or stored data, so the visitor is signed out and is asked for consent
  // and position first.
  test.use({storageState: {cookies: [], origins: []}})

  test('a new user orders, pays, receives, reviews and returns a product, and gets the money back', async ({
    page,
    sandbox,
  }) => {
    // This one test goes through the whole life of an order, and needs more time than the others.
    test.setTimeout(180_000)
    const ibuprofen = 301011
    // Reads the stock afresh at each call, so that it can be compared before the purchase, after
    // the payment and after the return.
    const stock = async () => (await sandbox.getData()).shopSkus[ibuprofen]!.stock
    const before = await stock()
    // 青禾 has no orders yet. She gets the addresses of 小满, so that the test needn't fill in a new one.
    const {addresses} = (await sandbox.getData()).users[90001]!
    await sandbox.setData({...quietLogin, users: {90002: {addresses}}})

    await page.goto('/')
    await press(page, '同意')
    await refusePosition(page)
    await refuseCard(page)
    await press(page, /^搜索/)
    await page.getByRole('textbox').fill('布洛芬')
    await page.getByRole('textbox').press('Enter')
    await page
      .getByRole('link', {name: /布洛芬缓释胶囊/})
      .first()
      .click()
    await bar(page).getByRole('button', {name: /立即/}).click()
    // The bar's button only opens a sheet, and the sheet has a button of its own that goes on with
    // the purchase.
    await page.getByRole('dialog').getByRole('button', {name: /^立即/}).click()
    // The guest is stopped here to sign in, and must then land in the checkout with the chosen
    // product.
    await logIn(page, mobiles.employee)
    await page.getByRole('tab', {name: '快递', exact: true}).click()
    await expect(page.getByRole('heading', {name: '松果湾健康旗舰店'})).toBeVisible()
    await submit(page)
    await pay(page)
    await paid(page)
    expect(await stock()).toBe(before - 1)

    await press(page, '查看订单')
    await later(page, sandbox, 20)
    await status(page, '待收货')
    // Receipt takes three presses: on the order, on the page that follows and in its dialog.
    await page.getByRole('button', {name: '确认收货'}).first().click()
    await press(page, '确认收货')
    await page.getByRole('dialog').getByRole('button', {name: '确认收货'}).click()
    await expect(page.getByText('收货成功')).toBeVisible()

    await press(page, '立即评价')
    await page.getByRole('textbox').fill('包装很严实，第二天就到了')
    await press(page, '添加图片')
    // Starts to wait before the press that opens the chooser, and is awaited only afterwards.
    // Waiting after the press could miss the event.
    const album = page.waitForEvent('filechooser')
    await press(page, '相册')
    await (
      await album
    ).setFiles({name: '药盒.png', mimeType: 'image/png', buffer: readFileSync('src/images/order/paid.png')})
    await expect(page.getByText('请上传图片1/6')).toBeVisible()
    await press(page, '提交')
    await expect(page.getByRole('tab', {name: '已评价', selected: true})).toBeVisible()
    // The text may be on the page twice: the second one is hidden and measures its height.
    await expect(page.getByText('包装很严实，第二天就到了').first()).toBeVisible()

    await page.goto('/buyer/orders')
    await page.getByText('布洛芬缓释胶囊').first().click()
    await bar(page).getByRole('button', {name: '申请售后'}).click()
    await page.getByRole('radio', {name: '退货退款'}).click()
    await press(page, /^售后原因/)
    await press(page, '确定')
    await press(page, '提交')
    await expect(page).toHaveURL('/buyer/after-sales')
    // The request must be granted before the button for sending the parcel shows up.
    await later(page, sandbox, 20)
    await press(page, '我要寄件')
    await sendBack(page)
    await later(page, sandbox, 40)
    await page.getByRole('button', {name: '查看详情'}).first().click()
    await expect(page.getByText('处理结果')).toBeVisible()
    const [order] = (await sandbox.getPlaced()).orders
    // The buyer gets back what was paid for the line, without freight. Amounts are in fen, so 1990
    // is shown as ¥19.90.
    await expect(row(page, '退款金额')).toContainText(`¥${(order!.lines[0]!.paid / 100).toFixed(2)}`)
    // The returned piece is in stock again, which makes up for the one taken by the purchase.
    expect(await stock()).toBe(before)
  })
})

test('the buyer can follow a rider on the map until the order has arrived', async ({page, sandbox}) => {
  const order = 701200
  const stages = [
    ['PICKING', '商家备货中'],
    ['PENDING_CARRIER_ACCEPT', '待骑手接单'],
    ['PENDING_CARRIER_PICK', '距离商家'],
    ['CARRIER_DELIVERING', '距离您'],
    ['COMPLETE', '已完成'],
  ] as const
  await sandbox.signIn()
  await page.goto(`/buyer/order/detail/${order}`)
  for (const [stage, state] of stages) {
    // Puts the order into one stage at a time, with no need to wait for the sandbox to get there.
    await sandbox.setData({orders: {[order]: {steps: [{stage, at: Date.now()}]}}})
    // The page isn't reloaded, so the new stage has to come through this button.
    await press(page, '刷新骑手位置')
    await expect(page.getByText(state).first()).toBeVisible()
  }
})

test('an open order page closes the order when the time to pay is over', async ({page, sandbox}) => {
  await sandbox.signIn()
  // Must come before `goto`, so that the page's countdown runs on the clock that the test
  // controls.
  await page.clock.install()
  await page.goto('/buyer/order/detail/700100')
  await expect(page.getByText(/^00时\d\d分\d\d秒后将自动关闭订单/)).toBeVisible()
  // The sandbox and the browser keep separate clocks, so both move on by half an hour: 1800
  // seconds here, and 1,800,000 milliseconds in the next call. The sandbox goes first, so the
  // order is already overdue when the page's countdown ends.
  await sandbox.passTime(30 * 60)
  await page.clock.fastForward(30 * 60_000) // `runFor` would also run into the time-out of the request that follows.
  await status(page, '已关闭')
  await expect(bar(page).getByRole('button', {name: '支付'})).toBeHidden()
})

test('a buyer can exchange a pack for another one, which completes the order again', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/buyer/as-apply?tradeOrderId=701800&tradeOrderLineId=701802&asType=SALE_EXCHANGE')
  await press(page, /^换货商品/)
  const sheet = page.getByRole('dialog', {name: '选择规格'})
  // Takes a pack that can be chosen and isn't chosen yet, so it differs from the current one.
  await sheet.getByRole('checkbox', {disabled: false, checked: false}).first().click()
  await sheet.getByRole('button', {name: '换货商品'}).click()
  await press(page, /^售后原因/)
  await press(page, '确定')
  await press(page, '提交')
  await expect(page).toHaveURL('/buyer/after-sales')
  await later(page, sandbox, 20)
  await page.getByRole('button', {name: '查看详情'}).first().click()
  await bar(page).getByRole('button', {name: '我要寄件'}).click()
  await sendBack(page)
  // The shop needs this time to get the old pack and send the new one, which the buyer then
  // confirms like any delivery.
  await later(page, sandbox, 40)
  await page.getByRole('button', {name: '确认收货'}).first().click()
  await press(page, '确认收货')
  await page.getByRole('dialog').getByRole('button', {name: '确认收货'}).click()
  await expect(page.getByText('收货成功')).toBeVisible()
  await page.goto('/buyer/order/detail/701800')
  await status(page, '已完成')
})

test('a cancelled order keeps its place in the list, and its money is refunded', async ({page, sandbox}) => {
  // The oldest order is the last one, so the test can't scroll past it.
  await sandbox.setData({contracts: {700699: {createdAt: 0}}})
  await sandbox.signIn()
  await page.goto('/buyer/orders?pageSize=5')
  const order = page.getByRole('link', {name: /复合维生素B片/})
  // The wheel acts on what is under the mouse, so the mouse has to be over the list first.
  await page.mouse.move(180, 500)
  // Scrolls on by 2000 pixels in each round until the order is in view, because the list can grow
  // while it is scrolled.
  await expect(async () => {
    await page.mouse.wheel(0, 2000)
    await expect(order).toBeInViewport({timeout: 100})
  }).toPass({intervals: [100]})
  await order.click()
  await bar(page).getByRole('button', {name: '取消订单'}).click()
  await page.getByRole('dialog').getByRole('button', {name: '取消订单'}).click()
  await status(page, '已取消')
  await page.goBack()
  // Nothing is scrolled after going back, so this proves both that the list knows the new status
  // and that it has kept its position.
  await expect(page.getByText('已取消', {exact: true})).toBeInViewport()
  await expect(order).toBeInViewport()

  // The refund isn't there at once after the cancellation. It shows up as an after-sale, with its
  // own details.
  await sandbox.passTime(20)
  await page.goto('/buyer/after-sales')
  await page.getByRole('button', {name: '查看详情'}).first().click()
  await expect(row(page, '退款金额')).toContainText('¥45.80')
})
