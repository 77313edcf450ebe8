/*
 * Tests the promotion rules, the registrations and the prescription steps of the checkout.
 * `rulesOf` is called directly; the other tests open a page and press its Chinese labels.
 * `sent(CREATE)` tells whether an order went out, and `shown` which page the buyer has reached.
 */
import {screen} from '@testing-library/react-native'
import type {Calculation} from '@/api/trade/checkout'
import {NavigationService} from '@/services/navigation'
import {buying, checkOut} from '@/testing/buying'
import {change, openPage, pass, press} from '@/testing/open-page'
import {writeSlot} from '../slot'
import {rulesOf} from './agreement'

const CREATE = '/api/trade/order/create'
const SUBMIT = '提交订单'

test('each promotion’s rules are listed once, in the order of the lines', () => {
  // SECKILL comes twice but is listed once, at its first place. Null and FULL_OFF have no rules,
  // so seven lines give four articles.
  const types = ['SECKILL', null, 'FULL_OFF', 'PRESELL', 'GROUP_PURCHASING', 'SECKILL', 'STRAIGHT_DOWN']
  const orderLineList = types.map((campaignSubType) => ({campaignSubType}))
  const answer: Calculation = {orderList: [{activityOrderList: [{orderLineGroups: [{orderLineList}]}]}]}
  const articles = ['seckillArticle', 'presellArticle', 'groupPurchasingArticle', 'simpleArticle']
  expect(rulesOf(answer).map(({article}) => article)).toEqual(articles)
})

test('a flash sale can be ordered only after its rules were accepted, which can be read', async () => {
  const {sent, shown} = await checkOut([311011], {activityTag: 'SECKILL'})
  await press(SUBMIT)
  // Without this check the test would also pass if the rules never had to be accepted.
  expect(sent(CREATE)).toHaveLength(0)
  await press('我已阅读并完全同意接受')
  await press('《秒杀规则》')
  expect(shown()).toMatchObject({name: 'Article', params: {title: {text: '《秒杀规则》'}}})
  // The tick was set before the article was opened, so reaching the cashier afterwards also proves
  // that it outlasts this detour.
  await change(NavigationService.goBack)
  await pass(500)
  await press(SUBMIT)
  expect(shown().name).toBe('Cashier')
})

test.each([
  {sku: 108031, row: '购药人登记', page: 'MedicineRegister', fault: '请将购药人登记填写完整'},
  {sku: 101031, row: '因疫情防控药品登记', page: 'EpidemicRegister', fault: '请将药品登记填写完整'},
])('nothing can be ordered without $row', async ({sku, row, page, fault}) => {
  const {sent, shown} = await checkOut([sku])
  await press(SUBMIT)
  expect(screen.getByText(fault)).toBeTruthy()
  expect(sent(CREATE)).toHaveLength(0)
  await press(row)
  expect(shown().name).toBe(page)
})

const STEPS = '处方药购买流程和安全说明'
const medicine = {
  sku: {id: 108011},
  skuShopRelation: {id: 108011},
  item: {medicineType: '4'},
  tradeQty: 2,
  orderedQty: 2,
}
/**
 * The tests open this order from the cart, so `hasPrescription` reads the `medicineType` of this
 * line and not the one in the answer.
 */
const onPrescription = buying([], {orderLineList: [medicine]})

test('a prescription medicine can be ordered only after a doctor was asked', async () => {
  const {sent, shown} = await openPage('PreOrder', {from: 'cart'}, onPrescription)
  expect(screen.getByText('已知晓处方药需凭处方在执业药师指导下购买和使用。')).toBeVisible()
  await pass(500)
  await press(SUBMIT)
  expect(screen.getByText('请填写问诊信息')).toBeTruthy()
  expect(screen.getByText(STEPS)).toBeVisible()
  // Puts the consultation straight into the slot instead of filling in the form. The steps must
  // stay, while the button for adding a consultation must go.
  await change(() =>
    writeSlot({baseData: {purchaseDetailId: 5, patientInfo: {name: '小满'}, preScImageListByObs: ['/a.png']}}),
  )
  expect(screen.getByText(STEPS)).toBeVisible()
  expect(screen.queryByText('添加问诊信息')).toBeNull()
  await press('查看处方单')
  expect(shown()).toMatchObject({name: 'PrescriptionView', params: {id: 5}})
  expect(sent(CREATE)).toHaveLength(0)
})

test('the form for the doctor gets the medicines of the order', async () => {
  const {shown} = await openPage('PreOrder', {from: 'cart'}, onPrescription)
  await press('添加问诊信息')
  // The parameter is compared as a string, so the order of the keys matters as well as their
  // values.
  const shopSku = JSON.stringify([{shopSkuId: 108011, purchaseQty: 2}])
  expect(shown()).toMatchObject({name: 'ConsultationInfo', params: {shopSku, alfrom: 'cart'}})
})
