/*
 * Tests editing the shop against the sandbox: the rules for the fields, what is sent, and where
 * the app goes after saving. The data is read back from the sandbox, so the tests check what was
 * stored and not just the request.
 */
import {screen} from '@testing-library/react-native'
import {pictures} from '@/platform/pictures'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'

const UPDATE = '/api/distribute/shop/update'

/**
 * `over` puts the profile beneath the form, which gives the page something to go back to after
 * saving.
 */
const open = () => openPage('DistributionShopEdit', undefined, {as: mobiles.employee, over: ['DistributionProfile']})

test('the shop is changed, and its description can be deleted', async () => {
  const {sent, sandbox, stack} = await open()
  await fill('店铺名称', '')
  await press('确认更新')
  screen.getByText('请设置店铺名称')
  // Eleven characters, one more than allowed. The ten further down are just within the limit.
  await fill('店铺名称', '一二三四五六七八九十一')
  await press('确认更新')
  screen.getByText('店铺名称不能超过10个字符')
  await fill('店铺名称', '一二三四五六七八九十')
  await fill('店铺描述', '')
  await press('确认更新')
  // The second press falls into the time in which the first save is still busy, so a single update
  // goes out.
  await press('确认更新')
  screen.getByText('更新成功')
  expect(sent(UPDATE)).toHaveLength(1)
  expect((await sandbox.getData()).users[90002].distributor?.shop).toMatchObject({
    name: '一二三四五六七八九十',
    desc: '',
  })

  // The form goes back after two seconds: at 1.9 it is still there, at 2.1 it is gone.
  await pass(1900)
  expect(stack().at(-1)).toBe('DistributionShopEdit')
  await pass(200)
  expect(stack()).toEqual(['Main', 'DistributionProfile'])
})

test('a name that was changed on another phone stays', async () => {
  const {sandbox} = await open()
  const shop = async () => (await sandbox.getData()).users[90002].distributor!.shop!
  // Changes the name behind the open form, which still holds the old one. Spreading the current
  // shop keeps its other fields.
  await sandbox.setData({users: {90002: {distributor: {shop: {...(await shop()), name: '青禾小铺'}}}}})
  await fill('店铺描述', '')
  await press('确认更新')
  // Both changes survive: the name from the other phone and the description emptied here.
  expect(await shop()).toMatchObject({name: '青禾小铺', desc: ''})
})

test('a distributor who has gone on after saving stays where they are', async () => {
  const {stack} = await open()
  await press('确认更新')
  // Moves on before the two seconds are over. Going back then would close the wrong page.
  await change(() => NavigationService.navigate('DistributionOrders'))
  await pass(3000)
  expect(stack().at(-1)).toBe('DistributionOrders')
})

test('a new picture is stored at once, unless it is too large', async () => {
  const {sandbox, sent} = await open()
  // A slow upload leaves time to press save while the picture is still on its way.
  await sandbox.trouble('*/files/upload', {does: 'slow', ms: 1000})
  const picked = {uri: 'file:///a.gif', fileName: 'a.gif', type: 'image/gif', width: 1, height: 1}
  const pick = jest.spyOn(pictures, 'pick')
  // 2 MB is over the limit of 1 and brings up a message that has to be confirmed; 0.5 MB is
  // uploaded.
  for (const megabytes of [2, 0.5]) {
    pick.mockResolvedValueOnce([{...picked, fileSize: megabytes * 1024 ** 2}])
    await press(screen.getByLabelText('店铺头像'))
    await press('相册')
    if (megabytes > 1) await press('确定')
  }
  // Refused, because the address of the picture isn't known yet.
  await press('确认更新')
  screen.getByText('还有图片未上传，请稍候，或删除后再提交')
  await pass(1000)
  await press('确认更新')
  // The large file never reached the backend.
  expect(sent('/api/mirb/files/upload')).toHaveLength(1)
  expect(sent(UPDATE)[0].body).toMatchObject({logo: expect.stringContaining('/uploads/')})
})
