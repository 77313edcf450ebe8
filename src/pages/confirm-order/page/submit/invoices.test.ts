/*
 * Checks that pressing the submit button asks for the invoice titles again before the order is
 * sent. `chooseTitle` sets up a choice that can differ from what the backend has stored, and the
 * tests then look at the requests sent, the messages and the placed orders.
 */
import {screen} from '@testing-library/react-native'
import {setChosenInvoice} from '@/services/checkout'
import {NavigationService} from '@/services/navigation'
import {checkOut} from '@/testing/buying'
import {change, pass, press} from '@/testing/open-page'

const CREATE = '/api/trade/order/create'
const SUBMIT = '提交订单'
const title = {id: 602, titleType: 'COMPANY', company: '望潮', taxpayerCode: '91310115MA1K4X7Q2T'}

/**
 * The choice stays `title`, while the stored list becomes `invoiceTitles`: an edited title, none,
 * or the same one.
 */
async function chooseTitle(invoiceTitles: (typeof title)[]) {
  const page = await checkOut([101011])
  await change(() => setChosenInvoice(301, title))
  await page.sandbox.setData({users: {90001: {invoiceTitles}}})
  return page
}

test('an order gets the chosen invoice title as it is now', async () => {
  const taxpayerCode = '91310115MA1K4X7Q'
  const {sandbox, sent} = await chooseTitle([{...title, taxpayerCode}])
  // The first press can't get the titles, so no order may be sent. The second gets them and sends
  // the stored code, not the chosen one.
  await sandbox.trouble('*/invoice/list', {does: 'fail', times: 1})
  await press(SUBMIT)
  expect(sent(CREATE)).toEqual([])

  await press(SUBMIT)
  expect((await sandbox.getPlaced()).orders).toMatchObject([{invoice: {id: 602, taxpayerCode}}])
})

test('before an order is placed without its invoice, the buyer learns that the title was deleted', async () => {
  const {sandbox, sent} = await chooseTitle([])
  await press(SUBMIT)
  expect(screen.getByText('所选发票抬头已删除，请重新选择')).toBeOnTheScreen()
  expect(screen.getByText('不开发票')).toBeOnTheScreen()
  expect(sent(CREATE)).toEqual([])

  // The first press has removed the deleted title from the choices, so this one has no invoice to
  // look up and places the order at once.
  await press(SUBMIT)
  expect((await sandbox.getPlaced()).orders).toMatchObject([{shopId: 301}])
})

test('a buyer who leaves before the order is sent learns that there is none', async () => {
  const {sandbox, sent} = await chooseTitle([title])
  // The slow answer leaves time to go back while the titles are still awaited. Once it arrives,
  // the page is gone, and the order must not be created.
  await sandbox.trouble('*/invoice/list', {does: 'slow', ms: 2000})
  await press(SUBMIT)
  await change(NavigationService.goBack)
  await pass(2000)
  expect(screen.getByText('订单未提交')).toBeOnTheScreen()
  expect(sent(CREATE)).toEqual([])
})
