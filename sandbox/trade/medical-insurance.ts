import {sumBy, uniqBy} from 'es-toolkit'
import {PAY_CHANNEL_ENUM, PAYMENT_STATUS} from '@/constants/payment'
import {percentOf, type Fen} from '../money'
import type {Data} from '../records'
import type {ShopItem} from '../records/goods'
import type {Contract, Order} from '../records/trade'
import {byId, fail, newId} from '../service'
import {goodsOf} from './goods'
import {checkUnpaid, dueOf, endPayment, openPayment} from './payments'

/** The insurance pays this share of the goods, and nothing of the freight. */
const FUND_PERCENT = 60
/** This share comes from the buyer's savings at the insurance, unless they would rather keep them. */
const ACCOUNT_PERCENT = 30

/** The medical insurance that pays for these goods. It must cover all that is ordered together, from one store. */
export function insuranceFor(shopItems: ShopItem[]) {
  const [first, ...others] = uniqBy(shopItems, ({shopId, medicalType}) => `${shopId} ${medicalType}`)
  return others.length ? undefined : first?.medicalType
}

export function insuranceOffer(data: Data, {orderIds}: Contract) {
  const lines = orderIds.flatMap((id) => data.orders[id].lines)
  const medicalType = insuranceFor(lines.map(({shopSkuId}) => goodsOf(data, shopSkuId).shopItem))
  return {medicalInsuranceOrder: !!medicalType, medicalType}
}

export function contractOf(data: Data, userId: number | undefined, orderId: number | string = 0) {
  const contract = data.contracts[byId(data.orders, orderId).contractId]
  return contract.userId === userId ? contract : fail('data.not.found', '数据不存在')
}

export function insuranceSharesOf(data: Data, {dues, orderIds, insurance}: Contract) {
  const total = sumBy(dues, ({amount}) => amount)
  const freight = Math.min(
    total,
    sumBy(orderIds, (id) => data.orders[id].freight),
  )
  const goods = total - freight
  const fund = percentOf(goods, FUND_PERCENT)
  const account = insurance?.keepsAccount ? 0 : percentOf(goods, ACCOUNT_PERCENT)
  return {goods, fund, account, cash: goods - fund - account, freight}
}

/**
 * What the insurance has paid, with the buyer's savings there. It takes that back if the orders are closed before the
 * buyer has paid the rest.
 */
export function paidByInsurance(data: Data, contract: Contract): Fen {
  if (contract.closedAt) return 0
  const paid = contract.payments.filter(({status}) => status === PAYMENT_STATUS.SUCCESS)
  if (paid.some(({channel}) => channel === contract.insurance?.channel)) {
    // WeChat takes the insurance's shares and the buyer's in one payment.
    const {fund, account} = insuranceSharesOf(data, contract)
    return fund + account
  }
  const {SHANGHAI_MEDICAL_INSURANCE_ALIPAY} = PAY_CHANNEL_ENUM
  return sumBy(paid, ({channel, amount}) => (channel === SHANGHAI_MEDICAL_INSURANCE_ALIPAY ? amount : 0))
}

/** Such an order is refunded only as a whole. Goods that are sent in exchange cost nothing. */
export const isPaidByInsurance = (data: Data, {contractId, exchangeFor}: Order) =>
  !exchangeFor && paidByInsurance(data, data.contracts[contractId]) > 0

/** The insurance pays its share as an amount of its own. The rest stays due under the name that the app knows. */
export function payFundShare(data: Data, contract: Contract, channel: string, now: number) {
  const due = dueOf(contract)
  checkUnpaid(contract, due)
  const amount: Fen = insuranceSharesOf(data, contract).fund
  const share = {id: newId(), payKey: `${due.payKey}-Y`, amount}
  contract.dues.unshift(share)
  due.amount -= amount
  endPayment(data, openPayment(data, {contract, due: share, channel}, now), PAYMENT_STATUS.SUCCESS, now)
}
