/*
 * Opens the app at addresses that come from outside, and checks what appears, where Back leads and
 * which address the tabs return to. The table of odd links gives one test per entry, with the
 * reason in its title.
 */
import {expect, test} from './support'

/**
 * `%E0%A4%A` breaks off within an escape, so `decodeURIComponent` throws on it. The shop's id has
 * 300 digits, while common file systems allow 255 bytes for a name.
 */
const links = [
  {link: '/items/303/30101?q=%E0%A4%A&&=', text: '已选', why: 'a malformed query'},
  {link: `/shops/${'9'.repeat(300)}/map`, text: '店铺地图', why: 'an id that no file name could hold'},
  {link: '/open/NoSuchPage?a=1', text: '抱歉，您访问的页面不存在', why: 'an unknown name'},
]

for (const {link, text, why} of links) {
  test(`a link with ${why} opens a page, and Back leads to Home`, async ({page}) => {
    await page.goto(link)
    await expect(page.getByText(text)).toBeVisible()
    await page.getByRole('button', {name: '返回'}).click()
    await expect(page).toHaveURL('/index')
  })
}

test('Home keeps the business type of the link that has opened it', async ({page}) => {
  await page.goto('/bbc/index')
  await page.getByRole('tab', {name: '送药上门'}).click()
  await expect(page).toHaveURL(/\/market$/)
  await page.getByRole('tab', {name: '首页'}).click()
  await expect(page).toHaveURL('/bbc/index')
})

test('the member code opens as a dialog, and the tab below stays the same', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/market')
  await page.getByRole('tab', {name: '会员码'}).click()
  await expect(page.getByRole('dialog')).toBeVisible()
  await expect(page).toHaveURL('/market')
})
