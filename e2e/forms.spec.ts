import type {Locator, Page} from '@playwright/test'
import {expect, test} from './support'
import {demo, show} from './support/gallery'

async function showState(page: Page, component: string, state: string) {
  await show(page, component)
  return demo(page, state)
}

async function choose(page: Page, ...districts: string[]) {
  for (const name of districts) await page.getByRole('radio', {name, exact: true}).click()
}

test('an address is refused until it is complete, outlasts a failed save, and is sent', async ({page, sandbox}) => {
  const form = await showState(page, 'address', '新建地址')
  const saveAndRead = async (message: string) => {
    await form.getByRole('button', {name: '保存'}).click()
    await expect(page.getByRole('status').filter({hasText: message})).toBeVisible()
  }
  await saveAndRead('请输入收货人姓名')
  await expect(form.getByLabel('收货人')).toBeFocused()
  await form.getByLabel('收货人').fill('欧阳明月')
  await form.getByLabel('手机号').fill('1990000')
  await saveAndRead('请输入正确的联系方式')
  await form.getByLabel('手机号').fill('19900001234')
  await form.getByLabel('详细地址').fill('康源路 8 号')

  await form.getByRole('button', {name: '请选择所在地区'}).click()
  await choose(page, '广东省', '东莞市')
  await page.getByRole('button', {name: '关闭'}).click()
  await saveAndRead('请选择完整的行政区划信息')
  await form.getByRole('button', {name: '广东省 东莞市'}).click()
  await choose(page, '东莞市', '虎门镇') // a city that is its own district

  await sandbox.trouble('/api/basic/address/save', {does: 'fail', message: '地址没有保存', times: 1})
  await saveAndRead('地址没有保存')
  const sent = page.waitForRequest('**/api/basic/address/save')
  await saveAndRead('创建成功')
  expect((await sent).postDataJSON()).toMatchObject({
    receiverName: '欧阳明月',
    receiverPhone: '19900001234',
    detail: '康源路 8 号',
    districtList: [{id: 440000}, {id: 441900}, {name: '东莞市'}, {name: '虎门镇', level: 4}],
  })
})

async function middleOf(element: Locator) {
  await element.hover() // waits until it stands still
  const {x, y, width, height} = (await element.boundingBox())!
  return {x: x + width / 2, y: y + height / 2}
}

test('wheels follow a mouse and a finger', async ({page}) => {
  const row = await showState(page, 'date-picker', '生日')
  await row.getByRole('button').click()
  const [years, months, days] = [0, 1, 2].map((index) => page.getByRole('slider').nth(index))

  const dragged = await middleOf(years!)
  await page.mouse.down()
  await page.mouse.move(dragged.x, dragged.y - 95, {steps: 5})
  await page.mouse.up()
  await expect(years!).toHaveAttribute('aria-valuetext', '1994年')

  await months!.getByText('6月').click()

  const swiped = await middleOf(days!)
  const browser = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', way: number, timestamp: number) =>
    browser.send('Input.dispatchTouchEvent', {type, timestamp, touchPoints: [{x: swiped.x, y: swiped.y + way}]})
  const now = Date.now() / 1000
  await touch('touchStart', 0, now)
  for (let step = 1; step <= 10; step++) await touch('touchMove', step * 10, now + step / 10)
  await touch('touchEnd', 100, now + 2) // a finger that has come to rest flings nothing
  await expect(days!).toHaveAttribute('aria-valuetext', '18日')

  await page.getByRole('button', {name: '确定'}).click()
  await expect(row).toContainText('1994-06-18')
})

test('a slow press on the cancel button of a search bar counts', async ({page}) => {
  const bar = await showState(page, 'search-bar', '取消按钮')
  await bar.getByRole('textbox').fill('头痛')
  await bar.getByRole('button', {name: '取消'}).click({delay: 300})
  await expect(bar).toContainText('已取消')
})
