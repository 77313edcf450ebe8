/*
 * Checks the page where a user lets a computer sign in or refuses it. The sandbox plays the
 * backend, and `trouble` makes chosen requests slow or lets them fail. Time matters: "confirm"
 * does nothing until the page has been shown for a moment, so most tests pass 500 ms before they
 * press it.
 */
import {screen} from '@testing-library/react-native'
import type {Sandbox} from '../../../sandbox/control-client'
import {mobiles, openPage, pass, press} from '@/testing/open-page'

test('the computer gets one answer, and another one only if the first has failed', async () => {
  const {sandbox, sent, stack} = await openPage(
    'AuthorizedQrcode',
    {uid: 'a/b'},
    {as: mobiles.shopper, over: ['ScanPage']},
  )
  await sandbox.trouble('*authorize', {does: 'slow', ms: 1000})
  await sandbox.trouble('*authorize', {does: 'fail', status: 500, times: 1})

  await pass(500)
  await press('确认登录电脑端')
  // This press and the next come while the first yes is on its way, so neither may send anything.
  await press('确认登录电脑端')
  await press('取消登录')
  await pass(1000)
  // The yes has failed by now, so the page stays and takes another answer.
  expect(stack()).toContain('AuthorizedQrcode')

  await press('取消登录')
  // The no is on its way, so this yes is dropped.
  await press('确认登录电脑端')
  await pass(1000)
  expect(stack()).toEqual(['Main', 'ScanPage'])
  // The slash in the code is escaped in the path, where it would otherwise split the segment, but
  // stays as it is in the bodies.
  expect(sent('*/qrcode/*')).toMatchObject([
    {path: '/api/user/web/qrcode/resolve/a%2Fb'},
    {path: '/api/user/web/qrcode/authorize', body: {uid: 'a/b'}},
    {path: '/api/user/web/qrcode/cancel-authorize', body: {uid: 'a/b'}},
  ])
})

test.each(['lose-answer', 'do-and-fail'] as const)(
  'after a yes with %s, a no that comes too late doesn’t hide that the computer may be signed in',
  async (does) => {
    const {sandbox} = await openPage('AuthorizedQrcode', {uid: '7'}, {as: mobiles.shopper})
    // Only the yes meets trouble. The doubt it raises is never taken back, so the text is still
    // there after the no.
    await sandbox.trouble('*/authorize', {does, times: 1})
    await pass(500)
    await press('确认登录电脑端')
    await press('取消登录')
    expect(screen.getByText(/电脑可能已经登录您的账号/)).toBeOnTheScreen()
  },
)

test('the page says what the computer gets access to, and ignores a double tap on the page before', async () => {
  const {sent} = await openPage('AuthorizedQrcode', {uid: '7'}, {as: mobiles.shopper})
  for (const text of [/小满 199\*{4}1234/, /全部信息/, /自己刚刚/]) expect(screen.getByText(text)).toBeOnTheScreen()
  // Pressed right after the page has opened, like the second tap of a double tap, so no request
  // follows.
  await press('确认登录电脑端')
  expect(sent('*/authorize')).toEqual([])
  await pass(500)
  await press('确认登录电脑端')
  expect(sent('*/authorize')).toHaveLength(1)
})

test.each([
  {why: 'a link without a code', uid: undefined},
  {why: 'a code that was answered already', uid: 'old'},
])('$why doesn’t sign in any computer', async ({uid}) => {
  // Only the code `old` needs this record. Without a code, readCode answers by itself.
  const before = (sandbox: Sandbox) => sandbox.setData({users: {90001: {answeredWebLogins: ['old']}}})
  await openPage('AuthorizedQrcode', {uid}, {as: mobiles.shopper, before})
  expect(screen.getByText('这个二维码无法登录')).toBeOnTheScreen()
  expect(screen.queryByText('确认登录电脑端')).toBeNull()
})

test.each([
  {why: 'without a network', trouble: {does: 'offline'}},
  {why: 'because the backend refuses this page alone', trouble: {does: 'fail', status: 401}},
] as const)('a code that could not be checked $why can be checked again', async ({trouble}) => {
  // The trouble ends after one request, so the retry gets a real answer.
  const before = (sandbox: Sandbox) => sandbox.trouble('*/resolve/7', {...trouble, times: 1})
  await openPage('AuthorizedQrcode', {uid: '7'}, {as: mobiles.shopper, before})
  expect(screen.queryByText('确认登录电脑端')).toBeNull()
  await press('重试')
  expect(screen.getByText('确认登录电脑端')).toBeOnTheScreen()
})
