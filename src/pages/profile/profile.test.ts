/*
 * Opens the profile page against a sandbox backend and presses its rows and buttons as a user
 * would. The tests look at the requests that went out, and at what the account holds or the screen
 * shows afterwards. `trouble` makes matching requests slow, failing, offline or without an answer,
 * which covers saves from data that is old or absent. The shopper starts with gender 2 and the
 * birthday 1992-05-20, while the other account has no birthday.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {ROW_HEIGHT} from '@/kit/picker/style'
import {storage} from '@/platform/storage'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press} from '@/testing/open-page'

const SAVE = '*/user/web/user-info'
const CLAIM = '*/join/perfect/information'

test('saving the gender keeps the birthday, and counts as a use of the data', async () => {
  const {sent} = await openPage('UserInfo', {}, {as: mobiles.shopper})
  await press('性别')
  await press('确定')
  // The wheel wasn't turned, so the gender that goes out is the one the account already has. The
  // birthday must go with it, as a date text.
  expect(sent(SAVE).map(({body}) => body)).toMatchObject([{userDetail: {gender: 2, birthday: '1992-05-20'}}])
  screen.getByText('更新成功')
  // `useSave` counts the use under the name of the changed field.
  expect(await storage.get('gender')).toContain('"count":1')
})

test('a gender whose answer was lost shows', async () => {
  const {sandbox} = await openPage('UserInfo', {}, {as: mobiles.shopper})
  await press('性别')
  fireEvent(screen.getByText('男'), 'responderRelease')
  // Gives the wheel time to settle before the choice is confirmed.
  await pass(1000)
  // The save reaches the backend, but the page never gets a success. It must show the new gender
  // all the same.
  await sandbox.trouble(SAVE, {does: 'lose-answer', times: 1})
  await press('确定')
  expect(screen.getByText('男')).toBeVisible()
})

test.each([
  {press: ['性别', '确定'], kept: {userDetail: {birthday: '1992-05-20'}}},
  {press: ['生日', '确定'], kept: {userDetail: {gender: 2}}},
  {press: ['领取好礼'], kept: {}},
])('$press erases nothing of an account that couldn’t be loaded', async ({press: buttons, kept}) => {
  // The account can't be loaded at the start, so the page has no values from which it could build
  // a request.
  const {sandbox, sent} = await openPage(
    'UserInfo',
    {},
    {as: mobiles.shopper, before: ({trouble}) => trouble('*/current-user', {does: 'offline'})},
  )
  const profile = async () => (await sandbox.getData()).users[90001]!.profile
  const before = await profile()
  for (const button of buttons) await press(button)
  expect(screen.getByText(/网络连接失败/)).toBeOnTheScreen()
  // Nothing may go out while the record is unknown, as a save built from empty data would
  // overwrite the other field.
  expect([...sent(SAVE), ...sent(CLAIM)]).toEqual([])

  await sandbox.endTrouble()
  // The same presses work once the connection is back, and the values that weren't chosen stay.
  for (const button of buttons) await press(button)
  expect(await profile()).toMatchObject({avatar: before.avatar, ...kept})
})

/**
 * An offset of one row is index 1 of the wheel, and so gender 1.
 */
const turnToMan = () => fireEvent.scroll(screen.getByText('男'), {nativeEvent: {contentOffset: {y: ROW_HEIGHT}}})

test.each([
  {
    wheel: '生日',
    // Without a known birthday the picker opens at 1970-01-01, so turning only the year gives
    // 1958-01-01.
    turn: () => fireEvent(screen.getByText('1958年'), 'responderRelease'),
    saved: {birthday: '1958-01-01'},
  },
  {wheel: '性别', turn: turnToMan, saved: {gender: 1}},
  {wheel: '性别', turn() {}, saved: {gender: 2}},
])('the account comes while the wheel for $wheel is open: $saved is saved', async ({wheel, turn, saved}) => {
  const {sandbox, sent} = await openPage(
    'UserInfo',
    {},
    {as: mobiles.shopper, before: ({trouble}) => trouble('*/current-user', {does: 'offline'})},
  )
  await sandbox.endTrouble()
  // The connection is back, but the next answer takes two seconds. That leaves time to open the
  // wheel and turn it before the account arrives.
  await sandbox.trouble('*/current-user', {does: 'slow', ms: 2000, times: 1})
  await change(() => void refresh('user'))
  await press(wheel)
  turn()
  await pass(2000)
  await press('确定')
  // What was turned must outlive the arrival of the account. A wheel nobody touched must follow
  // the account instead, and save 2 rather than the 0 with which it opened.
  expect(sent(SAVE)).toMatchObject([{body: {userDetail: saved}}])
})

test.each(['stays on', 'leaves and comes back to'])(
  'the birthday isn’t lost if somebody %s the page, and chooses the gender while it is being saved',
  async (way) => {
    const {sandbox, sent} = await openPage('UserInfo', {}, {as: '13312345678'})
    // Two seconds for a save let the gender be chosen while the birthday is still on its way.
    await sandbox.trouble(SAVE, {does: 'slow', ms: 2000})
    await press('生日')
    await press('确定')
    if (way !== 'stays on') {
      await change(NavigationService.goBack)
      await change(() => NavigationService.navigate('UserInfo'))
    }
    await press('性别')
    await press('确定')
    // Long enough for both saves, one after the other.
    await pass(4000)
    // The second request must carry the birthday of the first. The backend replaces the whole
    // detail, so the gender alone would erase it.
    expect(sent(SAVE).map(({body}) => body)).toMatchObject([
      {userDetail: {birthday: '1970-01-01'}},
      {userDetail: {birthday: '1970-01-01', gender: 0}},
    ])
  },
)

test('a reward is given once, for a profile with a birthday', async () => {
  const {sent, sandbox} = await openPage('UserInfo', {}, {as: '13312345678'})
  await press('领取好礼')
  screen.getByText('请将生日补充完整')
  // The missing birthday stops the claim before it is sent.
  expect(sent(CLAIM)).toHaveLength(0)

  await press('生日')
  const year = new Date().getFullYear()
  // A birthday can't lie in the future.
  expect([year, year + 1].map((one) => screen.queryAllByText(`${one}年`).length)).toEqual([1, 0])
  await press('确定')
  screen.getByText('1970年 1月 1日')
  // Only the first claim fails. The button must stay for a second try.
  await sandbox.trouble(CLAIM, {does: 'fail', times: 1})
  await press('领取好礼')
  expect(screen.queryByText('恭喜你获得')).toBeNull()
  await press('领取好礼')
  expect(screen.getByText('1张优惠券和20健康豆')).toBeTruthy()
  expect(screen.getByText('满99元可用')).toBeTruthy()
  // The campaign is read again after the claim, which takes the button away.
  expect(screen.queryByText('领取好礼')).toBeNull()
})

test('a reward of health beans alone leads to the beans, which can be exchanged there', async () => {
  const {sandbox, shown} = await openPage('UserInfo', {}, {as: mobiles.shopper, also: ['HealthyBeansRecordList']})
  // Beans without coupons: the dialog names the beans alone, and its button leads to their list.
  await sandbox.trouble(CLAIM, {does: 'answer', data: {healthPoint: 20}})
  await press('领取好礼')
  expect(screen.getByText('20健康豆')).toBeOnTheScreen()
  await sandbox.trouble('*/web/profile/get', {does: 'slow', ms: 5000}) // People needn't wait for the balance.
  await press('查看更多')
  await press('积分兑换健康豆')
  expect(shown()).toMatchObject({name: 'MemberCardList', params: {from: 'healthyBeansList', pointTypeId: 2}})
})

test('the first day of 1970 counts as a birthday', async () => {
  await openPage(
    'UserInfo',
    {},
    {
      as: mobiles.shopper,
      // 0 is falsy but a real birthday, so a plain truth test on the number would refuse the
      // claim.
      before: ({setData}) => setData({users: {90001: {profile: {userDetail: {gender: 2, birthday: 0}}}}}),
    },
  )
  await press('领取好礼')
  expect(screen.getByText('恭喜你获得')).toBeTruthy()
})

test('a reward that was given isn’t offered again, even if the answer was lost', async () => {
  const {sandbox} = await openPage('UserInfo', {}, {as: mobiles.shopper})
  // The button still has to go, though no answer tells the page that the reward was given.
  await sandbox.trouble(CLAIM, {does: 'lose-answer', times: 1})
  await press('领取好礼')
  expect(screen.queryByText('领取好礼')).toBeNull()
})

test('claiming the reward fills in missing values without losing the birthday', async () => {
  // `Date.UTC` counts months from 0, so 4 is May.
  const userDetail = {gender: 0, birthday: Date.UTC(1992, 4, 20)}
  const {sent} = await openPage(
    'UserInfo',
    {},
    {
      as: mobiles.shopper,
      before: ({setData}) => setData({users: {90001: {profile: {avatar: '', userDetail}}}}),
    },
  )
  await press('领取好礼')
  // The empty avatar starts this save, as a gender of 0 is a number already. The details go along
  // because 0 is falsy, and the birthday has to be among them.
  expect(sent(SAVE)[0]?.body).toMatchObject({userDetail: {gender: 0, birthday: '1992-05-20'}})
  expect(sent(CLAIM)).toHaveLength(1)
})
