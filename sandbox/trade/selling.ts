/*
 * Takes applications to sell, works out what sellers have earned, and pays it out. Commissions
 * from orders aren't stored: commissionsOf derives them from the current orders and refunds on
 * each call and adds those kept with the user. Income, balance and customers all rest on it.
 * Applications and payouts wait in the user's record until answerSellers runs at least
 * ANSWERED_AFTER later, and the answers carry the time at which they were due.
 */
import {sumBy} from 'es-toolkit'
import type {DistributorApplication} from '@/api/distribute/distributor'
import {DISTRIBUTOR_APPLY_CONFIG, DISTRIBUTOR_APPLY_STATUS} from '@/constants/distribution'
import {percentOf, priceText, toFen, type Fen} from '../money'
import type {Data} from '../records'
import type {Commission, Customer, Payout} from '../records/selling'
import type {User} from '../records/users'
import {byId, fail, newId} from '../service'
import {refundsOf} from './after-sales'
import {goodsOf, type Goods} from './goods'
import {sendLetter} from './letters'
import {ANSWERED_AFTER, isRefused} from './review'

// This file lets people sell for a commission, from the application to the payout.

const {audit, auditFail, hasAudited, frozen} = DISTRIBUTOR_APPLY_STATUS

/**
 * commissionsOf reads steps[0], so orders without steps must stay out.
 */
const ordersOf = ({orders}: Data) =>
  Object.values(orders).filter(({steps, cancelledAt, exchangeFor}) => steps.length && !cancelledAt && !exchangeFor)

function meetsTerms(data: Data, {profile}: User) {
  const {hasRecruitThreshold, orderAmtThreshold, orderQtyThreshold, shopItemsThreshold} = data.distribution
  const amount = toFen(orderAmtThreshold ?? 0)
  const wanted = shopItemsThreshold?.flatMap(({shopSkus}) => shopSkus?.map(({shopItemId}) => shopItemId) ?? []) ?? []
  // Terms that are switched on but all empty let everybody in. Without this, none of the tests
  // below could succeed.
  if (!hasRecruitThreshold || (!amount && !orderQtyThreshold && !wanted.length)) return true
  const orders = ordersOf(data).filter(({userId}) => userId === profile.id)
  // Meeting one of the three terms is enough. An amount of 0 means that this term isn't set, and
  // must be skipped because any sum would reach it.
  return (
    (amount > 0 && sumBy(orders, ({total}) => total) >= amount) ||
    (!!orderQtyThreshold && orders.length >= orderQtyThreshold) ||
    orders.some(({lines}) => lines.some(({shopSkuId}) => wanted.includes(data.shopSkus[shopSkuId].shopItemId)))
  )
}

export function applyToSell(data: Data, user: User, given: DistributorApplication, now: number) {
  const {realName, gender, idNumber, parentId} = given
  const {recruitStatus, hasRecruitThreshold, userInfoTypeThreshold = []} = data.distribution
  if (recruitStatus !== DISTRIBUTOR_APPLY_CONFIG.ON) fail('distribute.recruit.closed', '暂未开放分销员申请')
  // The id is given on acceptance, so somebody who was refused has none and may apply again.
  if (user.distributor?.id) fail('distribute.apply.done', '您已经是分销员了')
  if (user.distributor?.status === audit) fail('distribute.apply.auditing', '您的申请正在审核中，请耐心等待')
  if (!meetsTerms(data, user)) fail('distribute.apply.terms', '您还没有达到申请条件，先去逛逛吧')
  const asked = {REAL_NAME: realName, GENDER: gender, ID_NUMBER: idNumber}
  // The default covers undefined, and the question mark covers null.
  const isMissing = ([code, value]: [string, unknown]) => userInfoTypeThreshold?.includes(code) && !value
  if (hasRecruitThreshold && Object.entries(asked).some(isMissing))
    fail('distribute.apply.incomplete', '请完善申请信息')
  // This replaces the whole record, so the reason for an earlier refusal disappears. A parentId
  // that is missing or not a number becomes undefined.
  user.distributor = {
    status: audit,
    appliedAt: now,
    parentId: Number(parentId) || undefined,
    applyRecord: {distributor: {realName, gender, idNumber}},
  }
}

function answerApplications(data: Data, now: number) {
  for (const user of Object.values(data.users)) {
    const {distributor} = user
    // The status changes below, so each application is answered once and gets one letter, however
    // often this runs.
    if (distributor?.status !== audit || !distributor.appliedAt) continue
    // The answer is dated to when it was due, which may be long before now.
    const at = distributor.appliedAt + ANSWERED_AFTER
    if (now < at) continue
    const {realName = ''} = distributor.applyRecord?.distributor ?? {}
    if (isRefused(realName)) {
      distributor.status = auditFail
      distributor.reason = '姓名与实名信息不一致，请核对后重新申请'
    } else {
      distributor.status = hasAudited
      distributor.id = newId()
      // If no seller has the parentId, the applicant is accepted all the same and nobody gets the
      // invitation.
      sellerOf(data, distributor.parentId)?.invited.unshift({
        id: distributor.id,
        name: user.profile.nickname ?? '',
        mobile: user.profile.mobile ?? '',
        at,
        saleCount: 0,
      })
    }
    const isAccepted = distributor.status === hasAudited
    sendLetter(user, {
      title: isAccepted ? '分销员申请已通过' : '分销员申请未通过',
      text: isAccepted ? '现在可以把好物分享给朋友，成交即得佣金。' : (distributor.reason ?? ''),
      targetUrl: isAccepted ? '/distribution/profile' : '/distribution/audit',
      at,
    })
  }
}

/** The id of a distributor isn't their id as a user. */
export const sellerOf = (data: Data, distributorId?: number | string | null): User | undefined =>
  distributorId
    ? Object.values(data.users).find(({distributor}) => distributor?.id === Number(distributorId))
    : undefined

/**
 * Fails unless the user is an accepted seller. The frozen status is tested first, or it would get
 * the message for people who don't sell at all. The result is a shallow copy whose id is sure to
 * be there.
 */
export function checkSeller({distributor}: User) {
  if (distributor?.status === frozen) fail('distribute.distributor.frozen', '您的分销员权限已冻结')
  if (distributor?.status !== hasAudited || !distributor.id) fail('distribute.distributor.none', '您还不是分销员')
  return {...distributor, id: distributor.id}
}

/**
 * A seller's shop has the seller's id plus this number: distributor 25 owns shop 10025, and
 * ownerOfShop subtracts it again.
 */
const SHOP_IDS = 10_000
export const shopIdOf = (distributorId: number) => distributorId + SHOP_IDS
export const ownerOfShop = (data: Data, shopId: number | string) =>
  sellerOf(data, Number(shopId) - SHOP_IDS) ?? fail('distribute.shop.none', '店铺不存在')

export function rewardsOf({product}: Goods, price: Fen) {
  // At 10%, a price of 100_00 gives a reward of 10_00, and staff get half as much again, 15_00.
  // Products without a percentage earn nothing.
  const reward = percentOf(price, product.commissionPercent ?? 0)
  return {reward, staffReward: percentOf(reward, 150)}
}

/**
 * Gives one commission for each order line sold through this user, as far as its goods weren't
 * returned, plus the user's stored ones, newest first. customersOf relies on that order.
 */
export function commissionsOf(data: Data, {distributor, employee, commissions}: User): Commission[] {
  const isStaff = employee.employeeInternal === 'ENABLED'
  const fromOrders = ordersOf(data).flatMap((order) => {
    const {id: orderId, userId, lines, steps} = order
    const returned = refundsOf(data, order).flatMap((refund) => refund.lines)
    return lines.flatMap(({id, distributorId, shopSkuId, quantity: bought, amount, paid}): Commission | [] => {
      // What came back is subtracted, and a line that was returned in full earns nothing.
      const quantity = bought - sumBy(returned, (line) => (line.orderLineId === id ? line.quantity : 0))
      if (!distributorId || distributorId !== distributor?.id || quantity <= 0) return []
      // The amount shrinks with the quantity: if one of 3 pieces for 90_00 came back, the reward
      // is worked out from 60_00.
      const {reward, staffReward} = rewardsOf(goodsOf(data, shopSkuId), (amount * quantity) / bought)
      return {
        id,
        at: steps[0].at,
        amount: isStaff ? staffReward : reward,
        settledAt: steps.find(({stage}) => stage === 'COMPLETE')?.at,
        customerId: userId,
        level: 1,
        shopSkuId,
        quantity,
        paid: Math.round((paid * quantity) / bought),
        orderId,
      }
    })
  })
  return [...fromOrders, ...commissions].toSorted((one, other) => other.at - one.at)
}

/**
 * Entries with a kind add nothing to the sum.
 */
const moneyIn = (commissions: Commission[]): Fen => sumBy(commissions, ({amount, kind}) => (kind ? 0 : amount))

/**
 * A commission from an order is settled once the order has a COMPLETE step, and is only expected
 * until then.
 */
export function incomeOf(data: Data, user: User) {
  const all = commissionsOf(data, user)
  return {
    settled: moneyIn(all.filter(({settledAt}) => settledAt)),
    expected: moneyIn(all.filter(({settledAt}) => !settledAt)),
  }
}

/** The balance is 0 if goods came back after their commission was spent. */
export function balanceOfSeller(data: Data, user: User): Fen {
  // Payouts that are still waiting count as paid, so the same money can't be requested twice. A
  // refusal returns it to the balance.
  const paidOut = sumBy(user.payouts, ({amount, refusal}) => (refusal ? 0 : amount))
  // Commission spent on a contract is held until the contract closes, and is then free again.
  const spent = sumBy(Object.values(data.contracts), (contract) =>
    contract.userId === user.profile.id && !contract.closedAt ? contract.spent.commission : 0,
  )
  return Math.max(0, incomeOf(data, user).settled - paidOut - spent)
}

/** Includes buyers who have ordered through the seller since the session began. */
export function customersOf(data: Data, user: User): Customer[] {
  const known = user.customers.map(({id}) => id)
  // Buyers already in user.customers are skipped here, or they would appear twice.
  const others = commissionsOf(data, user).filter(({orderId, customerId}) => orderId && !known.includes(customerId))
  // The commissions run from new to old and later entries overwrite earlier ones, so each buyer
  // keeps the time of their first order.
  const firsts = new Map(others.map(({customerId, at}) => [customerId, at]))
  const added = [...firsts].flatMap(([id, at]): Customer | [] => {
    const {nickname: name, mobile} = data.users[id].profile
    return mobile ? {id, name, mobile, at, level: 1} : [] // An account without a number has been closed.
  })
  return [...added, ...user.customers]
}

export function nameCustomer(data: Data, user: User, id: number, remark = '') {
  const customer = byId(customersOf(data, user), id)
  // Buyers found through orders are built anew on each call, so a remark on one would be lost.
  // Storing the customer keeps it, and customersOf then finds the id among the known ones.
  if (!user.customers.includes(customer)) user.customers.unshift(customer)
  customer.remark = remark
}

export function askForPayout(data: Data, user: User, {amount, wayId}: {amount: Fen; wayId: number}, now: number) {
  const {withdrawThreshold, withdrawLimit} = data.distribution
  const way = byId(user.payoutWays, wayId)
  // The balance already leaves out earlier payouts, including unanswered ones.
  if (amount > balanceOfSeller(data, user)) fail('distribute.withdraw.balance', '发放金额不可超过可发放金额')
  // The limits are in yuan and the amount is in fen. An amount equal to a limit is accepted, and a
  // limit of 0 or none isn't applied.
  if (withdrawThreshold && amount < toFen(withdrawThreshold)) {
    fail('distribute.withdraw.low', `单次发放不可低于${withdrawThreshold}元`)
  }
  if (withdrawLimit && amount > toFen(withdrawLimit)) {
    fail('distribute.withdraw.high', `单次发放不可高于${withdrawLimit}元`)
  }
  const payout: Payout = {id: newId(), amount, at: now, way}
  // The balance falls from this moment, before there is an answer.
  user.payouts.unshift(payout)
  return payout
}

function answerPayouts(data: Data, now: number) {
  for (const user of Object.values(data.users)) {
    for (const payout of user.payouts) {
      const at = payout.at + ANSWERED_AFTER
      // answeredAt marks a payout as done, so later runs neither decide again nor send a second
      // letter.
      if (payout.answeredAt || now < at) continue
      payout.answeredAt = at
      // The refusal must be set before the letter, which takes its title and text from it.
      if (isRefused(payout.way.holderName)) payout.refusal = '收款人姓名与实名信息不一致'
      sendLetter(user, {
        title: payout.refusal ? '佣金发放失败' : '佣金已发放',
        text: `¥${priceText(payout.amount)}${payout.refusal ? ` 已退回佣金余额：${payout.refusal}` : ' 已打款，请注意查收'}`,
        targetUrl: '/distribution/withdraw-detail',
        at,
      })
    }
  }
}

export function answerSellers(data: Data, now: number) {
  answerApplications(data, now)
  answerPayouts(data, now)
}
