/*
 * Covers signing in and out, and what must happen to a page when the user changes or the login
 * expires. Each test starts from the data of `quietLogin`, and most use the helpers `logIn` and
 * `logOut` for the forms. Some end the login in the sandbox without telling the app, so that the
 * next request or the return to a page has to reveal it. Others use two tabs of one context, which
 * share their storage and cookies.
 */
import {mobiles, PASSWORD} from '../sandbox/sample/accounts'
import {expect, refuseCard, test} from './support'
import {copyLetters, logIn, logOut, quietLogin} from './support/login'

test.beforeEach(({sandbox}) => sandbox.setData(quietLogin))

test('a guest who opens the cart signs in with a number from Hong Kong, and then sees the cart', async ({page}) => {
  await page.goto('/')
  await page.getByRole('tab', {name: '购物车'}).click()
  await page.getByRole('button', {name: '选择国家或地区 +86'}).click()
  await page.getByRole('radio', {name: '中国香港'}).click()
  await expect(page.getByRole('button', {name: '选择国家或地区 +852'})).toBeVisible()
  // The wait starts before `logIn`, since the request is sent while that helper runs. The prefix
  // in it shows that the chosen region reaches the server, and not just the button.
  const login = page.waitForRequest('**/login-by-sms-code')
  await logIn(page)
  expect((await login).postDataJSON()).toMatchObject({prefix: '852', mobile: mobiles.shopper})
  await expect(page).toHaveURL('/buyer/tab-cart')
  await expect(page.getByRole('tab', {name: '购物车', selected: true})).toBeVisible()
})

test('after three wrong passwords the login asks for a captcha, and the password is never stored or logged', async ({
  page,
}) => {
  // Listening starts before the page opens, so messages of the load are searched for the password
  // too.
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
    // The answer is awaited from before the press. Together with the enabled button it makes sure
    // that one attempt is over before the next begins, so exactly three are refused.
    const refusal = page.waitForResponse('**/buyer/identify')
    await logInNow.click()
    await refusal
    await expect(logInNow).toBeEnabled()
  }
  // Three refusals alone don't show the picture yet. The fourth press, still with `three` in the
  // field, comes before the letters are copied.
  await expect(picture).toBeHidden()
  await logInNow.click()
  await copyLetters(page)
  await page.getByPlaceholder('密码', {exact: true}).fill(PASSWORD)
  await logInNow.click()
  await expect(page.getByRole('tab', {name: '首页', selected: true})).toBeVisible()

  const stored = await page.evaluate(() => JSON.stringify({...localStorage, ...sessionStorage}))
  expect(stored + said.join()).not.toContain(PASSWORD)
})

test('a press goes on after the login has expired, with all that was typed', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/account/update-name')
  await page.getByPlaceholder('昵称').fill('小满满')
  // The 401 comes once, so the same request can succeed after the login. The test doesn't press
  // the button again, which means that the app has to repeat it.
  await sandbox.trouble('/api/user/web/user-info', {does: 'fail', status: 401, times: 1})
  await page.getByRole('button', {name: '确定'}).click()
  await logIn(page)
  await expect(page).not.toHaveURL(/login|update-name/)
  expect((await sandbox.getData()).users[90001]!.profile.nickname).toBe('小满满')
})

test('a guest who does not sign in goes on with a page of which a part was refused', async ({page, sandbox}) => {
  // Without `times` the refusal lasts for the whole test. The guest must therefore not be sent to
  // the login again after closing it, nor on coming back from the shop.
  await sandbox.trouble('*/queryCampaignCoupon', {does: 'fail', status: 401})
  await page.goto('/items/301/10101')
  await expect(page).toHaveURL('/login')
  await page.getByRole('button', {name: '关闭'}).click()
  await expect(page).toHaveURL('/items/301/10101')
  await page.getByRole('button', {name: '店铺'}).click()
  await expect(page).toHaveURL('/shops/301/index')
  await page.goBack()
  await expect(page.getByTestId('item-price')).toBeVisible()
  await expect(page).toHaveURL('/items/301/10101')
})

test('a link to the user centre shows a guest its face for guests', async ({page}) => {
  await page.goto('/buyer/index')
  await expect(page).toHaveURL('/login')
  await page.getByRole('button', {name: '关闭'}).click()
  await expect(page).toHaveURL('/buyer/index')
  await page.getByText('登录/注册').click()
  await logIn(page)
  await expect(page.getByText('小满')).toBeVisible()
})

test('Back from the login page doesn’t lead to the orders that need a login', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/')
  await page.getByRole('tab', {name: '我的'}).click()
  await page.getByRole('button', {name: '查看全部'}).click()
  await expect(page).toHaveURL(/orders/)
  await expect(page.getByText(/^共\d件/).first()).toBeVisible()
  // The app isn't told that the login has ended. It finds out when the next tab of the orders asks
  // for data.
  await sandbox.endLogin()
  await page.getByRole('tab', {name: '待付款'}).click()
  await expect(page).toHaveURL('/login')
  // The entry before the login page is that of the orders, which would send a guest straight back
  // to the login.
  await page.goBack()
  await expect(page.getByText('登录/注册')).toBeVisible()
  await expect(page.getByText('小满')).toBeHidden()
})

test('the next user sees nothing of the last one', async ({page, sandbox}) => {
  await sandbox.signIn()
  await logOut(page)
  await refuseCard(page)
  await page.getByRole('tab', {name: '我的'}).click()
  // This account is shown by the last four digits of its number, so the name can't be mistaken for
  // that of the first user.
  await logIn(page, '19900007777')
  await expect(page.getByText('用户7777')).toBeVisible()
  await expect(page.getByText('小满')).toBeHidden()
})

test('two tabs never show two people, and a guest’s tab keeps what is typed', async ({context, page}) => {
  await page.goto('/search/pop')
  const field = page.getByRole('textbox')
  await field.fill('感冒')
  const other = await context.newPage()
  await other.goto('/login')
  // This is the first tab asking who the user is, after the login in the other one. The field is
  // checked after the answer, when a reload would have emptied it.
  const reading = page.waitForResponse('**/current-user')
  await logIn(other)
  await reading
  await expect(field).toHaveValue('感冒')

  await page.goto('/buyer/profile')
  await expect(page.getByText('小满')).toBeVisible()
  await logOut(other)
  await refuseCard(other)
  await other.getByRole('tab', {name: '我的'}).click()
  // Nothing is done in the first tab. It has to follow the sign-out in the other tab by itself,
  // and later the login of the next person.
  await expect(page).toHaveURL('/login')
  await logIn(other, '19900004433')
  await expect(page.getByText('知夏')).toBeVisible()
})

test('a page that the browser has kept in memory comes back only to the same person', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/patient-edit?type=edit&id=1')
  const name = page.getByRole('textbox', {name: '姓名'})
  await expect(name).toHaveValue('林小满')
  // This browser keeps no pages, so the page only gets the events of such a return.
  const leaveAndReturn = () =>
    page.evaluate(() => {
      for (const event of ['pagehide', 'pageshow']) {
        // `persisted` tells the page's listeners that it goes into memory or comes back from
        // there, as opposed to being unloaded or loaded.
        window.dispatchEvent(new PageTransitionEvent(event, {persisted: true}))
      }
    })
  // This choice isn't saved, so finding it again proves that the page wasn't reloaded for the same
  // person.
  await page.getByRole('radio', {name: '其他'}).click()
  await leaveAndReturn()
  await expect(page.locator('html')).toHaveCSS('opacity', '1')
  await expect(page.getByRole('radio', {name: '其他'})).toBeChecked()

  // The person signs out on another page. This one would hear of that if it weren't in memory.
  await sandbox.endLogin()
  // A document gets no storage event for its own change, so the page can notice the missing id
  // only on its return.
  await page.evaluate(() => localStorage.removeItem('lastUserId'))
  await leaveAndReturn()
  await expect(page).toHaveURL('/login')
  await expect(name).toBeHidden()
})
