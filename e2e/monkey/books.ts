/*
 * Recomputes the shop's sums from the raw records and compares them with what the records claim.
 * `auditBooks` walks through stock, orders, after-sales, contracts, gift cards and users, and
 * gathers a sentence for each mismatch, so an empty array means that all checks held. The same
 * spending is looked at from two sides: what an order or contract still holds, and what was booked
 * on the gift card or user that paid.
 */
import {countBy, sum, sumBy} from 'es-toolkit'
import type {Data} from '../../sandbox/records'
import type {Contract, PaidOtherwise} from '../../sandbox/records/trade'
import {LAST_SAMPLE_ID} from '../../sandbox/service'
import {claimsOf, stillPaid} from '../../sandbox/trade/after-sales'
import {balanceOf, pointsOf} from '../../sandbox/trade/balances'
import {leftOf} from '../../sandbox/trade/cart'

export function auditBooks(data: Data) {
  const faults: string[] = []
  // Notes the fault only if the check fails, and goes on, so one run can report several. `void`
  // drops the new length that `push` returns.
  const check = (isRight: boolean, fault: string) => void (isRight || faults.push(fault))
  const {afterSales, contracts, giftCards, orders, shopSkus, users} = data

  for (const {id, stock} of Object.values(shopSkus)) check(stock >= 0, `${stock} pieces of ${id} are left`)

  /** What still pays for the orders besides money, in fen. */
  const keptFrom = ({closedAt, orderIds}: Contract, way: keyof PaidOtherwise) =>
    closedAt ? 0 : sumBy(orderIds, (orderId) => stillPaid(data, orders[orderId]!)[way])

  for (const order of Object.values(orders)) {
    const {id, freight, lines, total} = order
    const paid = sumBy(lines, (line) => line.paid)
    check(freight + paid === total, `order ${id}: lines of ${paid} and freight of ${freight} come to ${total}`)
    // Freight is one of the arguments, so the minimum is finite even for an order without lines.
    check(Math.min(freight, ...lines.map((line) => line.paid)) >= 0, `order ${id} has an amount below 0`)

    const {presale, dues, closedAt} = contracts[order.contractId]!
    // A point counts as 10 fen here: 25 points add 250 to the price. The sum per contract further
    // down divides by 10 to get back to points.
    const price = sumBy(lines, (line) => leftOf(line) + line.tax + line.points * 10)
    const allPaid = total + sum(Object.values(order.paidOtherwise))
    // While a presale has fewer than two dues, the amount paid can't be compared with the full
    // price yet.
    const isDeposit = !!presale && dues.length < 2
    check(isDeposit || allPaid === price + order.fullFreight, `order ${id}: ${allPaid} paid for a price of ${price}`)
    const kept = stillPaid(data, order)
    check(Math.min(...Object.values(kept)) >= 0, `order ${id} gives back more than was paid`)
    const uses = Object.values(giftCards).flatMap((card) => card.uses.filter(({orderId}) => orderId === id))
    // Spending is booked as a negative amount, hence the minus: uses of -500 and +200 leave 300
    // paid. Without uses this is -0, which `===` takes for 0.
    const fromCards = -sumBy(uses, ({amount}) => amount)
    // A closed contract holds nothing, so the uses of its orders must cancel each other out.
    const share = closedAt ? 0 : kept.cards
    check(fromCards === share, `order ${id}: gift cards have paid ${fromCards} of ${share}`)

    const claimed = claimsOf(data, order).flatMap((claim) => claim.lines)
    const refunded = sumBy(claimsOf(data, order), ({amount}) => amount)
    check(refunded <= total, `order ${id}: ${refunded} of ${total} go back`)
    for (const line of lines) {
      // Several claims can name the same line, so their quantities are added up before the
      // comparison.
      const back = sumBy(claimed, (claim) => (claim.orderLineId === line.id ? claim.quantity : 0))
      check(back <= line.quantity, `order line ${line.id}: ${back} of ${line.quantity} go back`)
    }
  }
  for (const {id, orderId} of Object.values(afterSales)) check(orderId in orders, `after-sale ${id} has no order`)

  for (const contract of Object.values(contracts)) {
    const {id, dues, orderIds, payments, presale, spent} = contract
    const due = sumBy(dues, ({amount}) => amount)
    const ordered = sumBy(orderIds, (orderId) => orders[orderId]!.total)
    check(!!presale || due === ordered, `contract ${id}: ${due} to pay for orders of ${ordered}`)
    // Failed attempts may pile up on a due, but only one may succeed. A due without a success
    // isn't in the result, and so passes.
    const successes = countBy(
      payments.filter(({status}) => status === 'PAY_SUCCESS'),
      ({dueId}) => dueId,
    )
    check(
      Object.values(successes).every((times) => times === 1),
      `contract ${id} was paid twice`,
    )
    // For a closed contract `keptFrom` gives 0, so its commission must be back at 0 too.
    check(spent.commission === keptFrom(contract, 'commission'), `contract ${id} holds a wrong commission`)
  }

  for (const card of Object.values(giftCards)) check(balanceOf(card) >= 0, `gift card ${card.id} is overdrawn`)
  for (const user of Object.values(users)) {
    const {cards, coupons, profile} = user
    if (!profile.mobile) continue // A closed account has lost its records.
    for (const {merchantId} of cards) {
      check(pointsOf(user, 'points', merchantId) >= 0, `${profile.id} owes points to merchant ${merchantId}`)
    }
    check(pointsOf(user, 'beans') >= 0, `${profile.id} owes beans`)

    const open = Object.values(contracts).filter(({userId, closedAt}) => userId === profile.id && !closedAt)
    for (const [way, name] of [
      ['beans', '健康豆抵扣'],
      ['points', '积分抵扣'],
    ] as const) {
      // Leaves out bookings up to the last sample id, and those made for another reason than
      // paying for an order.
      const booked = user[way].filter(({id, reason}) => id > LAST_SAMPLE_ID && reason.startsWith(name))
      const taken = -sumBy(booked, ({amount}) => amount)
      // Rounds up for each contract, before adding. Two contracts that hold 101 fen each take 11 +
      // 11 = 22; rounding their sum would give 21.
      const kept = sumBy(open, (contract) => Math.ceil(keptFrom(contract, way) / 10))
      check(taken === kept, `${profile.id} has paid ${taken} ${way} for orders that took ${kept}`)
    }
    const spent = countBy(
      open.flatMap((contract) => contract.spent.couponIds),
      (couponId) => couponId,
    )
    check(
      Object.values(spent).every((times) => times === 1),
      `${profile.id} has used a coupon twice`,
    )
    for (const {id, status} of coupons) {
      // A coupon spent on an open contract must have lost the status NOTUSE. Those of closed
      // contracts aren't in `spent`, so they may be unused again.
      check(status !== 'NOTUSE' || !spent[id], `${profile.id} has used coupon ${id}, and still has it`)
    }
  }
  return faults
}
