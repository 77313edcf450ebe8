import {maintenance} from '../sandbox/control-client'
import {expect, test} from './support'

test.describe('a first start', () => {
  test.use({storageState: {cookies: [], origins: []}})

  test('asks nobody anything before the terms are agreed to; the next one shows the advertisement', async ({page}) => {
    const asked: string[] = []
    page.on('request', (request) => void (request.url().includes('/api/') && asked.push(request.url())))
    await page.goto('/')
    await page.getByRole('button', {name: '暂不使用'}).click()
    await page.getByRole('button', {name: '查看协议'}).click()
    await expect(page.getByRole('button', {name: '同意'})).toBeVisible()
    expect(asked).toEqual([])
    await page.getByRole('button', {name: '同意'}).click()
    await expect(page.getByRole('tab', {name: '首页'})).toBeVisible()

    await page.waitForFunction(() => localStorage.getItem('advertisement'))
    await page.goto('/')
    await page.getByRole('button', {name: '跳过'}).click()
    await expect(page.getByRole('tab', {name: '首页'})).toBeVisible()
  })
})

test('a link opens its page, with the tabs behind it', async ({page}) => {
  await page.goto('/items/303/101')
  await page.getByRole('button', {name: '返回'}).click()
  await expect(page.getByRole('tab', {name: '首页'})).toBeVisible()
})

test('the cart needs a login, and opens after it', async ({page}) => {
  await page.goto('/')
  await page.getByRole('tab', {name: '购物车'}).click()
  await page.getByRole('button', {name: '登录'}).click()
  await expect(page.getByRole('tab', {name: '购物车'})).toHaveAttribute('aria-selected', 'true')
  await expect(page).toHaveURL('/buyer/tab-cart')
})

test('a login that expires while a page is open leads to the login page, and back to that page', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn()
  await page.goto('/authorized-qrcode?uid=computer')
  await sandbox.trouble('*/authorize', {does: 'fail', status: 401, times: 1})
  await page.getByRole('button', {name: '确认登录电脑端'}).click()
  await page.getByRole('button', {name: '登录'}).click()
  await expect(page.getByRole('button', {name: '确认登录电脑端'})).toBeVisible()
})

test('during maintenance the notice takes the place of everything else', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/authorized-qrcode?uid=computer')
  await sandbox.trouble('/api/*', maintenance)
  await page.getByRole('button', {name: '确认登录电脑端'}).click()
  await expect(page.getByText('升级期间暂时无法访问')).toBeVisible()
  await expect(page.getByRole('button', {name: '返回'})).toBeHidden()
})

test('without a network the app starts, and signs nobody out', async ({page, sandbox}) => {
  await sandbox.signIn()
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
