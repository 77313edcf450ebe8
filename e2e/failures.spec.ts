/*
 * Each test here puts the app into broken surroundings and checks that it still draws something
 * usable. Faults enter at three places: the sandbox disturbs API calls, routes replace single
 * answers, and scripts inside the page spoil or forbid its storage. Where recovery is tested, the
 * trouble must end before the retry is pressed, or the retry would meet the same fault again.
 */
import {expect, test} from './support'
import {logIn, quietLogin} from './support/login'

const failures = [
  {does: 'offline', message: '网络连接失败，请检查网络后重试'},
  {does: 'no-json', message: '请求响应异常'},
  {does: 'hang', message: '请求超时，请稍后重试'},
] as const

for (const {does, message} of failures) {
  test(`"${does}": the app shows a message, keeps its content, and recovers`, async ({page, sandbox}) => {
    await page.goto('/gallery')
    const answer = page.getByRole('listitem').first()
    // The item has to be there before the trouble starts; otherwise the second check of it
    // couldn't show that old content survives a failed refresh.
    await expect(answer).toBeVisible()
    await sandbox.trouble('/api/*', {does})
    await page.getByRole('button', {name: '刷新'}).click()
    await expect(page.getByText(message)).toBeVisible()
    await expect(answer).toBeVisible()
    await sandbox.endTrouble()
    await page.getByRole('button', {name: '重试'}).click()
    await expect(page.getByRole('alert')).toBeHidden()
  })
}

test('the app starts without its backend, and can retry', async ({page, sandbox}) => {
  // Set before `goto`, so that the page has no earlier content to fall back on.
  await sandbox.trouble('/api/*', {does: 'offline'})
  await page.goto('/gallery')
  await expect(page.getByText('没有加载成功')).toBeVisible()
  await sandbox.endTrouble()
  await page.getByRole('button', {name: '重试'}).click()
  await expect(page.getByRole('listitem').first()).toBeVisible()
})

test('a file that isn’t a picture is refused', async ({page}) => {
  await page.goto('/gallery')
  // The wait must begin before the click, since an event that fires between two awaited calls
  // would be missed.
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByRole('button', {name: '选择图片'}).click(),
  ])
  // Name and type claim a PNG while the bytes are plain text, so a check of either label would let
  // the file through.
  await chooser.setFiles({name: 'prescription.png', mimeType: 'image/png', buffer: Buffer.from('no picture')})
  await expect(page.getByText('没有成功')).toBeVisible()
})

test('the app works although all stored texts are broken', async ({page}) => {
  const locate = page.getByRole('button', {name: '定位'})
  await page.goto('/gallery')
  await locate.click()
  await expect(page.getByText('上海市黄浦区')).toBeVisible()
  await page.evaluate(() => {
    // `language` is listed by hand so that it's broken even if nothing has stored it yet. `{"` is
    // the start of an object without its end, on which `JSON.parse` throws.
    for (const key of ['language', ...Object.keys(localStorage)]) localStorage.setItem(key, '{"')
  })
  await page.reload()
  await expect(page.getByRole('heading', {name: '组件库'})).toBeVisible()
  await locate.click()
  await expect(page.getByText('上海市黄浦区')).toBeVisible()
})

test('the app starts in a browser that forbids it to store anything', async ({page}) => {
  await page.addInitScript(() => {
    for (const name of ['localStorage', 'sessionStorage', 'BroadcastChannel']) {
      // With a throwing getter even the mention of `window.localStorage` fails, so a guard around
      // `getItem` alone wouldn't help.
      Object.defineProperty(window, name, {
        get() {
          throw new DOMException('The operation is insecure.', 'SecurityError')
        },
      })
    }
  })
  await page.goto('/')
  await expect(page.getByRole('button', {name: '同意', exact: true})).toBeVisible()
})

test('the app starts and signs in although stored records aren’t JSON', async ({page, sandbox}) => {
  await sandbox.setData(quietLogin)
  await page.addInitScript(() => {
    for (const key of ['advertisement', 'FILE_MANAGER_STORAGE_KEY', 'previousRouteName', 'authorized_from']) {
      localStorage.setItem(key, '{"')
    }
  })
  await page.goto('/login')
  await logIn(page)
  await expect(page.getByRole('tab', {name: '首页'})).toBeVisible()
  // While the key is missing, `?.` gives undefined and the wait goes on; it ends when the broken
  // record has been replaced by one that names `startUpImage`.
  await page.waitForFunction(() => localStorage.getItem('advertisement')?.includes('startUpImage'))
})

for (const data of [{}, null]) {
  test(`the app starts with the configuration ${JSON.stringify(data)}`, async ({page}) => {
    await page.route('**/api/mirb/app/config', (route) => route.fulfill({json: {success: true, data}}))
    // Listening starts along with the navigation because the answer may arrive before `goto`
    // resolves.
    await Promise.all([page.waitForResponse('**/api/mirb/app/config'), page.goto('/')])
    await expect(page.getByRole('tab', {name: '首页'})).toBeVisible()
  })
}

test('a merchant without an answer about its cards counts as one without cards', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.route('**/hasCardInfo', (route) => route.fulfill({json: {success: true, data: {hasCardInfo: null}}}))
  await page.goto('/market')
  await page.getByRole('tab', {name: '会员码'}).click()
  await expect(page.getByText('当前定位商家暂不支持会员卡服务')).toBeVisible()
})
