/*
 * Covers the ways to sign in besides the usual code: the phone's carrier, a QQ account, a new
 * password and a partner's link. Each test starts as a guest and ends on a page that only fits a
 * signed-in user or a finished login.
 */
import type {Page} from '@playwright/test'
import {mobiles} from '../sandbox/sample/accounts'
import {expect, test} from './support'
import {proveNumber, quietLogin} from './support/login'

/**
 * Needs the exact name, because 密码 is also a part of 确认密码 and would match both fields.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', {name, exact: true})

test('a login through the phone’s carrier leads to the page that has asked for it', async ({page}) => {
  await page.goto('/')
  // A guest who opens this tab is sent to the login, and must come back to the tab afterwards.
  await page.getByRole('tab', {name: '我的'}).click()
  await page.getByRole('button', {name: mobiles.shopper}).click()
  await expect(page).toHaveURL('/buyer/index')
  await expect(page.getByText('小满', {exact: true})).toBeVisible()
})

test('an unknown QQ account must name a phone number, and is then signed in', async ({page}) => {
  await page.goto('/')
  await page.getByRole('tab', {name: '我的'}).click()
  await page.getByRole('button', {name: '其他登录方式'}).click()
  await page.getByRole('checkbox', {name: '我已阅读并同意'}).click()
  await page.getByRole('button', {name: 'QQ'}).click()
  await page.getByRole('button', {name: '允许'}).click()
  await expect(page).toHaveURL('/account/bind')
  // The number belongs to no sample account here, so a new user is made, whose name ends in its
  // last four digits: 7777.
  await proveNumber(page, '19900007777')
  await page.getByRole('button', {name: '确认'}).click()
  await expect(page).toHaveURL('/buyer/index')
  await expect(page.getByText('用户7777')).toBeVisible()
})

test('somebody who has forgotten the password can set a new one and sign in with it', async ({page, sandbox}) => {
  await sandbox.setData(quietLogin)
  await page.goto('/login')
  await page.getByRole('tab', {name: '账号登录'}).click()
  await page.getByRole('link', {name: '忘记密码'}).click()
  await proveNumber(page, mobiles.shopper)
  await page.getByRole('button', {name: '下一步'}).click()
  await field(page, '密码').fill('Songguo!88')
  await field(page, '确认密码').fill('Songguo!88')
  await page.getByRole('button', {name: '完成'}).click()

  // Setting the password doesn't sign anybody in. The form has to be filled in with the new one,
  // which proves that it was saved.
  await page.getByRole('checkbox', {name: '我已阅读并同意'}).click()
  await field(page, '账号/用户名/邮箱').fill(mobiles.shopper)
  await field(page, '密码').fill('Songguo!88')
  await page.getByRole('button', {name: '登录', exact: true}).click()
  await expect(page.getByRole('tab', {name: '首页', selected: true})).toBeVisible()
})

test('a partner’s link signs its user in, and its token is never stored or logged', async ({page}) => {
  const said: string[] = []
  // Both listeners are set before the first `goto`, so they also catch what the page says and
  // sends while it loads.
  page.on('console', (message) => said.push(message.text()))
  page.on('request', (request) => {
    // The login itself has to send the token, so its body is left out. Requests without a body add
    // an empty string.
    if (!request.url().endsWith('/vemk-vorlin/login')) said.push(request.postData() ?? '')
  })
  await page.goto(`/gateway?token=${mobiles.employee}`)
  await page.getByRole('button', {name: '登录', exact: true}).click()
  await page.getByRole('button', {name: '是我的账号'}).click()
  await expect(page.getByRole('tab', {name: '首页', selected: true})).toBeVisible()
  await page.getByRole('tab', {name: '我的'}).click()
  await expect(page.getByText('青禾')).toBeVisible()

  const stored = await page.evaluate(() => JSON.stringify({...localStorage, ...sessionStorage}))
  // Lists the addresses in the tab's history. The one with the token must have been replaced
  // there, not just left behind by a further step.
  const history = await page.evaluate<string>('navigation.entries().map(({url}) => url).join()')
  // The employee's number serves as the token, so one search through everything gathered is
  // enough.
  expect(said.join() + stored + history).not.toContain(mobiles.employee)
})
