/*
 * Shows the app in a wide window, where it runs inside the frame `#phone`, and walks through the
 * browser's history after a reload. The tabs in the frame and the outer address must keep step.
 */
import {expect, test} from './support'
import {quietLogin} from './support/login'

test.use({viewport: {width: 1280, height: 900}})

test('in a wide window, Back and Forward still work after a reload', async ({page, sandbox}) => {
  await sandbox.setData(quietLogin)
  const phone = page.frameLocator('#phone')
  // Only the open tab matches, so its being visible tells which page is shown.
  const tab = (name: string) => phone.getByRole('tab', {name, selected: true})
  const login = phone.getByRole('button', {name: '登录'}).first()
  await page.goto('/')
  await phone.getByRole('tab', {name: '送药上门'}).click()
  await expect(page).toHaveURL('/market')
  await phone.getByRole('tab', {name: '会员码'}).click()
  await expect(page).toHaveURL(/login/)
  await page.reload()
  await expect(login).toBeVisible()

  // The call goes to the outer page's history, while the tab that must change is in the frame.
  await page.evaluate(() => history.back())
  await expect(tab('送药上门')).toBeVisible()
  await expect(page).toHaveURL('/market')
  await page.evaluate(() => history.back())
  await expect(tab('首页')).toBeVisible()
  await page.evaluate(() => history.forward())
  await expect(tab('送药上门')).toBeVisible()
})
