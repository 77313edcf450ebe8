/*
 * Drives the nickname page against a sandbox whose `trouble` makes an endpoint fail, answer slowly
 * or lose its answer. The tests cover the rules for a nickname, typing while the user is still
 * loading, saving again after a failure, and a save whose answer never arrives. They judge by the
 * texts on the screen, the requests sent and the page shown at the end.
 */
import {screen} from '@testing-library/react-native'
import {storage} from '@/platform/storage'
import {getCommonData} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {change, fill, mobiles, openPage, pass, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

const SAVE = '*/user-info'
const open = () =>
  openPage(
    'UpdateName',
    {},
    {
      as: mobiles.shopper,
      over: ['UserSetting'],
      // The user is loaded only after the page has opened.
      before: ({trouble}) => trouble('*/current-user', {does: 'fail', times: 1}),
    },
  )

test('a nickname that breaks the rules is refused with a reason', async () => {
  const {sent} = await open()
  // Each row breaks one rule: empty, digits only, a space inside, and 26 characters where 25 are
  // the limit.
  for (const [nickname, why] of [
    ['', '昵称不能为空'],
    ['20260614', '请勿填写纯数字'],
    ['小 满', '只能由 1-25 位的中文、英文、数字组成'],
    ['满'.repeat(26), '只能由 1-25 位的中文、英文、数字组成'],
  ] as const) {
    await fill('昵称', nickname)
    await press('确定')
    expect(screen.getByText(why)).toBeTruthy()
    await pass(4000) // The message closes within this time.
  }
  // All four were stopped before a request went out.
  expect(sent(SAVE)).toEqual([])
})

test('what is typed before the account has come stays', async () => {
  // The user arrives 30 seconds after the page has asked, long after the typing. Filling the form
  // in then must not overwrite the field.
  const before: Options['before'] = ({trouble}) => trouble('*/current-user', {does: 'slow', ms: 30_000})
  await openPage('UpdateName', {}, {as: mobiles.shopper, before})
  await fill('昵称', '满满')
  await pass(30_000)
  expect(screen.getByDisplayValue('满满')).toBeTruthy()
})

test('the typed nickname stays after a failure, and two presses save it once', async () => {
  const {sandbox, sent, shown} = await open()
  // The first request for the user failed, so the nickname comes from a later one.
  expect(screen.getByDisplayValue('小满')).toBeTruthy()
  await sandbox.trouble(SAVE, {does: 'fail', times: 1})
  await fill('昵称', '小满_2026')
  await press('确定')
  expect(screen.getByDisplayValue('小满_2026')).toBeTruthy()
  // The failed save must not touch the shared user.
  expect(getCommonData().user.nickname).toBe('小满')

  await sandbox.trouble(SAVE, {does: 'slow', ms: 1000})
  await press('确定')
  await pass(100)
  expect(screen.queryByLabelText('昵称')).toBeNull() // The field is out of reach while the nickname is being saved.
  await press('确定')
  await pass(1000)
  // One body is from the failed try and one from the successful one. The press during the saving
  // added none.
  expect(sent(SAVE).map(({body}) => body)).toMatchObject([{nickname: '小满_2026'}, {nickname: '小满_2026'}])
  expect(getCommonData().user.nickname).toBe('小满_2026')
  expect(shown().name).toBe('UserSetting')
  // Two requests but one count: the failed try isn't counted.
  expect(JSON.parse((await storage.get('nickname'))!)).toMatchObject([{count: 1}])
})

test('a nickname whose answer was lost shows on the page below', async () => {
  const options = {as: mobiles.shopper, over: ['UserInfo' as const], also: ['UserInfo' as const]}
  const {sandbox} = await openPage('UpdateName', {}, options)
  await fill('昵称', '满满')
  await sandbox.trouble(SAVE, {does: 'lose-answer', times: 1})
  await press('确定')
  // To the page a lost answer is a failure, so it stays open.
  expect(screen.getByDisplayValue('满满')).toBeTruthy()
  await change(NavigationService.goBack)
  // The save never got as far as updating the shared user, so the new nickname must have been read
  // from the backend.
  expect(screen.getByText('满满')).toBeVisible()
})
