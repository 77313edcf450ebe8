/*
 * Exercises the address list and its form for a user who is signed in. The first test takes one
 * new address through its whole life, the second breaks and repairs an existing one field by
 * field, and the third chooses a region where there is little height. The sandbox makes a save
 * fail, and the request that is sent shows what the form made of the input.
 */
import {expect, test} from './support'

test('an address can be chosen on the map, saved after a failure, edited, made the default and deleted', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn()
  await page.goto('/address/manage')
  // Finds addresses by the city they begin with. The locator is evaluated anew at each use, so
  // `first` and `last` follow the list as it changes.
  const addresses = page.getByText(/^(上海|北京)市/)
  await expect(addresses).toHaveCount(4)

  await page.getByRole('button', {name: '新建地址'}).click()
  await page.getByLabel('收货人').fill('陆青杉')
  await page.getByLabel('手机号').fill('19900004321')
  await page.getByRole('button', {name: '定位'}).click()
  await page.getByRole('button', {name: /云和大厦/}).click()
  await expect(page.getByLabel('街道信息')).toHaveValue('云和大厦')
  await page.getByLabel('详细地址').fill('7楼')

  // Only one save fails, so the second press on the same form succeeds. The check in between shows
  // that the typed text has survived.
  await sandbox.trouble('/api/basic/address/save', {does: 'fail', message: '地址没有保存', times: 1})
  await page.getByRole('button', {name: '保存'}).click()
  await expect(page.getByText('地址没有保存')).toBeVisible()
  await expect(page.getByLabel('详细地址')).toHaveValue('7楼')
  await page.getByRole('button', {name: '保存'}).click()
  await expect(addresses.last()).toHaveText('上海市黄浦区云和大厦7楼')

  await page.getByRole('button', {name: '编辑'}).last().click()
  await page.getByLabel('详细地址').fill('9楼')
  await page.getByRole('button', {name: '保存'}).click()
  await expect(addresses.last()).toHaveText('上海市黄浦区云和大厦9楼')

  // Making the last address the default moves it to the top, which is why the deletion below takes
  // the first one.
  await page.getByRole('checkbox').last().click()
  await expect(addresses.first()).toHaveText('上海市黄浦区云和大厦9楼')
  await expect(page.getByRole('checkbox', {checked: true})).toHaveCount(1)

  await page.getByRole('button', {name: '删除'}).first().click()
  await page.getByRole('dialog').getByRole('button', {name: '删除'}).click()
  // Four at the start, one added and one deleted make four again. The count can't tell which one
  // went, so the building's name is looked for as well.
  await expect(addresses).toHaveCount(4)
  await expect(page.getByText(/云和大厦/)).toHaveCount(0)
})

test('an incomplete address can’t be saved, and its form names what is missing', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/address/create?addressId=502')
  // Each call expects the complaint about the next faulty field, so the calls must keep the order
  // in which the form checks its fields.
  const saveAndRead = async (message: string) => {
    await page.getByRole('button', {name: '保存'}).click()
    await expect(page.getByRole('alert').filter({hasText: message})).toBeVisible()
  }
  await page.getByLabel('收货人').fill('')
  await saveAndRead('请输入收货人姓名')
  await expect(page.getByLabel('收货人')).toBeFocused()
  await page.getByLabel('收货人').fill('欧阳明月')
  await page.getByLabel('手机号').fill('1990000')
  await saveAndRead('请输入正确的联系方式')
  // The spaces are typed on purpose: the request at the end must carry 19900004321.
  await page.getByLabel('手机号').fill('199 0000 4321')

  const choose = async (...districts: string[]) => {
    for (const name of districts) await page.getByRole('radio', {name, exact: true}).click()
  }
  await page.getByRole('button', {name: '上海市 黄浦区'}).click()
  await page.getByRole('tab').first().click()
  await choose('广东省', '东莞市')
  // Closing the sheet after two steps leaves a region of province and city only, which the form
  // must refuse.
  await page.getByRole('button', {name: '关闭'}).click()
  await saveAndRead('请选择完整的行政区划信息')
  await page.getByRole('button', {name: '广东省 东莞市'}).click()
  await choose('东莞市', '虎门镇') // This city has no districts, so it is listed as its own.

  await saveAndRead('请输入街道信息') // The street was chosen in another city, so it must be chosen again.
  await page.getByRole('button', {name: '定位'}).click()
  await page.getByRole('button', {name: /云和大厦/}).click()
  await expect(page.getByRole('button', {name: '上海市 黄浦区'})).toBeVisible()

  // The wait starts before the press, or the request could be gone before anyone listens.
  const sent = page.waitForRequest('**/api/basic/address/save')
  await page.getByRole('button', {name: '保存'}).click()
  await expect(page.getByText('更新成功')).toBeVisible()
  expect((await sent).postDataJSON()).toMatchObject({
    id: 502,
    receiverName: '欧阳明月',
    receiverPhone: '19900004321',
    poi: '云和大厦',
    districtList: [{id: 310000}, {id: 310100}, {id: 310101, level: 3}],
  })
})

test('a region can be chosen in a low window, and the step to choose next is in sight', async ({page, sandbox}) => {
  await sandbox.signIn()
  await page.goto('/address/create')
  await page.setViewportSize({width: 390, height: 280}) // A computer's browser that is enlarged to twice its size.
  await page.getByRole('button', {name: '上海市 黄浦区'}).click()
  const step = page.getByRole('dialog').getByRole('tab', {selected: true})
  await page.getByRole('dialog').getByRole('tab').first().click()
  for (const name of ['广东省', '深圳市', '南山区', '粤海街道']) {
    // A ratio of 1 demands the whole tab, and not just a part of it. `step` is the tab selected at
    // that moment, so each round checks the next one.
    await expect(step).toBeInViewport({ratio: 1})
    await page.getByRole('radio', {name, exact: true}).click()
  }
  await expect(page.getByRole('button', {name: '广东省 深圳市 南山区 粤海街道'})).toBeVisible()
})
