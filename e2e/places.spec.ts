/*
 * Drives the app's place pickers from the outside and checks how far a chosen place reaches. A
 * city chosen on Home's map carries over to the Market, while a place chosen among the nearby
 * stores leaves Home's as it was. The map tests look at the picker itself: a drag changes which
 * place is nearest, and leaving in the middle of a zoom raises no page error. Each test loads its
 * own start page, and they share no state here.
 */
import {expect, test} from './support'

test('choosing another city on Home’s map also changes the Market', async ({page}) => {
  await page.goto('/')
  await page.getByRole('button', {name: '梧桐里小区'}).click()
  await expect(page.getByText('示意地图')).toBeVisible()
  await page.getByPlaceholder('请输入收货地址').fill('晴川')

  await page.getByRole('button', {name: /晴川公寓/}).click()
  await page.getByRole('button', {name: '关闭'}).click() // This closes the offer of a member card by Beijing's merchant.
  await expect(page.getByRole('button', {name: '晴川公寓'})).toBeVisible()

  await page.getByRole('tab', {name: '送药上门'}).click()
  await expect(page.getByTestId('market-header').getByRole('button', {name: '晴川公寓'})).toBeVisible()
  await expect(page.getByRole('button', {name: '搜索 感冒'})).toBeVisible() // This is a popular search in Beijing.
})

test('moving the map finds the places around its middle', async ({page}) => {
  await page.goto('/poi/map-picker?auto=1')
  await expect(page.getByRole('button', {name: /最近位置.*梧桐里小区/})).toBeVisible()
  const map = (await page.locator('.map').boundingBox())!
  await page.mouse.move(map.x + 200, map.y + 100)
  await page.mouse.down()
  // The pointer ends 60 pixels further left and 90 further down, and the map follows it. The new
  // middle is therefore a spot that lay to the upper right before.
  await page.mouse.move(map.x + 140, map.y + 190, {steps: 5})
  await page.mouse.up()
  await expect(page.getByRole('button', {name: /最近位置.*云和大厦/})).toBeVisible()
})

test('a map can be left and opened again while it is zooming', async ({page}) => {
  const errors: string[] = []
  // The listener is added before the first page loads, so errors from loading count too. The list
  // is compared at the end, after a visit to the Market, which gives late errors time to arrive.
  page.on('pageerror', ({message}) => errors.push(message))
  await page.goto('/')
  for (const zoom of ['放大', '缩小']) {
    await page.getByRole('button', {name: '梧桐里小区'}).click()
    await page.getByRole('button', {name: zoom}).click()
    await page.getByRole('button', {name: '返回'}).click()
  }
  await page.getByRole('tab', {name: '送药上门'}).click()
  await expect(page.getByTestId('market-header').getByRole('button', {name: '梧桐里小区'})).toBeVisible()
  expect(errors).toEqual([])
})

test('nearby stores can be filtered and shown on a map, and a place that is chosen there doesn’t change Home’s', async ({
  page,
}) => {
  const store = (name: string) => page.getByText(`松果湾药房（${name}店）`)
  await page.goto('/nearby-stores')
  await expect(store('梧桐里')).toBeVisible()
  await page.getByRole('button', {name: '筛选'}).click()
  await page.getByRole('checkbox', {name: '慢病管理'}).click()
  await page.getByRole('button', {name: '确定'}).click()
  await expect(store('梧桐里')).toBeHidden()

  await page.getByRole('button', {name: '地图模式'}).click()
  await page.getByRole('button', {name: '松果湾药房（东岸店）', exact: true}).click()
  const topOf = async (name: string) => (await store(name).boundingBox())!.y
  // The two positions are read one after the other while the list may still be reordering, so the
  // comparison is repeated until the store pressed on the map lies above the other.
  await expect(async () => expect(await topOf('东岸')).toBeLessThan(await topOf('滨江路'))).toPass()

  await page.getByRole('button', {name: '切换定位'}).click()
  await page.getByPlaceholder('请输入地址').fill('银杏')
  await page.getByRole('button', {name: /银杏大厦/}).click()
  await expect(store('晴川')).toBeVisible()
  await page.getByRole('button', {name: '返回'}).click()
  await expect(page.getByRole('button', {name: '梧桐里小区'})).toBeVisible()
})
