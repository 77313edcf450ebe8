/*
 * Tests both switches of the privacy settings. The first three tests disturb the requests behind
 * the recommendations in different ways: a failed change, a lost answer, and a lost answer that
 * can't be checked either. The last one goes through the dialog of the consent, including a
 * storage that fails once.
 */
import {screen} from '@testing-library/react-native'
import {exitApp} from '@/platform/app-exit'
import {storage} from '@/platform/storage'
import {mobiles, openPage, pass, press} from '@/testing/open-page'

// The app's exit is replaced by a mock, so the test can count the calls and keep running.
jest.mock('@/platform/app-exit', () => ({exitApp: jest.fn()}))

const UPDATE = '*/auto-recommend/update'
const RECOMMEND = '个性化推荐'
const CONSENT = '隐私政策授权'

const pressSwitch = (name: string) => press(screen.getByRole('switch', {name}))

test('the switch for recommendations moves only after the backend has saved the change', async () => {
  const {sandbox, sent} = await openPage('PrivacySetting', {}, {as: mobiles.shopper})
  // Only the first request fails; the presses after it get through.
  await sandbox.trouble(UPDATE, {does: 'fail', times: 1})
  await pressSwitch(RECOMMEND)
  expect(screen.getByRole('switch', {name: RECOMMEND})).toBeChecked()

  await pressSwitch(RECOMMEND)
  expect(screen.getByRole('switch', {name: RECOMMEND})).not.toBeChecked()
  await pressSwitch(RECOMMEND)
  expect(screen.getByRole('switch', {name: RECOMMEND})).toBeChecked()
  // The first two requests are the same, because the switch stayed on after the failure and the
  // second press asked for the same change again.
  expect(sent(UPDATE).map(({body}) => body)).toMatchObject([
    {enableAutoRecommend: false},
    {enableAutoRecommend: false},
    {enableAutoRecommend: true},
  ])
})

test('after a lost answer the switch for recommendations moves, and nobody is asked to press again', async () => {
  const {sandbox} = await openPage('PrivacySetting', {}, {as: mobiles.shopper})
  // The change is saved, but its answer never arrives. Reading the user again reveals that, so no
  // message may appear.
  await sandbox.trouble(UPDATE, {does: 'lose-answer', times: 1})
  await pressSwitch(RECOMMEND)
  await pass(500)
  expect(screen.getByRole('switch', {name: RECOMMEND})).not.toBeChecked()
  expect(screen.queryByTestId('toast-message')).toBeNull()
})

test('if the switch for recommendations moves although the press has failed, people read so', async () => {
  const {sandbox} = await openPage('PrivacySetting', {}, {as: mobiles.shopper})
  await sandbox.trouble(UPDATE, {does: 'lose-answer', times: 1})
  // The check after the lost answer fails too, so the press counts as failed. A later reload finds
  // the saved value and moves the switch.
  await sandbox.trouble('*/current-user', {does: 'offline', times: 1})
  await pressSwitch(RECOMMEND)
  await pass(500)
  expect(screen.getByRole('switch', {name: RECOMMEND})).not.toBeChecked()
  // The last message has two lines: the failure itself, and the hint that the page has changed.
  expect(screen.getAllByTestId('toast-message').at(-1)).toHaveTextContent('请求响应异常\n页面已更新，请核对后再操作')
})

test('a guest can withdraw the consent, which closes the app, and the next start asks again', async () => {
  await openPage('PrivacySetting')
  expect(screen.getByRole('switch', {name: CONSENT})).toBeChecked()
  await pressSwitch(CONSENT)
  await press('再想想')
  expect(exitApp).not.toHaveBeenCalled()
  // Backing out of the dialog leaves the stored consent in place.
  expect(await storage.get('agreePrivacy')).toBe('1')

  const error = jest.spyOn(console, 'error').mockImplementation()
  // The first removal is rejected, so the withdrawal stops before the app is closed. The mocked
  // `console.error` keeps the expected log entry out of the output.
  jest.spyOn(storage, 'remove').mockRejectedValueOnce(new Error('full'))
  await pressSwitch(CONSENT)
  await press('取消授权')
  expect(exitApp).not.toHaveBeenCalled()
  error.mockRestore()

  // The dialog is still open after the failure, so the switch isn't pressed again.
  await press('取消授权')
  expect(await storage.get('agreePrivacy')).toBeNull()
  expect(exitApp).toHaveBeenCalledTimes(1)
})
