/*
 * These tests open whole pages against a sandbox backend and check that work begun by one person
 * doesn't continue under the next. Each row slows down one step, starts a save that depends on it,
 * leaves the page and changes the user. The clock then runs past the delay, and the test counts
 * the save requests that were sent in all.
 */
import {screen} from '@testing-library/react-native'
import {delay} from 'es-toolkit'
import type {RouteName} from '@/constants/routes'
import {geocoding} from '@/platform/geocoding'
import {storage} from '@/platform/storage'
import {getCommonData} from '@/services/common-data'
import {change, fill, mobiles, openPage, pass, press, pressBack} from '@/testing/open-page'
import {finishLogin, forgetUser} from '.'

async function chooseGender() {
  await press('性别')
  await press('男')
  await press('确定')
}

test.each([
  {page: 'UserInfo', slow: '*/current-user', begin: chooseGender, save: '*/user-info', saved: 0},
  {
    page: 'UserInfo',
    slow: '*/user-info',
    // The gender's save is the slow request and is already on its way, hence one. The birthday's
    // save would come after it and must not be sent.
    async begin() {
      await chooseGender()
      await press('生日')
      await press('确定')
    },
    save: '*/user-info',
    saved: 1,
  },
  {
    page: 'CreateAddress',
    slow: 'the phone’s geocoder',
    async begin() {
      await fill('街道信息', '瞿溪路1077弄')
      await press('保存')
    },
    save: '*/address/save',
    saved: 0,
  },
  {
    page: 'PatientEdit',
    slow: '*/patient/list',
    async begin() {
      await press('其他')
      await fill('姓名', '林满')
      await fill('证件号', '31010119880305123X')
      await fill('手机号', mobiles.shopper)
      await press('添加')
    },
    save: '*/patient/save',
    saved: 0,
  },
  {
    page: 'Cart',
    slow: '*/update-selected-status',
    // The first press sends the slow request. The second has to wait for it and is dropped with
    // the change of user, so one is counted, not two.
    async begin() {
      for (const _ of ['off', 'on']) await press('全选')
    },
    save: '*/update-selected-status',
    saved: 1,
  },
  {
    page: 'ItemDetail',
    slow: '*/shopItem/dynamic',
    async begin() {
      for (const _ of ['the page’s button', 'the sheet’s']) await press('加入购物车')
    },
    save: '*/cart/batch-add',
    saved: 0,
  },
  {
    page: 'MemberChooseRegisterStore',
    slow: '*/bind/cards',
    async begin() {
      await press(/听涛店/)
      await press('确认开通')
    },
    save: '*/receive/card',
    saved: 0,
  },
] as const)(
  '$page saves nothing for whoever signs in while $slow is slow',
  async ({page, slow, begin, save, saved}) => {
    // The geocoder belongs to the phone, so the sandbox can't slow it down by an address.
    jest.spyOn(geocoding, 'geocode').mockImplementation(() => delay(15_000).then(() => undefined))
    const params = {addressId: 502, shopId: 301, shopItemId: 10701}
    const {sandbox, sent} = await openPage<RouteName>(page, params, {as: mobiles.shopper})
    await sandbox.trouble(slow, {does: 'slow', ms: 15_000, times: 1})
    await begin()
    await pressBack()
    await change(forgetUser)
    await sandbox.signIn(mobiles.buyer)
    await change(finishLogin)
    // Taken after the new login, to show that a late answer for the first person doesn't overwrite
    // the second one's details.
    const {userDetail} = getCommonData().user
    // Twice the delay of 15 seconds, so the slow step has ended and anything waiting for it has
    // had its chance.
    await pass(30_000)
    expect(sent(save)).toHaveLength(saved)
    expect(getCommonData().user.userDetail).toEqual(userDetail)
  },
)

// The stored id differs from the shopper's, but a guest began this purchase, so it isn't another
// person's work and continues to PreOrder.
test('a guest goes on with their purchase, although the last user of the phone was somebody else', async () => {
  const {sandbox, shown} = await openPage(
    'ItemDetail',
    {shopId: 301, shopItemId: 10701},
    {also: ['PreOrder'], before: () => storage.set('lastUserId', '90002')},
  )
  for (const _ of ['the page’s button', 'the sheet’s']) await press('立即购买')
  expect(shown().name).toBe('Login')
  await sandbox.signIn(mobiles.shopper)
  await change(finishLogin)
  expect(screen.getByText('上臂式电子血压计')).toBeOnTheScreen()
  expect(shown().name).toBe('PreOrder')
})
