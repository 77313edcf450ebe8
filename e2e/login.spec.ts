import {mobiles, PASSWORD} from '../sandbox/sample/accounts'
import {expect, refuseCard, test} from './support'
import {copyLetters, logIn, quietLogin} from './support/login'

test.beforeEach(({sandbox}) => sandbox.setData(quietLogin))

test('a guest who opens the cart signs in with a number from Hong Kong, and then sees the cart', async ({page}) => {
  await page.goto('/')
  await page.getByRole('tab', {name: '购物车'}).click()
  await page.getByRole('button', {name: '选择国家或地区 +86'}).click()
  await page.getByRole('radio', {name: '中国香港'}).click()
  await expect(page.getByRole('button', {name: '选择国家或地区 +852'})).toBeVisible()
  const login = page.waitForRequest('**/login-by-sms-code')
  await logIn(page)
  expect((await login).postDataJSON()).toMatchObject({prefix: '852', mobile: mobiles.shopper})
  await expect(page).toHaveURL('/buyer/tab-cart')
  await expect(page.getByRole('tab', {name: '购物车', selected: true})).toBeVisible()
})

test('after three wrong passwords the login asks for a captcha, and the password is never stored or logged', async ({
  page,
}) => {
  const said: string[] = []
  page.on('console', (message) => said.push(message.text()))
  const logInNow = page.getByRole('button', {name: '登录', exact: true})
  const picture = page.getByRole('button', {name: '换一张图片'})

  await page.goto('/login')
  await page.getByRole('tab', {name: '账号登录'}).click()
  await page.getByRole('checkbox', {name: '我已阅读并同意'}).click()
  await page.getByPlaceholder('账号/用户名/邮箱').fill(mobiles.shopper)
  for (const wrong of ['one', 'two', 'three']) {
    await page.getByPlaceholder('密码', {exact: true}).fill(wrong)
    const refusal = page.waitForResponse('**/buyer/identify')
    await logInNow.click()
    await refusal
    await expect(page.getByRole('progressbar')).toBeHidden()
  }
  await expect(picture).toBeHidden()
  await logInNow.click()
  await copyLetters(page)
  await page.getByPlaceholder('密码', {exact: true}).fill(PASSWORD)
  await logInNow.click()
  await expect(page.getByRole('tab', {name: '首页', selected: true})).toBeVisible()

  const stored = await page.evaluate(() => JSON.stringify({...localStorage, ...sessionStorage}))
  expect(stored + said.join()).not.toContain(PASSWORD)
})

test('a form keeps its text when the login has expired', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/account/update-name')
  const nickname = page.getByPlaceholder('昵称')
  await nickname.fill('小满满')
  await sandbox.trouble('/api/user/web/user-info', {does: 'fail', status: 401, times: 1})
  await page.getByRole('button', {name: '确定'}).click()
  await logIn(page)
  await expect(nickname).toHaveValue('小满满')
  await expect(page).toHaveURL('/account/update-name')
})

test('Back from the login page leads to Home, and not to the orders that need a login', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/')
  await page.getByRole('tab', {name: '我的'}).click()
  await page.getByRole('button', {name: '查看全部'}).click()
  await expect(page).toHaveURL(/orders/)
  // The page must have its answers before the login ends. Otherwise the page itself would be refused, and not the
  // press.
  await expect(page.getByText(/^共\d件/).first()).toBeVisible()
  await page.request.post('/api/user/web/login/logout')
  await page.getByRole('tab', {name: '待付款'}).click()
  await expect(page).toHaveURL('/login')
  await page.goBack()
  await refuseCard(page)
  await expect(page.getByRole('tab', {name: '首页', selected: true})).toBeVisible()
  await expect(page.getByText('小满')).toBeHidden()
})

test('the next user sees nothing of the last one', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/account/setting')
  await page.getByRole('button', {name: '退出登录'}).click()
  await page.getByRole('dialog').getByRole('button', {name: '退出登录'}).click()
  await page.getByRole('tab', {name: '我的'}).click()
  await logIn(page, '19900007777')
  await expect(page.getByText('用户7777')).toBeVisible()
  await expect(page.getByText('小满')).toBeHidden()
})
