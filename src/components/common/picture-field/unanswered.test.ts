/*
 * Checks on a whole page what happens to uploads that the sandbox backend never answers: they time
 * out, or they end with their page. `chooseWithoutAnswer` opens the page before it makes the
 * upload address hang, then chooses the pictures. After that `pass` moves the time on.
 */
import {screen} from '@testing-library/react-native'
import {NavigationService} from '@/services/navigation'
import {change, choosePictures, mobiles, openPage, pass, press} from '@/testing/open-page'

const UPLOAD = '/api/mirb/files/upload'

async function chooseWithoutAnswer(...names: string[]) {
  const opened = await openPage('CreateComment', {orderId: 701700}, {as: mobiles.shopper, over: ['Orders']})
  await opened.sandbox.trouble(UPLOAD, {does: 'hang'})
  await choosePictures(...names)
  return opened
}

test('an upload without an answer fails after a minute, and can then be repeated', async () => {
  const {sandbox, sent} = await chooseWithoutAnswer('1.png')
  await pass(58_000)
  expect(screen.queryByLabelText('重新上传')).toBeNull()
  // 58 and 2 seconds make the full minute, so the failure must fall within these last two.
  await pass(2000)
  expect(screen.getByText('请求超时，请稍后重试')).toBeOnTheScreen()
  await sandbox.endTrouble()
  await press('重新上传')
  expect(screen.queryByLabelText('重新上传')).toBeNull()
  expect(sent(UPLOAD)).toHaveLength(2)
})

test('uploads end with their page, without a message', async () => {
  const {sent} = await chooseWithoutAnswer('1.png', '2.png')
  await change(NavigationService.goBack)
  // The first round would catch a message caused by the abort itself, the second one caused by the
  // timeout.
  for (const wait of [0, 60_000]) {
    await pass(wait)
    expect(screen.queryByText(/请求超时|网络连接失败/)).toBeNull()
  }
  // The second picture was still queued behind the first. Leaving the page aborts it too, so it is
  // never sent.
  expect(sent(UPLOAD)).toHaveLength(1)
})
