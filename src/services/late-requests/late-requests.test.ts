import {screen} from '@testing-library/react-native'
import type {RouteName} from '@/constants/routes'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {change, mobiles, openPage, pass, press, pressBack} from '@/testing/open-page'
import type {Sandbox} from '../../../sandbox/control-client'
import type {Trouble} from '../../../sandbox/session'

const sale = {id: 1, at: 0, settledAt: 1, customerId: 83001, level: 1, shopSkuId: 105011, quantity: 1, amount: 100_00}

interface Errand {
  what: string
  route: RouteName
  params: object
  as: string
  data?: object
  fillIn?: () => Promise<unknown>
  button: string
  path: string
  says: RegExp
}

const errands: Errand[] = [
  {
    what: 'a payout',
    route: 'DistributionWithdraw',
    params: {payMethod: {id: 1}},
    as: mobiles.employee,
    data: {distribution: {withdrawLimit: 20}, users: {90002: {commissions: [sale]}}},
    button: '申请发放',
    path: '*/withdraw/apply',
    says: /^申请成功/,
  },
  {
    what: 'an exchange of points',
    route: 'HealthyBeansExchange',
    params: {cardNo: '310000900011', merchantId: 31, pointTypeId: 1},
    as: mobiles.shopper,
    button: '立即兑换',
    path: '*/point/exchange',
    says: /^兑换成功/,
  },
  {
    what: 'a claim',
    route: 'AsApply',
    params: {tradeOrderId: 701700, tradeOrderLineId: '701701', asType: 'SALE_REFUND'},
    as: mobiles.shopper,
    async fillIn() {
      await press('售后原因')
      await press('确定')
    },
    button: '提交',
    path: '*/buyer/apply',
    says: /^您的申请已提交成功/,
  },
]

async function pressOnTwoPages({route, params, as, data = {}, fillIn, button, path}: Errand, trouble: Trouble) {
  const before = (sandbox: Sandbox) => sandbox.setData(data)
  const {sandbox, sent} = await openPage(route as 'About', params as never, {as, over: ['Guide'], before})
  await fillIn?.()
  await sandbox.trouble(path, {...trouble, times: 1})
  await press(button)
  await pressBack()
  await change(() => NavigationService.navigate(route as 'About', params as never))
  await fillIn?.()
  await press(button)
  return () => sent(path).length
}

test.each(errands)('$what that a gateway has given up is made once, even if people press again', async (errand) => {
  const countSent = await pressOnTwoPages(errand, {does: 'do-late', ms: 20_000})
  expect(screen.getByText(/可能仍在处理中/)).toBeOnTheScreen()
  await pass(20_000)
  await press(errand.button)
  expect(screen.getByText(errand.says)).toBeOnTheScreen()
  expect(countSent()).toBe(1)
})

test.each(errands)('$what that is slow is made once, even if people press again', async (errand) => {
  const countSent = await pressOnTwoPages(errand, {does: 'slow', ms: 3000})
  await pass(3000)
  expect(screen.getByText(t('common.request.unsent'))).toBeOnTheScreen()
  expect(countSent()).toBe(1)
})
