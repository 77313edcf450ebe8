/*
 * Takes the list of prescription demands through tabs and paging, the ways back, a new
 * consultation, an approval from outside, the opening of orders and a complete purchase. The tests
 * compare what was sent, which page is shown and what the sandbox has stored. A special starting
 * state is written in "before", which goes to openPage, while changes from outside are written to
 * the sandbox with the page already open.
 */
import {screen} from '@testing-library/react-native'
import {refresh} from '@/services/common-data'
import {NavigationService} from '@/services/navigation'
import {enterInternalMall} from '@/services/shopping-mode'
import {
  change,
  mobiles,
  openPage,
  pass,
  press,
  pressBack,
  pressBoth,
  scrollToEnd,
  visitOtherApp,
} from '@/testing/open-page'
import type {Sandbox} from '../../../../sandbox/control-client'
import type {DemandStatus} from '../../../../sandbox/records/pharmacy'

const as = mobiles.shopper
const PAGE = '/api/item/purchase/page'
const CALCULATION = '/api/trade/order/render'

test('each tab loads its own demands from the first page, and "back" opens the user centre', async () => {
  // The cart lies below the list, yet "back" must not return there, as it isn't one of the
  // consultation forms.
  const {sent, shown} = await openPage('PrescriptionList', {}, {as, over: ['Cart']})
  await scrollToEnd()
  await press(screen.getByRole('tab', {name: '待审核'}))
  // An array in toMatchObject must also have the same length, so there were exactly three
  // requests: two pages of the first tab, then page 1 of the next tab and not page 3.
  expect(sent(PAGE).map(({body}) => body)).toMatchObject([
    {pageNo: 1, pageSize: 10, tagFlag: '100', channel: 'NORMAL', includeLine: true},
    {pageNo: 2, tagFlag: '100'},
    {pageNo: 1, tagFlag: '30'},
  ])
  expect(screen.getByText('待开方')).toBeVisible() // This is the tab. No prescription in the list has the same text.
  await press('返回')
  expect(shown().name).toBe('UserCenter')
})

test('whoever came from the form for any medicine returns to it', async () => {
  const {shown} = await openPage('PrescriptionList', {}, {as, over: ['RequirementCreate']})
  await press('返回')
  expect(shown().name).toBe('RequirementCreate')
})

test('no way back leads to the doctor’s page again after the consultation', async () => {
  const {shown} = await openPage('WebPage', {uri: 'https://doctor.example'}, {as, also: ['PrescriptionList']})
  // The link opens the list above the doctor's page. That is the one case in which the list also
  // handles the back key, so the test uses pressBack here and not the button in the title.
  await change(() => NavigationService.openLink('/buyer/prescription-list'))
  await pressBack()
  expect(shown().name).toBe('UserCenter')
})

test('in the staff’s mall, the list shows the demands that were made there', async () => {
  const {sent} = await openPage('ConsultationInfo', {shopSku: '[]'}, {as: mobiles.employee, also: ['PrescriptionList']})
  // The staff's mall is entered before the list opens, so its first and only request must already
  // carry the internal channel.
  await change(enterInternalMall)
  await change(() => NavigationService.push('PrescriptionList'))
  expect(sent(PAGE)).toMatchObject([{body: {channel: 'EMPLOYEE_INTERNAL'}}])
})

// An expired demand has no "says", because its button leads straight to the form. The other two
// show an explanation first, and the consultation is asked for from there.
test.each<{who: string; status: DemandStatus; button: string; says?: RegExp}>([
  {who: 'a pharmacist has refused', status: 'AUDIT_REJECT', button: '驳回原因', says: /^处方用量超出说明书范围/},
  {who: 'no doctor has answered', status: 'WAITING_SYC', button: '重新问诊', says: /^医生可能还在开方/},
  {who: 'a doctor had answered long ago', status: 'EXPIRED', button: '重新问诊'},
])('a buyer whom $who can ask again for the same patient and medicines', async ({status, button, says}) => {
  const before = async (sandbox: Sandbox) => {
    const {demands, patients} = (await sandbox.getData()).users[90001]!
    // Demand 50004 is the model for each row. Only its status and patient are replaced, so the
    // medicines and their quantity stay the same.
    const demand = demands.find(({id}) => id === 50004)!
    // The child stands second in the list and has a capital "X" in the number, while the demand
    // below gets a small one. The form must still choose this patient, and not simply the first.
    const [self, child] = [patients[0]!, {...patients[1]!, certificateNumber: '31010120190312103X'}]
    // The stored number keeps the small "x" that the user typed.
    const patient = {...demand.patient, name: child.name, id_no: '31010120190312103x'}
    await sandbox.setData({users: {90001: {patients: [self, child], demands: [{...demand, status, patient}]}}})
  }
  const {sandbox, shown} = await openPage('PrescriptionList', {}, {as, before, also: ['ConsultationInfo']})
  await press(button)
  if (says) {
    expect(screen.getByText(says)).toBeOnTheScreen()
    expect(screen.getByText('林知遥\n瑞舒伐他汀钙片 10mg×28片 x4')).toBeOnTheScreen()
    await press('重新问诊')
  }
  expect(screen.getByRole('radio', {checked: true})).toHaveTextContent(/^林知遥/)
  expect(screen.getByText('瑞舒伐他汀钙片')).toBeVisible()
  await press('高脂血症')
  await press('提交问诊')
  expect(shown().name).toBe('WebPage') // The form doesn't ask the same question again.
  const [asked] = (await sandbox.getData()).users[90001]!.demands
  // The test never enters a quantity. The 4 must have been carried over from the earlier demand.
  expect(asked).toMatchObject({status: 'WAITING_SYC', lines: [{quantity: 4}]})
})

test.each([
  ['PrescriptionList', {}],
  ['PrescriptionDetail', {id: 50003}],
] as const)('%s shows that a pharmacist has approved during a short visit to another app', async (route, params) => {
  const {sandbox} = await openPage(route, params, {as})
  expect(screen.getByText('药师审核中')).toBeOnTheScreen()
  const demand = (await sandbox.getData()).users[90001]!.demands.find(({id}) => id === 50003)!
  // The approval is written only to the sandbox, so the open page can't know of it until it loads
  // the demand again.
  await sandbox.setData({users: {90001: {demands: [{...demand, status: 'WAITING_ORDER'}]}}})
  await visitOtherApp(10_000)
  expect(screen.queryByText('药师审核中')).toBeNull()
})

test('if the buttons of two orders are pressed, the last order opens', async () => {
  const {sandbox, shown} = await openPage('PrescriptionList', {}, {as})
  await scrollToEnd()
  await pressBoth(sandbox, screen.getAllByText('查看订单'))
  // The wait leaves time for a late answer to the first press, which must not replace the order
  // opened by the second.
  await pass(1000)
  expect(shown()).toMatchObject({name: 'OrderDetail', params: {orderId: 702900}})
})

test('a demand is ordered as prescribed, even after another checkout was begun, and counts as used', async () => {
  // The entries get the ids 1, 2 and 3. The first two are medicines of the prescription, and
  // 101021 is not, so it has to remain in the cart after the order.
  const cart = [108021, 108011, 101021].map((shopSkuId, id) => ({id: id + 1, shopSkuId, skuQty: 1}))
  const before = async (sandbox: Sandbox) => {
    await sandbox.setData({users: {90001: {cart}}})
    // Leaves the traces of another checkout: an address, the trade type "B2C" and a group
    // purchase. None of them may reach the calculation for the demand.
    await refresh('preOrderCommonData', {
      selectedAddress: {id: 501},
      redirectParams: {
        tradeType: 'B2C',
        orderLineList: [{skuShopRelation: {id: 106011}, tradeQty: 1, orderedQty: 1}],
        locationList: {id: 503},
        isGroupPurchasing: true,
        groupPurchasingId: 9,
      },
    })
  }
  const {sandbox, sent, shown} = await openPage('PrescriptionList', {}, {as, before, also: ['PreOrder']})
  await press(screen.getAllByText('立即购买')[0]!)
  const [request] = sent(CALCULATION)
  // The quantities 2 and 1 come from the prescription, although the cart holds one of each. Both
  // medicines name demand 50002 with the same two lines, 51011 and 51012.
  expect(request!.body).toMatchObject({
    tradeType: 'NORMAL_SALE_O2O',
    shopAndPurchaseMap: {301: 50002},
    selectedAddress: null,
    renderTradeOrderLineReqVO: [
      {shopSkuId: 108011, tradeQty: 2, orderedQty: 2, purchaseOrderMap: {50002: [51011, 51012]}},
      {shopSkuId: 108021, tradeQty: 1, orderedQty: 1, purchaseOrderMap: {50002: [51011, 51012]}},
    ],
  })
  // toMatchObject ignores additional keys, so the remains of the group purchase need checks of
  // their own.
  expect(request!.body).not.toHaveProperty('isGroupPurchasing')
  expect(request!.body).not.toHaveProperty('groupPurchasingId')

  await press('快递') // With this way of delivery another shop may sell the medicines.
  await pass(500)
  await press(screen.getByRole('button', {name: '提交订单'}))
  expect(shown().name).toBe('Cashier')
  const {users} = await sandbox.getData()
  // The order has taken its two medicines out of the cart, and the length of the array proves that
  // nothing else is left.
  expect(users[90001]?.cart).toMatchObject([{shopSkuId: 101021}])
  await change(NavigationService.goBack)
  expect(screen.getAllByText('立即购买')).toHaveLength(2) // One of the three prescriptions has been ordered.
  await press(screen.getAllByText('查看订单')[0]!)
  expect(shown().name).toBe('OrderDetail')
})
