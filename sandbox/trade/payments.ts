/*
 * Follows the money of a contract from the first attempt to pay until everything owed has been
 * paid. Each attempt belongs to one due, and at most one is pending after openPayment. A success
 * marks its due as paid, and when no due is left, coupons, groups and memberships follow. Attempts
 * can also succeed by themselves after a while, which settlePayments finds out when it is called
 * with the current time.
 */
import {PAYMENT_STATUS} from '@/constants/payment'
import type {Data} from '../records'
import type {Contract, Due, Payment} from '../records/trade'
import {fail, newId} from '../service'
import {MINUTE, SECOND} from '../time'
import {joinGroup} from './buying-groups'
import {balancePeriodOf} from './campaigns'
import {beginMembership} from './membership'

/** A presale with a deposit is paid only with its balance. */
export const isPaid = ({dues, presale, closedAt}: Contract) =>
  !closedAt && dues.length >= (presale ? 2 : 1) && dues.every(({paidAt}) => paidAt)

/**
 * The first due of a presale is the deposit, so the order of the dues matters.
 */
export const isDepositPaid = ({dues, presale}: Contract) => !!presale && !!dues[0].paidAt

/** The moment in which an unpaid contract closes. Once a deposit is paid, there is time for the balance. */
export function closesAt(data: Data, contract: Contract) {
  if (isPaid(contract)) return undefined
  // An unpaid deposit has the same 30 minutes as an ordinary order; only afterwards does the end
  // of the balance period count.
  return isDepositPaid(contract) ? balancePeriodOf(data, contract)?.endAt : contract.createdAt + 30 * MINUTE
}

export const dueOf = ({dues}: Contract) => dues.find(({paidAt}) => !paidAt)

export function checkOpen({closedAt}: Contract) {
  if (closedAt) fail('trade.contract.closed', '订单已关闭，请重新下单')
}

/**
 * A closed contract is reported as closed, even if the due is paid as well. After this check the
 * compiler knows that `due` exists.
 */
export function checkUnpaid(contract: Contract, due: Due | undefined): asserts due {
  checkOpen(contract)
  if (!due || due.paidAt) fail('trade.contract.paid', '订单已支付')
}

export function findDue({contracts}: Data, payKey: unknown) {
  for (const contract of Object.values(contracts)) {
    const due = contract.dues.find((one) => one.payKey === String(payKey))
    if (due) return {contract, due}
  }
  return fail('trade.payment.unknown', '没有找到这笔交易')
}

export const findPayment = ({contracts}: Data, id: unknown) =>
  Object.values(contracts)
    .flatMap(({payments}) => payments)
    .find((payment) => payment.id === Number(id)) ?? fail('trade.payment.unknown', '没有找到这笔支付')

/**
 * Compares by identity, so the payment must be the stored object and not a copy.
 */
export const contractPaidBy = ({contracts}: Data, payment: Payment) =>
  Object.values(contracts).find(({payments}) => payments.includes(payment))!

interface PaymentOpening {
  contract: Contract
  due: Due
  channel: string
}

/** A new attempt ends the last one, so that an amount is never paid twice. */
export function openPayment(data: Data, {contract, due, channel}: PaymentOpening, now: number) {
  // This comes first so that a refused attempt leaves the pending one untouched.
  checkUnpaid(contract, due)
  endPayments(data, contract, now)
  const payment: Payment = {
    id: newId(),
    dueId: due.id,
    channel,
    amount: due.amount,
    status: PAYMENT_STATUS.PENDING,
    startedAt: now,
    updatedAt: now,
  }
  contract.payments.push(payment)
  return payment
}

/**
 * Nothing happens if the payment has ended before: the sandbox's wallets take no money for it. A real payment service
 * may, and docs/backend.md tells what to do with that money.
 */
export function endPayment(data: Data, payment: Payment, status: Payment['status'], now: number) {
  if (payment.status !== PAYMENT_STATUS.PENDING) return
  Object.assign(payment, {status, updatedAt: now})
  if (status !== PAYMENT_STATUS.SUCCESS) return
  const contract = contractPaidBy(data, payment)
  contract.dues.find(({id}) => id === payment.dueId)!.paidAt = now
  completeIfPaid(data, contract, now)
}

export function endPayments(data: Data, {payments}: Contract, now: number) {
  for (const payment of payments) endPayment(data, payment, PAYMENT_STATUS.CLOSE, now)
}

export function completeIfPaid(data: Data, contract: Contract, now: number) {
  // After the deposit of a presale one due is still open, so coupons and groups wait for the
  // balance.
  if (!isPaid(contract)) return
  const user = data.users[contract.userId]
  for (const own of user.coupons) if (contract.spent.couponIds.includes(own.id)) own.status = 'USE'
  for (const id of contract.orderIds) joinGroup(data, user, data.orders[id], now)
  beginMembership(data, user, contract.orderIds, now)
}

const TEST_PAYMENT_MS = 2 * SECOND
const SCANNING_MS = 10 * SECOND

/**
 * Without a shown code, payments other than 'MOCKPAY' have no such moment and stay pending.
 */
const paidByItselfAt = ({channel, startedAt, codeShownAt}: Payment) =>
  channel === 'MOCKPAY' ? startedAt + TEST_PAYMENT_MS : codeShownAt && codeShownAt + SCANNING_MS

export function settlePayments(data: Data, now: number) {
  for (const contract of Object.values(data.contracts)) {
    const end = closesAt(data, contract) ?? Infinity
    for (const payment of contract.payments) {
      const paidAt = paidByItselfAt(payment)
      // The payment counts from its own moment, not from `now`. One that falls due just before the
      // contract closes still succeeds if this runs later, but one that falls exactly on the end
      // doesn't.
      if (paidAt && paidAt <= now && paidAt < end) endPayment(data, payment, PAYMENT_STATUS.SUCCESS, paidAt)
    }
  }
}
