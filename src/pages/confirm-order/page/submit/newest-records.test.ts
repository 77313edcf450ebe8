/*
 * Runs the checkout against the sandbox backend to check which invoice title an order carries when
 * the buyer's chosen title has changed, is still being saved, is gone, or can't be loaded.
 * `chooseTitle` creates the difference between the page's choice and the backend's titles; then
 * troubles are laid on the invoice requests, and the order button is pressed. `sent(CREATE)` shows
 * whether a request for an order went out, and `getPlaced` what the backend made of it.
 */
import {screen} from '@testing-library/react-native'
import {setChosenInvoice} from '@/services/checkout'
import {NavigationService} from '@/services/navigation'
import {checkOut} from '@/testing/buying'
import {change, fill, pass, press} from '@/testing/open-page'

const CREATE = '/api/trade/order/create'
const SUBMIT = '提交订单'
const title = {id: 602, titleType: 'COMPANY', company: '望潮', taxpayerCode: '91310115MA1K4X7Q2T'}

/**
 * The choice for shop 301 is made before the backend's titles are replaced. So the page holds
 * `title`, while the backend may hold a changed one, or none if the list is empty.
 */
async function chooseTitle(invoiceTitles: (typeof title)[]) {
  const page = await checkOut([101011], {}, {also: ['InvoiceCreate']})
  await change(() => setChosenInvoice(301, title))
  await page.sandbox.setData({users: {90001: {invoiceTitles}}})
  return page
}

test('an order gets the chosen invoice title as it is now', async () => {
  // Two characters shorter than the code in `title`, so the order can have it only from the newly
  // loaded list.
  const taxpayerCode = '91310115MA1K4X7Q'
  const {sandbox, sent} = await chooseTitle([{...title, taxpayerCode}])
  await sandbox.trouble('*/invoice/list', {does: 'fail', times: 1})
  await press(SUBMIT)
  expect(sent(CREATE)).toEqual([])

  await press(SUBMIT)
  expect((await sandbox.getPlaced()).orders).toMatchObject([{invoice: {id: 602, taxpayerCode}}])
})

test('a buyer whose invoice titles never come can order again after ten seconds', async () => {
  const {sandbox, shown} = await chooseTitle([title])
  // Only the first question hangs. The second press gets an answer, and so it can lead on to the
  // cashier.
  await sandbox.trouble('*/invoice/list', {does: 'hang', times: 1})
  await press(SUBMIT)
  await pass(10_000)
  expect(screen.getByText(/^请求超时/)).toBeOnTheScreen()
  await press(SUBMIT)
  expect(shown().name).toBe('Cashier')
})

test('an order gets the chosen invoice title with a correction that is still being saved', async () => {
  const {sandbox} = await chooseTitle([title])
  await change(() => NavigationService.navigate('InvoiceCreate', {id: 602}))
  await fill('公司名称', '上海松果')
  await sandbox.trouble('*/invoice/list', {does: 'slow', ms: 1000, times: 1})
  await sandbox.trouble('*/invoice/save', {does: 'slow', ms: 1000})
  await press('保存发票抬头')
  await change(NavigationService.goBack)
  // Less than the 1000 ms of the save, so the order is pressed while the correction is still on
  // its way.
  await pass(500)
  await press(SUBMIT)
  await pass(3000)
  expect((await sandbox.getPlaced()).orders).toMatchObject([{invoice: {id: 602, company: '上海松果'}}])
})

test('before an order is placed without its invoice, the buyer learns that the title was deleted', async () => {
  const {sandbox, sent} = await chooseTitle([])
  await press(SUBMIT)
  expect(screen.getByText('所选发票抬头已删除，请重新选择')).toBeOnTheScreen()
  expect(screen.getByText('不开发票')).toBeOnTheScreen()
  expect(sent(CREATE)).toEqual([])

  await press(SUBMIT)
  expect((await sandbox.getPlaced()).orders).toMatchObject([{shopId: 301}])
})

test('a buyer who leaves before the order is sent learns that there is none', async () => {
  const {sandbox, sent} = await chooseTitle([title])
  await sandbox.trouble('*/invoice/list', {does: 'slow', ms: 2000})
  await press(SUBMIT)
  await change(NavigationService.goBack)
  await pass(2000)
  expect(screen.getByText('订单未提交')).toBeOnTheScreen()
  expect(sent(CREATE)).toEqual([])
})
