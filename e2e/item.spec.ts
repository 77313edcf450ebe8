/*
 * A product's page is followed here from choosing a pack to the cart, through a change of address,
 * the end of a flash sale and a visit by direct link. The helpers `price` and `foot` look up the
 * two parts that most of these tests watch. Prices and quantities are compared as exact texts, so
 * the expected values depend on the sandbox's data.
 */
import type {Page} from '@playwright/test'
import {expect, refusePosition, test} from './support'

const price = (page: Page) => page.getByTestId('item-price')
/**
 * `exact` is needed because 加入购物车 contains 购物车, and the cart's button carries its count in its
 * name, as in `1 购物车`.
 */
const foot = (page: Page, name: string) => page.getByTestId('bottom-bar').getByRole('button', {name, exact: true})

test('the cart holds exactly the pack and the quantity that were chosen on the item’s page', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn()
  // An empty cart lets the later checks speak of a single line and of the whole total.
  await sandbox.setData({users: {90001: {cart: []}}})
  await page.setViewportSize({width: 320, height: 568})
  await page.goto('/')
  await page.getByText('感冒发热', {exact: true}).click()
  await page
    .getByRole('link', {name: /布洛芬缓释胶囊/})
    .first()
    .click()
  await expect(price(page)).toHaveText('¥22.80')

  await foot(page, '加入购物车').click()
  const sheet = page.getByRole('dialog', {name: '选择规格'})
  // A ratio of 1 demands that the button is entirely on the small screen set above, not cut off at
  // its edge.
  await expect(sheet.getByRole('button', {name: '增加'})).toBeInViewport({ratio: 1})
  await sheet.getByRole('checkbox', {name: '0.3g×48粒'}).click()
  await expect(sheet).toContainText('¥42.20')
  await sheet.getByRole('button', {name: '增加'}).click()
  // The quantity starts at 1, so two presses make 3, and the cart must show 3 × 42.20 = 126.60,
  // written there as ¥126.6.
  await sheet.getByRole('button', {name: '增加'}).click()
  await sheet.getByRole('button', {name: '加入购物车'}).click()
  await expect(page.getByText('加入购物车成功')).toBeVisible()

  await foot(page, '1 购物车').click()
  await expect(page.getByRole('textbox')).toHaveValue('3') // This is the cart's only line.
  await expect(page.getByRole('checkbox', {name: /布洛芬缓释胶囊/})).toBeChecked()
  await expect(page.getByText('0.3g×48粒', {exact: true})).toBeVisible()
  await expect(page.getByRole('button', {name: /合计/})).toContainText('¥126.6')
})

test('an item’s page shows stock and delivery for the chosen address', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/items/301/10701')
  const bar = page.getByRole('button', {name: /^送至/})
  await expect(bar).toContainText('有货')

  for (const [address, state] of [
    ['槐荫小区', '无法配送到当前地址'],
    ['梧桐里小区', '有货'],
  ] as const) {
    await bar.click()
    await page.getByRole('radio', {name: new RegExp(address)}).click()
    // The address is awaited before the state, so that a state left from the previous address is
    // less likely to be taken for the new one.
    await expect(bar).toContainText(address)
    await expect(bar).toContainText(state)
  }
})

test('an open item page returns to the ordinary price when the flash sale ends', async ({page, sandbox}) => {
  await page.clock.install()
  await page.goto('/items/301/11101')
  await expect(price(page)).toHaveText('¥5.94')
  await expect(page.getByRole('timer')).toBeVisible()
  await expect(foot(page, '加入购物车')).toBeHidden()

  // Both clocks move by eight hours, the sandbox's in seconds (28,800) and the page's in
  // milliseconds (28,800,000). The sandbox goes first, so that a page that asks again when its
  // countdown ends already finds the sale over.
  const hoursLeft = 8
  await sandbox.passTime(hoursLeft * 3600)
  await page.clock.fastForward(hoursLeft * 3600_000)
  await expect(price(page)).toHaveText('¥9.90')
  await expect(page.getByRole('timer')).toBeHidden()
  await expect(foot(page, '加入购物车')).toBeVisible()
})

test.describe('on a new phone', () => {
  test.use({storageState: {cookies: [], origins: []}})

  test('a link opens its item, and Back leads to Home', async ({page}) => {
    await page.goto('/items/301/10701')
    await page.getByRole('button', {name: '同意'}).click()
    await expect(price(page)).toHaveText('¥229.00')
    // The link was opened directly, so the history holds no earlier page of the app; Back has to
    // lead to Home instead of one step back.
    await page.getByRole('button', {name: '返回'}).click()
    await refusePosition(page)
    await expect(page.getByText('感冒发热', {exact: true})).toBeVisible()
  })
})
