import {mobiles, openPage, pass, press} from '@/testing/open-page'

test('the computer gets one answer, and a new one only after a failure', async () => {
  const {sandbox, sent, stack} = await openPage(
    'AuthorizedQrcode',
    {uid: 'a/b'},
    {as: mobiles.shopper, over: ['ScanPage']},
  )
  await sandbox.trouble('*authorize', {does: 'slow', ms: 1000})
  await sandbox.trouble('*authorize', {does: 'fail', status: 500, times: 1})

  await press('确认登录电脑端')
  await press('确认登录电脑端')
  await press('取消登录')
  await pass(1000)
  expect(stack()).toContain('AuthorizedQrcode')

  await press('取消登录')
  await press('确认登录电脑端')
  await pass(1000)
  expect(stack()).toEqual(['Main', 'ScanPage'])
  expect(sent('*/qrcode/*')).toMatchObject([
    {path: '/api/user/web/qrcode/resolve/a%2Fb'},
    {path: '/api/user/web/qrcode/authorize', body: {uid: 'a/b'}},
    {path: '/api/user/web/qrcode/cancel-authorize', body: {uid: 'a/b'}},
  ])
})
