import {expect, test} from './support'

// Between Wi-Fi and mobile data, a phone swallows requests without breaking the connection.
test('people can leave Home and the cart while nothing is answered', async ({page, sandbox}) => {
  await sandbox.signIn()
  const open = (tab: string) => page.getByRole('tab', {name: tab}).click()
  const line = page.getByRole('checkbox', {name: /感冒灵颗粒/})

  await page.goto('/')
  await open('我的') // Once nothing is answered, the browser may have no connection left for the file of this page.
  await expect(page.getByRole('heading', {name: '我的'})).toBeVisible()
  await open('购物车')
  await expect(line).toBeChecked()
  await open('首页')
  const add = page.getByRole('button', {name: /^加入购物车/}).first()
  await add.scrollIntoViewIfNeeded()
  await sandbox.trouble('/api/*', {does: 'hang'})

  await add.click()
  await expect(add.getByRole('progressbar')).toBeVisible()
  await open('购物车')
  await line.click()
  await expect(line).not.toBeChecked()
  await line.click()
  await expect(line).toBeChecked()
  await open('我的')
  await expect(page.getByRole('heading', {name: '我的'})).toBeVisible()
})
