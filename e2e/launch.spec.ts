/*
 * Walks through the ways the app can start: with empty storage, with an advertisement kept from
 * the last start, from a link, under maintenance and without a network. The first group clears the
 * storage state and therefore has to pass the terms, while the later tests go straight to their
 * pages. The advertisement needs two starts, since the first one stores it and the next one shows
 * it. Trouble in the sandbox is set up just before the step that should meet it.
 */
import {readFileSync} from 'node:fs'
import type {Page} from '@playwright/test'
import qrcode from 'qrcode-generator'
import {maintenance} from '../sandbox/control-client'
import {expect, refuseCard, refusePosition, test} from './support'

test.describe('a first start', () => {
  test.use({storageState: {cookies: [], origins: []}})

  test('sends no request before the terms are accepted, and the second start shows the advertisement', async ({
    page,
  }) => {
    const asked: string[] = []
    // The listener has to be in place before `goto`, or the requests of the load itself would go
    // unnoticed. `void` drops the number that `push` returns.
    page.on('request', (request) => void (request.url().includes('/api/') && asked.push(request.url())))
    await page.goto('/')
    // Declining comes first, so the check below also covers the way back from a refusal to the
    // terms.
    await page.getByRole('button', {name: '暂不使用'}).click()
    await page.getByRole('button', {name: '查看协议'}).click()
    await expect(page.getByRole('button', {name: '同意'})).toBeVisible()
    // This check runs once and doesn't retry, so it has to follow the wait for the button.
    expect(asked).toEqual([])
    await page.getByRole('button', {name: '同意'}).click()
    await refusePosition(page)
    await refuseCard(page)
    await expect(page.getByRole('tab', {name: '首页'})).toBeVisible()

    // Leaving before the advertisement is stored would make the second start one without an
    // advertisement.
    await page.waitForFunction(() => localStorage.getItem('advertisement'))
    await page.goto('/')
    await page.getByRole('button', {name: '跳过'}).click()
    await expect(page.getByRole('tab', {name: '首页'})).toBeVisible()
  })

  test('through the guide’s link shows the terms, the guide and then Home', async ({page}) => {
    await page.goto('/guide')
    await page.getByRole('button', {name: '同意'}).click()
    await page.getByText('第一只猫咪').click()
    // `toBeVisible` would also accept a text that is scrolled out of sight, and so wouldn't show
    // that the guide has moved on.
    await expect(page.getByText('第二只猫咪 就这么多了')).toBeInViewport()
    await page.getByRole('button', {name: '完成'}).click()
    // Home asks for the position only after the guide.
    await refusePosition(page)
    await refuseCard(page)
    await expect(page.getByRole('tab', {name: '首页'})).toBeVisible()
  })
})

test('the advertisement opens its item, from which Back leads to Home, and otherwise ends by itself', async ({
  page,
}) => {
  await page.goto('/')
  await page.waitForFunction(() => localStorage.getItem('advertisement'))
  await page.goto('/')
  await page.getByRole('link', {name: '查看活动'}).click()
  await expect(page).toHaveURL('/items/303/30101')
  await page.getByRole('button', {name: '返回'}).click()
  await expect(page.getByRole('tab', {name: '首页'})).toBeVisible()

  await page.goto('/')
  // Nothing is pressed from here on. Home has to appear by itself before the expectation times
  // out.
  await expect(page.getByRole('button', {name: '跳过'})).toBeVisible()
  await expect(page.getByRole('tab', {name: '首页'})).toBeVisible()
})

async function scanPicture(page: Page, file: {name: string; mimeType: string; buffer: Buffer}) {
  // The wait starts before the click, because the event could otherwise fire while nobody listens.
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('button', {name: '从相册选择'}).click(),
  ])
  await chooser.setFiles(file)
}

test('the scanner refuses a picture without a code, and searches for the code in another', async ({page}) => {
  // Type 0 lets the library choose the smallest code that holds the data.
  const code = qrcode(0, 'M')
  code.addData('6901234567892')
  code.make()
  await page.goto('/scan-page')
  await scanPicture(page, {
    name: 'cat.webp',
    mimeType: 'image/webp',
    buffer: readFileSync('src/images/guide/first.webp'),
  })
  await expect(page.getByText('没有找到条形码或二维码')).toBeVisible()
  await page.getByRole('button', {name: '确定'}).click()
  // The data URL reads `data:image/gif;base64,` and then the picture, so the part after the comma
  // is what has to be decoded. Each module of the code is 8 pixels wide.
  const buffer = Buffer.from(code.createDataURL(8).split(',')[1], 'base64')
  await scanPicture(page, {name: 'code.gif', mimeType: 'image/gif', buffer})
  await expect(page).toHaveURL('/search?barcode=6901234567892')
})

test('Back leads to Home from a page that a link has opened', async ({page}) => {
  await page.goto('/items/303/30101')
  await page.getByRole('button', {name: '返回'}).click()
  await expect(page.getByRole('tab', {name: '首页'})).toBeVisible()
})

test('during maintenance the app shows only the notice', async ({page, sandbox}) => {
  await sandbox.signIn()
  // Once the network is idle, the trouble set up next meets the press of the button and not the
  // loading of the page.
  await page.goto('/authorized-qrcode?uid=computer', {waitUntil: 'networkidle'})
  await sandbox.trouble('/api/user/web/qrcode/*', maintenance)
  await page.getByRole('button', {name: '确认登录电脑端'}).click()
  await expect(page.getByText('升级期间暂时无法访问')).toBeVisible()
  await expect(page.getByRole('button', {name: '返回'})).toBeHidden()
})

test('the app starts without a network, and the user stays signed in', async ({page, sandbox}) => {
  await sandbox.signIn()
  // The pattern covers the API alone, so the files of the app still arrive.
  await sandbox.trouble('/api/*', {does: 'offline'})
  await page.goto('/')
  await expect(page.getByRole('tab', {name: '首页'})).toBeVisible()
  await sandbox.endTrouble()
  const user = page.waitForResponse('**/api/user/web/current-user')
  await page.getByRole('tab', {name: '送药上门'}).click()
  await user
  await page.getByRole('tab', {name: '我的'}).click()
  await expect(page).toHaveURL('/buyer/index')
})
