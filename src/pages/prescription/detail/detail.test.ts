/*
 * Checks which button the page of a prescription demand offers in each state, and where two of the
 * buttons lead. The table opens the page for one demand per row and compares the buttons found
 * with the expected one. The second test follows a purchase into the checkout and a used demand to
 * its order.
 */
import {screen} from '@testing-library/react-native'
import {getCommonData} from '@/services/common-data'
import type {RouteParams} from '@/services/navigation/types'
import {mobiles, openPage, press} from '@/testing/open-page'
import type {Options} from '@/testing/open-page'

const as = mobiles.shopper

// A row without a button expects none of the four. Two rows open the same demand, 50010, and
// differ only in "from", so the order button can only be missing because of that parameter.
test.each<RouteParams['PrescriptionDetail'] & {why: string; button?: string; isUnderWay?: true}>([
  {why: 'ready', id: 50002, button: '立即购买'},
  {why: 'partly in the cart', id: 50007, button: '立即购买'},
  {why: 'of another platform', id: 50006},
  {why: 'refused', id: 50004, button: '驳回原因'},
  {why: 'used', id: 50010, button: '查看订单'},
  {why: 'used by a customer of the staff', id: 50010, from: 'customerMarket'},
  {why: 'with the doctor', id: 50001, button: '重新问诊', isUnderWay: true},
  {why: 'lost on its way to the doctor', id: 50012, button: '重新问诊'},
  {why: 'out of date', id: 50013, button: '重新问诊'},
  {why: 'with the pharmacist', id: 50003, isUnderWay: true},
])('a demand that is $why shows the right button', async ({id, from, button, isUnderWay}) => {
  await openPage('PrescriptionDetail', {id, from}, {as})
  expect(screen.getByText(/^XQ/)).toBeVisible()
  const buttons = ['立即购买', '驳回原因', '重新问诊', '查看订单']
  // Looking for all four texts also proves that no second button is shown beside the right one.
  const shown = buttons.filter((text) => screen.queryByRole('button', {name: text}))
  expect(shown).toEqual(button ? [button] : [])
  expect(!!screen.queryByText('处方药购买流程说明')).toBe(!!isUnderWay)
})

test('a demand is bought from its own shop, and a used one opens its order, even if that is archived', async () => {
  const first = await openPage('PrescriptionDetail', {id: 50005}, {as})
  await press('立即购买')
  expect(first.shown()).toMatchObject({name: 'PreOrder', params: {from: 'prescription-list'}})
  // The shop is the key and the demand is the value: demand 50005 is bought from shop 303.
  expect(getCommonData().preOrderCommonData).toMatchObject({
    shopAndPurchaseMap: {303: 50005},
    baseData: {purchaseDetailId: 50005},
  })

  // The order is archived before the page opens, so the button has to find it in that state.
  const before: Options['before'] = ({setData}) => setData({orders: {702900: {archivedAt: 5}}})
  const {shown} = await openPage('PrescriptionDetail', {id: 50010}, {as, before, also: ['OrderDetail']})
  await press('查看订单')
  expect(shown()).toMatchObject({name: 'OrderDetail', params: {orderId: 702900}})
  expect(screen.getByText('订单编号')).toBeVisible()
})
