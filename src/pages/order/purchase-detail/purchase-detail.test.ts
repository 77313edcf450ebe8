/*
 * Tests the page of a purchase by way of the list, as a shopper reaches it, because the page takes
 * its record from there. The cases cover the details of a product, a store with missing data, a
 * store without a directions button, and a link with an invented record.
 */
import {screen} from '@testing-library/react-native'
import {links} from '@/platform/links'
import {mobiles, openPage, pass, press} from '@/testing/open-page'

const as = mobiles.shopper

/**
 * Opens the list and presses the purchase at `place`, counted from 0. `changes` go into the
 * sandbox before the list opens, so the first answers already contain them.
 */
async function openSale(place: number, changes = {}) {
  const list = await openPage(
    'ConsumptionList',
    {},
    {
      as,
      also: ['ConsumptionDetail'],
      before: (sandbox) => sandbox.setData(changes),
    },
  )
  await press(screen.getAllByRole('link', {name: /^消费记录详情/})[place]!)
  return list
}

test('a purchase shows the product’s batch, and the way to the store', async () => {
  jest.spyOn(links, 'canOpen').mockResolvedValue(false) // This phone has no map app.
  const {shown} = await openSale(0)
  expect(screen.getByText('布洛芬缓释胶囊0.3g×24粒')).toBeVisible()
  expect(screen.getByText('门店消费')).toBeVisible()
  await press(screen.getAllByRole('button', {name: '查看商品信息'})[0]!)
  expect(screen.getByText('国药准字H20200101')).toBeTruthy()
  await pass(1000)
  await press('收起弹层')
  await pass(1000)
  expect(screen.queryByText('国药准字H20200101')).toBeNull()

  await press('一键导航')
  expect(shown()).toMatchObject({name: 'WebPage', params: {title: '一键导航'}})
})

test('messages say if the store has no position or phone number', async () => {
  // A latitude of 0 alone is no position, and an empty phone number is no number. Each button then
  // shows a message.
  await openSale(0, {shops: {301: {geoLocation: {lat: 0}, mobile: ''}}})
  await press('一键导航')
  expect(screen.getByText('该店铺暂无维护地址')).toBeTruthy()
  await press('拨打电话')
  expect(screen.getByText('该门店暂未维护联系方式')).toBeTruthy()
})

test('a store that only sends parcels has no button for the way there', async () => {
  await openSale(3)
  expect(screen.getByText('电话订购')).toBeVisible()
  expect(screen.queryByText('一键导航')).toBeNull()
})

test('a link with made-up data of a purchase opens the list of real ones', async () => {
  const sale = {orderSn: 'XS1', chainName: '退款中心', realmoney: '999'}
  // The invented sale is passed both as loose fields and as JSON text, and neither may be
  // displayed.
  const {shown} = await openPage('ConsumptionDetail', {...sale, sale: JSON.stringify(sale)} as never, {as})
  expect(shown().name).toBe('ConsumptionList')
})
