/*
 * The app is used here without a mouse: keys open and close layers, select options, follow links
 * and fill in forms, and the assertions mostly ask where the focus is. `countPresses` moves on
 * from the current focus and measures how far a target is, so the tests first put the focus on a
 * known element or load a page afresh. Some tests compare screenshots, because a focus frame or a
 * selected look can't be read from roles and names.
 */
import type {Locator, Page} from '@playwright/test'
import {expect, test} from './support'
import {demo, show} from './support/gallery'
import {quietLogin} from './support/login'

const opener = (page: Page, state: string) => demo(page, state).getByRole('button')

/**
 * `why` serves just the test's title. The rows differ in what the layer offers for focusing, from
 * a full sheet to a single button.
 */
const layers = [
  {component: 'modal', state: '底部弹层', why: 'a sheet'},
  {component: 'modal', state: '带关闭按钮', why: 'a box that has only a cross'},
  {component: 'modal', state: '提示', why: 'a question'},
  {component: 'modal', state: '按钮有底色', why: 'a question whose buttons have only their texts'},
  {component: 'modal', state: '一个按钮', why: 'a notice'},
]

for (const {component, state, why} of layers) {
  test(`the focus moves into ${why}, and returns when Escape closes it`, async ({page}) => {
    await show(page, component)
    // `press` focuses the button before it sends the key, so there is a place to which the focus
    // can return.
    await opener(page, state).press('Enter')
    await expect(page.getByRole('dialog')).toBeFocused()
    await page.keyboard.press('Escape')
    await expect(page.getByRole('dialog')).toBeHidden()
    await expect(opener(page, state)).toBeFocused()
  })
}

test('Escape closes one layer at a time', async ({page}) => {
  await show(page, 'modal')
  await opener(page, '两个提示').press('Enter')
  // After the first Escape the focus must pass to the dialog below, and not straight to the button
  // that opened both.
  for (const name of ['第二个', '第一个']) {
    await expect(page.getByRole('dialog', {name})).toBeFocused()
    await page.keyboard.press('Escape')
  }
  await expect(opener(page, '两个提示')).toBeFocused()
})

test('Escape cancels a prompt, and Enter confirms it', async ({page}) => {
  await show(page, 'modal')
  for (const key of ['Escape', 'Enter']) {
    await opener(page, '输入').press('Enter')
    await expect(page.getByPlaceholder('请输入备注')).toBeFocused()
    await page.keyboard.type(`by ${key}`)
    await page.keyboard.press(key)
    await expect(opener(page, '输入')).toBeFocused()
  }
  // The whole text must match. Had the cancelled round been delivered or its text stayed in the
  // field, `by Escape` would show up here.
  await expect(page.getByRole('status')).toHaveText('by Enter')
})

const choices = [
  {component: 'checkbox', role: 'checkbox'},
  {component: 'chips', role: 'checkbox'},
  {component: 'radio', role: 'radio'},
  {component: 'switch', role: 'switch'},
] as const

for (const {component, role} of choices) {
  test(`Space selects an option: ${component}`, async ({page}) => {
    await show(page, component)
    await page.getByRole(role, {checked: false, disabled: false}).first().press('Space')
    // Looked up by focus, since the locator above asks for an unchecked option and would now find
    // a different one.
    await expect(page.locator(':focus')).toBeChecked()
  })
}

test('Space chooses a tab', async ({page}) => {
  await page.goto('/')
  await page.getByRole('tab', {name: '送药上门'}).press('Space')
  await expect(page).toHaveURL('/market')
})

test('Enter follows a link', async ({page}) => {
  await page.goto('/gallery')
  await page.getByRole('link', {name: 'modal', exact: true}).press('Enter')
  await expect(page).toHaveURL(/modal/)
})

test('a code can be typed into the scanner and confirmed with Enter', async ({page}) => {
  await page.goto('/scan-page')
  await page.getByRole('button', {name: '手动输入'}).press('Enter')
  await expect(page.getByRole('textbox', {name: '条码内容'})).toBeFocused()
  await page.keyboard.type('6901234567892')
  await page.keyboard.press('Enter')
  await expect(page).toHaveURL(/6901234567892/)
})

/**
 * Presses Tab up to ten times and returns the number of the press that brought the focus to
 * `wanted`. The first press comes before the first look, so the result is at least 1 even if
 * `wanted` has the focus already. An element out of reach gives Infinity, which fails each upper
 * limit without a special case. Some callers ignore the number and use this just to move the
 * focus.
 */
async function countPresses(page: Page, wanted: Locator) {
  for (let count = 1; count <= 10; count++) {
    await page.keyboard.press('Tab')
    if (await wanted.and(page.locator(':focus')).count()) return count
  }
  return Infinity
}

test('somebody without a mouse gets from the search to the checkout, and reaches each page’s buttons in a few steps', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn()
  await page.goto('/search?keyword=维生素')
  const found = page.getByRole('link', {name: /^维生素C咀嚼片/}).first()
  const goods = page.getByRole('region', {name: '商品详情'})
  const buyNow = page.getByRole('button', {name: '立即购买'})
  await found.press('Enter')
  await expect(buyNow).toBeVisible()
  await expect(goods).toBeFocused()
  await expect(page).toHaveTitle(/^商品详情 - /)
  expect(await countPresses(page, buyNow)).toBeLessThan(7)

  await page.goBack()
  await expect(found).toBeFocused()
  await expect(page).toHaveTitle(/^搜索 - /)
  // Exactly one step, which holds because Back has put the focus on the product's link again and
  // not at the top of the page.
  expect(await countPresses(page, page.getByRole('button', {name: /^加入购物车：维生素C咀嚼片/}))).toBe(1)

  await page.goto('/')
  await expect(page.getByRole('tab', {name: '首页'})).toBeVisible()
  // The count isn't checked here; if the tab weren't reached, Space would act elsewhere and the
  // checkout button wouldn't appear.
  await countPresses(page, page.getByRole('tab', {name: '购物车'}))
  await page.keyboard.press('Space')
  const checkOut = page.getByRole('button', {name: /^去结算/})
  await expect(checkOut).toBeVisible()
  expect(await countPresses(page, checkOut)).toBeLessThan(7)
  await page.keyboard.press('Enter')
  await expect(page.getByRole('heading', {name: '确认订单'})).toBeVisible()
  await page.goBack()
  await expect(checkOut).toBeFocused()
})

test('Home’s notice waits while the keyboard is on it', async ({page}) => {
  await page.clock.install()
  await page.goto('/')
  // The notice changes its text, so the pattern allows all three; the anchors keep out links that
  // merely contain one of them.
  const notice = page.getByRole('link', {name: /^(门店订单满49元免配送费|换季常备好物低至六折|药师教你在家测血压)$/})
  await expect(notice).toBeVisible()
  await page.getByRole('link', {name: '平台资质'}).focus()
  await countPresses(page, notice)
  const text = await notice.textContent()
  await page.clock.runFor(4000)
  await expect(notice).toBeFocused()
  await expect(notice).toHaveText(text!)
  await page.keyboard.press('Tab')
  // The same four seconds now do bring another text. This shows that the first wait was long
  // enough for a change that the focus held back.
  await page.clock.runFor(4000)
  await expect(notice).not.toHaveText(text!)
})

test('a frame shows that the keyboard is on a picture, until somebody uses the mouse', async ({page}) => {
  await page.goto('/items/301/10101')
  const picture = page.getByRole('button', {name: '布洛芬缓释胶囊 1/4'})
  // The picture must have loaded before the first screenshot, or its loading would pass for the
  // frame.
  await expect(picture.locator('img')).toHaveJSProperty('complete', true)
  const bare = await picture.screenshot()
  // The focus is put on a button ahead of the picture, so that real Tab presses lead to it, as
  // they would for somebody at a keyboard.
  await page.getByRole('button', {name: '更多', exact: true}).focus()
  await countPresses(page, picture)
  await expect(picture).toBeFocused()
  expect((await picture.screenshot()).equals(bare)).toBe(false)
  await page.mouse.click(200, 460)
  // The bytes must equal those of the first screenshot, so no trace of the frame may remain after
  // the click.
  expect((await picture.screenshot()).equals(bare)).toBe(true)
})

test('a chosen filter can be told from the others if the browser replaces all colours', async ({page}) => {
  await page.emulateMedia({forcedColors: 'active'})
  await page.goto('/search?keyword=维生素')
  const filter = page.getByRole('checkbox', {name: '自营'})
  // With forced colours the browser puts its own in place of the page's, so a choice shown by
  // colour alone could look the same before and after.
  const free = await filter.screenshot()
  await filter.click()
  await expect(filter).toBeChecked()
  expect((await filter.screenshot()).equals(free)).toBe(false)
})

test('Tab shows the whole of what it leads to', async ({page}) => {
  await page.goto('/')
  const goods = page.getByRole('link', {name: /^远红外磁疗贴/}).first()
  await page
    .getByRole('link', {name: /^蒸汽热敷眼罩/})
    .first()
    .focus()
  await page.keyboard.press('Tab')
  await expect(goods).toBeFocused()
  // Slightly less than 1, which leaves room for fractions of a pixel at the edges.
  await expect(goods).toBeInViewport({ratio: 0.99})
})

test('Tab leads through a long list in the order of its rows', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/buyer/orders')
  const goods = (name: string) => page.getByRole('link', {name: new RegExp(name)})
  await goods('远红外磁疗贴').first().focus()
  for (const name of [
    '钙维生素D',
    '口服补液盐散',
    '家用制氧机',
    '头茬枸杞',
    '蒙脱石散',
    '玻璃酸钠滴眼液',
    '益生菌冻干粉',
  ]) {
    // Each count starts at the product before, so a list whose elements stand in another order
    // than its rows would exceed five presses or give Infinity. The second argument names the
    // product in the error.
    expect(await countPresses(page, goods(name)), name).toBeLessThan(6)
  }
})

test('Tab leads from field to field, and from the last one to the save button', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/address/create')
  await page.getByRole('textbox', {name: '收货人'}).fill('林小满')
  await page.keyboard.press('Tab')
  await expect(page.getByRole('textbox', {name: '手机号'})).toBeFocused()
  await page.keyboard.press('Enter')
  await page.getByRole('textbox', {name: '详细地址'}).press('Tab')
  await expect(page.getByRole('button', {name: '保存'})).toBeFocused()
})

test('a wrong password is sent only once while Enter is held down', async ({page, sandbox}) => {
  await sandbox.setData(quietLogin)
  await page.goto('/login')
  await page.getByRole('tab', {name: '账号登录'}).click()
  await page.getByRole('checkbox', {name: '我已阅读并同意'}).click()
  await page.getByPlaceholder('账号/用户名/邮箱').fill('xiaoman')
  await page.keyboard.press('Tab')
  await page.keyboard.type('wrong')
  let sent = 0
  // `Number` turns the match into 1 or 0, so other requests add nothing.
  page.on('request', (request) => void (sent += Number(request.url().includes('/buyer/identify'))))
  for (let count = 0; count < 10; count++) {
    // Further `down` calls without an `up` count as repeats of a held key. The pauses leave time
    // for an answer, after which a form that is blocked just while it waits would send again.
    await page.keyboard.down('Enter')
    await page.waitForTimeout(100)
  }
  await page.keyboard.up('Enter') // The next test uses the same browser, in which the key would still be down.
  expect(sent).toBe(1)
})

test('the focus stays in its row when the pressed button disappears', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/buyer/orders')
  const line = page.getByRole('link', {name: /^布洛芬缓释胶囊/}).first()
  await line.focus()
  await countPresses(page, page.getByRole('button', {name: '取消订单'}))
  await page.keyboard.press('Enter')
  // The dialog's button has the same name as the one in the row, so the search is confined to the
  // dialog.
  await page.getByRole('dialog').getByRole('button', {name: '取消订单'}).press('Enter')
  await expect(page.getByRole('button', {name: '删除订单'})).toBeVisible()
  // When a focused element is removed, browsers let the focus fall back to the page. Exactly one
  // focused link means that it was caught in time.
  await expect(page.getByRole('link').and(page.locator(':focus'))).toHaveCount(1)
})
