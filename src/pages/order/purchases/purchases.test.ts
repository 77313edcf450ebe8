/*
 * Tests the list of purchases in stores: its pages, the way to a purchase, a late user and the
 * invoice buttons. Requests are checked as well as the screen, since a needless or incomplete
 * request wouldn't be visible.
 */
import {screen} from '@testing-library/react-native'
import {links} from '@/platform/links'
import {mobiles, openPage, press, scrollToEnd} from '@/testing/open-page'

const as = mobiles.shopper

test('purchases in stores load page by page, and a press on a picture opens the purchase', async () => {
  const {sent, shown} = await openPage('ConsumptionList', {}, {as})
  // A function, because the links have to be looked up anew after each change of the screen.
  const sales = () => screen.getAllByRole('link', {name: /^消费记录详情/})
  expect(screen.getByText('合计：¥144.30')).toBeVisible()
  expect(sales()).toHaveLength(10)
  await scrollToEnd()
  expect(sales()).toHaveLength(13)

  await press('线上订单')
  await press('门店订单')
  const asked = sent('*/consumption/queryList').map(({body}) => body)
  // The array has to match in length too. Two requests for 13 purchases mean that the change of
  // tabs above caused no third.
  expect(asked).toMatchObject([
    {phone: as, pageNo: 1, pageSize: 10},
    {phone: as, pageNo: 2, pageSize: 10},
  ])

  await press(sales()[0]!)
  expect(shown()).toMatchObject({name: 'ConsumptionDetail', params: {sale: {realmoney: 144.3, region: 1}}})
})

test('purchases load even if a link opens the page before the user is known', async () => {
  const {sent} = await openPage(
    'ConsumptionList',
    {},
    {
      as,
      // The first request for the user fails, so the phone number below can only come from a later
      // one.
      before: (sandbox) => sandbox.trouble('*/current-user', {does: 'offline', times: 1}),
    },
  )
  expect(sent('*/consumption/queryList').map(({body}) => body)).toMatchObject([{phone: as}])
  expect(screen.getByText('合计：¥144.30')).toBeVisible()
})

test('only purchases with an online invoice have a button for it', async () => {
  // Replaced so that the test can read the address without opening it.
  const open = jest.spyOn(links, 'open').mockResolvedValue()
  await openPage('ConsumptionList', {}, {as})
  expect(screen.getAllByRole('button', {name: '电子发票'})).toHaveLength(5)
  await press(screen.getAllByRole('button', {name: '电子发票'})[1]!)
  expect(open.mock.calls[0]![0]).toMatch(/\/invoice\/#\/invoice\?order=XS\d+&identify=REGION02$/)
})
