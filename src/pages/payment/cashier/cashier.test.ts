import {fireEvent, screen} from '@testing-library/react-native'
import {payBridge} from '@/platform/pay-bridge'
import {PayResultCode} from '@/platform/pay-bridge/types'
import {social} from '@/platform/social'
import {NavigationService} from '@/services/navigation'
import type {RouteParams} from '@/services/navigation/types'
import {change, mobiles, pass, press, swipeBack, visitOtherApp} from '@/testing/open-page'
import {openCashier} from '../shared/testing'

jest.mock('@/platform/pay-bridge', () => ({
  payBridge: {hasWallets: true, checkSupport: async () => ({isInstall: true}), pay: async () => {}},
}))

const FIRST_PAY = '/api/trade/order/pay/first-pay'

test('a double press pays once, and the result waits for the backend and then leads to the buyer’s group', async () => {
  const {sandbox, sent, shown, contract} = await openCashier()
  await sandbox.setData({orders: {[contract.orderIds[0]!]: {groupId: 851}}})
  await press('模拟支付')
  fireEvent.press(screen.getByText('确定支付¥24.80'))
  await press('确定支付¥24.80')
  expect(shown().name).toBe('Checkout')
  expect(screen.getByText('支付中')).toBeVisible()
  await pass(3000)
  expect(screen.getByText('支付成功')).toBeVisible()
  expect(screen.getByText('金额 ¥24.80')).toBeVisible()
  expect(sent(FIRST_PAY)).toHaveLength(1)
  const {contracts} = await sandbox.getPlaced()
  expect(contracts.map(({payments}) => payments.length)).toEqual([1])
  await press('查看拼团')
  expect(shown()).toMatchObject({name: 'GroupDetail', params: {groupId: 851, orderLineId: expect.any(Number)}})
})

test('a buyer who cancels in the wallet can pay again, and can’t go back to the failed result', async () => {
  const {sent, stack} = await openCashier()
  const pay = jest.spyOn(payBridge, 'pay').mockRejectedValueOnce({code: PayResultCode.USER_CANCEL})
  await press('确定支付¥24.80')
  expect(pay).toHaveBeenCalledWith('1', {sign: expect.stringMatching(/^payment=\d+$/)})
  expect(screen.getByText('支付失败')).toBeVisible()
  expect(screen.queryByText('支付时间')).toBeNull()

  await press('重新支付')
  await press('继续支付') // The wallet has told the backend nothing, so the first attempt is closed before the second.
  expect(stack()).toEqual(['Main', 'About', 'Cashier'])
  await press('模拟支付')
  await press('确定支付¥24.80')
  await pass(3000)
  expect(screen.getByText('支付成功')).toBeVisible()
  expect(screen.getByText('支付时间')).toBeVisible()
  expect(sent(FIRST_PAY)).toHaveLength(2)
})

test('the second cashier offers the medical insurance again, with all that its link needs', async () => {
  const {shown} = await openCashier({}, 101051)
  const params = shown().params as unknown as RouteParams['Cashier']
  // No link may claim that an insurance has paid its part, since the order would then count as unpaid.
  await change(() => NavigationService.replace('Cashier', {...params, isBlance: 'true'} as typeof params))
  expect(screen.getByText('医保移动支付')).toBeVisible()
  jest.spyOn(payBridge, 'pay').mockRejectedValueOnce({code: PayResultCode.USER_CANCEL})
  await press(/^确定支付/)
  await press('重新支付')
  await press('继续支付')
  expect(screen.getByText('医保移动支付')).toBeVisible()
  expect(shown().params).toEqual(params)
})

test('whoever returns to the cashier learns that the order was paid on another phone', async () => {
  const {sandbox, contract, due, shown} = await openCashier()
  await visitOtherApp()
  expect(shown().name).toBe('Cashier')
  await sandbox.setData({contracts: {[contract.id]: {dues: [{...due, paidAt: 1}]}}})
  await visitOtherApp()
  expect(shown().name).toBe('Checkout')
})

test('an order that has been closed can’t be paid, whether or not there is a network', async () => {
  const {sandbox} = await openCashier()
  await visitOtherApp(31 * 60_000)
  await pass(1000)
  expect(screen.queryByText('确定支付¥24.80')).toBeNull()
  await sandbox.trouble('*', {does: 'offline'})
  await visitOtherApp(31 * 60_000)
  expect(screen.queryByText('确定支付¥24.80')).toBeNull()
})

test('an order that was paid elsewhere is not paid again, and shows its result', async () => {
  const {sandbox, contract, due} = await openCashier()
  await sandbox.setData({contracts: {[contract.id]: {dues: [{...due, paidAt: 1}]}}})
  await press('确定支付¥24.80')
  expect(screen.getByText('支付成功')).toBeVisible()
})

test('an order that was closed can’t be paid, and leads to the orders', async () => {
  const {sandbox, shown} = await openCashier()
  await sandbox.passTime(31 * 60)
  await press('确定支付¥24.80')
  expect(screen.queryByText('确定支付¥24.80')).toBeNull()
  await press('查看订单')
  expect(shown().name).toBe('Orders')
})

test('leaving the cashier without paying needs a confirmation', async () => {
  const {shown} = await openCashier()
  await swipeBack()
  expect(screen.getByText('您的订单在30分内未支付将被取消，请尽快完成支付')).toBeTruthy()
  await pass(500)
  await press('继续支付')
  expect(shown().name).toBe('Cashier')
  await pass(10 * 60_000)
  await press('返回')
  expect(screen.getByText('您的订单在20分内未支付将被取消，请尽快完成支付')).toBeTruthy()
  await pass(500)
  await press('确定离开')
  expect(shown().name).toBe('About')
})

test('after the time for paying the button is gone, and leaving needs no confirmation', async () => {
  const {shown} = await openCashier()
  await pass(30 * 60_000)
  expect(screen.queryByText('确定支付¥24.80')).toBeNull()
  await press('返回')
  expect(shown().name).toBe('About')
})

test('the question about leaving closes when the payment has gone through', async () => {
  const {sandbox} = await openCashier()
  await sandbox.trouble(FIRST_PAY, {does: 'slow', ms: 2000})
  await press('模拟支付')
  fireEvent.press(screen.getByText('确定支付¥24.80'))
  fireEvent.press(screen.getByLabelText('返回'))
  await pass(500)
  expect(screen.getByText('确认离开支付？')).toBeTruthy()
  await pass(8000)
  expect(screen.getByText('支付成功')).toBeVisible()
  expect(screen.queryByText('确认离开支付？')).toBeNull()
})

test('without the Alipay app the buyer pays on its web page, which the result replaces', async () => {
  const {sent, stack, shown} = await openCashier()
  jest.spyOn(payBridge, 'checkSupport').mockResolvedValueOnce({isInstall: false})
  await press('确定支付¥24.80')
  expect(sent(FIRST_PAY)).toEqual([
    expect.objectContaining({body: expect.objectContaining({payChannel: 'ALIPAY_WAP'})}),
  ])
  const {uri, handleUrlChange, options} = shown().params as unknown as RouteParams['WebPage']
  // Without `isPayment`, the page couldn't lead to the backend's endpoints.
  expect(options).toEqual({isPayment: true})
  const form = new FormData()
  form.append('choice', 'pay')
  await change(() => fetch(uri, {method: 'POST', body: form}))
  await change(() => handleUrlChange?.(new URL('payresult', uri).href))
  expect(screen.getByText('支付成功')).toBeVisible()
  expect(stack()).toEqual(['Main', 'About', 'Checkout'])
})

test('Alipay’s web page that ends late closes no other page, and the result shows on the return', async () => {
  const {stack, shown} = await openCashier()
  jest.spyOn(payBridge, 'checkSupport').mockResolvedValueOnce({isInstall: false})
  await press('确定支付¥24.80')
  const {uri, handleUrlChange} = shown().params as unknown as RouteParams['WebPage']
  await change(() => NavigationService.navigate('Guide'))
  const form = new FormData()
  form.append('choice', 'pay')
  await change(() => fetch(uri, {method: 'POST', body: form}))
  await change(() => handleUrlChange?.(new URL('payresult', uri).href))
  expect(shown().name).toBe('Guide')
  await change(NavigationService.goBack)
  expect(screen.getByText('支付成功')).toBeVisible()
  expect(stack()).toEqual(['Main', 'About', 'Checkout'])
})

test('whoever may still be paying in WeChat’s mini program isn’t told that the payment has failed', async () => {
  const {shown} = await openCashier({
    before: ({setData}) => setData({shops: {301: {payChannels: ['ALLIN_WECHATPAY']}}}),
  })
  const visit = jest.spyOn(social, 'visitMiniProgram').mockRejectedValueOnce(new Error('unavailable'))
  await press(/^确定支付/)
  await pass(2000)
  expect(shown().name).toBe('Cashier')
  visit.mockResolvedValueOnce()
  await press(/^确定支付/)
  await pass(2000)
  expect(screen.getByText('支付中')).toBeVisible()
})

test('the question about the insured person shows on the cashier only, not on a page opened since', async () => {
  const certifiedPeople = [
    {id: 1, name: '林小满', isDefault: false},
    {id: 2, name: '林知秋', isDefault: true},
  ]
  const {sandbox, contract, due} = await openCashier({
    before: ({setData}) => setData({users: {90001: {certifiedPeople}}}),
  })
  const order = {tradeId: due.payKey, contractId: contract.id, medicalType: 'SHANGHAI_WANXU_MEDICAL'}
  await change(() => NavigationService.replace('Cashier', order))
  await press('医保支付')
  await sandbox.trouble('*/certification/list', {does: 'slow', ms: 2000})
  await press('确定支付¥24.80')
  await change(() => NavigationService.navigate('Guide'))
  await pass(2000)
  expect(screen.queryByText(/当前默认实名人/)).toBeNull()

  await change(NavigationService.goBack)
  await press('确定支付¥24.80')
  await pass(2000)
  expect(screen.getByText(/当前默认实名人林知秋/)).toBeTruthy()
})

test('a buyer can’t pay for a group that has become full', async () => {
  const {sandbox, contract, shown} = await openCashier()
  await sandbox.setData({
    orders: {[contract.orderIds[0]!]: {groupId: 851}},
    groups: {851: {members: [1, 2].map((id) => ({id, name: '林间小鹿', avatar: ''}))}},
  })
  await press('确定支付¥24.80')
  expect(screen.getByText('当前拼团人数已满，请重新开团')).toBeTruthy()
  await pass(500)
  await press('确定')
  expect(shown().name).toBe('About')
})

test('one way to pay is always chosen, even after a second press on it, and shows its own amount', async () => {
  const cashierChannelTOList = [
    {payProductCode: 'ALIPAY_APP', payAmount: 24.8},
    {payProductCode: 'MOCKPAY', payAmount: 19.8},
  ]
  await openCashier({
    before: ({trouble}) => trouble('/api/trade/pay/cashier', {does: 'answer', data: {cashierChannelTOList}}),
  })
  const chosen = () => screen.getAllByRole('radio', {checked: true}).map(({props}) => props.accessibilityLabel)
  await press('支付宝')
  expect(chosen()).toEqual(['支付宝'])
  expect(screen.getByText('确定支付¥24.80')).toBeVisible()
  await press('模拟支付')
  expect(chosen()).toEqual(['模拟支付'])
  expect(screen.getByText('确定支付¥19.80')).toBeVisible()
})

test('a channel that the app can’t pay with is not offered, and without any other the cashier says so', async () => {
  const offer = (...payChannels: string[]) => ({shops: {301: {payChannels}}})
  const {sandbox, shown} = await openCashier({before: (before) => before.setData(offer('UNIONPAY_APP', 'MOCKPAY'))})
  expect(screen.getAllByRole('radio').map(({props}) => props.accessibilityLabel)).toEqual(['模拟支付'])
  expect(screen.getByRole('radio', {checked: true})).toBeVisible()

  await sandbox.setData(offer('UNIONPAY_APP'))
  await change(() => NavigationService.navigate('Guide'))
  await change(NavigationService.goBack)
  expect(screen.getByText('暂无可用的支付方式')).toBeVisible()
  expect(screen.queryByText(/^确定支付/)).toBeNull()
  await press('查看订单')
  expect(shown().name).toBe('Orders')
})

test('a customer pays by scanning the code that staff show them', async () => {
  const {sandbox} = await openCashier({
    as: mobiles.employee,
    before: (before) => before.setData({users: {90002: {customerIds: [90001]}}}),
    stored: {customerOrder: '90001'},
  })
  await press('展示收款码，消费者扫码支付')
  await press('确定支付¥24.80')
  await press('查询支付状态')
  expect(screen.getByText('顾客未支付当前订单')).toBeTruthy()
  await sandbox.passTime(10)
  await press('查询支付状态')
  expect(screen.getByText('支付成功')).toBeVisible()
  expect(screen.queryByText('查看订单')).toBeNull()
})
