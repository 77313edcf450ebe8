/*
 * Answers the requests of people who sell for a commission: application, income, sales, rankings,
 * customers and payouts. The handlers take what they need from the call, leave the rules to the
 * functions of trade/selling and trade/ranking, and shape the answer with the views. Amounts are
 * counted in fen inside and turned into yuan on the way out; a payout request goes the opposite
 * way. Lists are filtered before they are paged, so that a page is cut from the matching rows
 * only.
 */
import {sumBy} from 'es-toolkit'
import type {postDistributeRemarkService} from '@/api/distribute/customers'
import type {postApiDistributeApplyCreate} from '@/api/distribute/distributor'
import type {IncomeSummary, RankPeriod} from '@/api/distribute/income'
import type {
  postApiDistributeWithdrawAddressCreate,
  postApiDistributeWithdrawApply,
  putApiDistributeWithdrawAddressUpdate,
} from '@/api/distribute/withdraw'
import {maskForDistributors, maskMobile} from '@/utils/mask'
import {toFen, toYuan} from '../money'
import {picture} from '../pictures'
import {byId, newId, page} from '../service'
import type {Call, CallOf, Service} from '../service'
import {DAY, startOfDay} from '../time'
import {rankingOf, type RankedBy} from '../trade/ranking'
import {
  applyToSell,
  askForPayout,
  balanceOfSeller,
  checkSeller,
  commissionsOf,
  customersOf,
  incomeOf,
  nameCustomer,
} from '../trade/selling'
import * as view from '../views/selling'

const availableOf = ({data, account}: Call<unknown>) => ({availableAmt: toYuan(balanceOfSeller(data, account))})

/**
 * The check comes first, so an account that may not sell gets a refusal instead of an income of
 * zero. Settled and expected income are separate sums, next to the balance that can be paid out.
 */
function incomeDetail(call: Call<unknown>): IncomeSummary {
  checkSeller(call.account)
  const {settled, expected} = incomeOf(call.data, call.account)
  return {account: availableOf(call), actualTotalIncome: toYuan(settled), expectTotalIncome: toYuan(expected)}
}

/**
 * The keyword is looked up in the finished views, because the order code and the product name are
 * taken from there. The line break between the two keeps a keyword from matching across the end of
 * one and the start of the other.
 */
function pageOfSales({data, account, query}: Call<unknown>) {
  // Without a status both sorts stay. SETTLE keeps the commissions that have a settledAt, another
  // value those that have none.
  const found = commissionsOf(data, account)
    .filter(({settledAt}) => !query.settleStatus || (query.settleStatus === 'SETTLE') === !!settledAt)
    .map((one) => view.sale(data, account, one))
    .filter(({tradeOrderCode, tradeOrderLine}) =>
      `${tradeOrderCode}\n${tradeOrderLine?.shopSku?.skuName}`.includes(query.keyword ?? ''),
    )
  return page(found, query)
}

/**
 * Compares with midnights, not with spans of 24 hours. A missing or unknown dateType lets each
 * date pass.
 */
function isOnDay(at: number, dateType: string | undefined, now: number) {
  const today = startOfDay(now)
  if (dateType === 'TODAY') return at >= today
  // Midnight itself belongs to today, so a sale can't count for both days.
  if (dateType === 'YESTERDAY') return at >= today - DAY && at < today
  // Today and the six days before it make seven: on the 10th at 15:00, this starts on the 4th at
  // 0:00.
  return dateType !== 'RECENT_7_DAYS' || at >= today - 6 * DAY
}

/**
 * Commissions that have a kind are left out here, while pageOfSales keeps them.
 */
function pageOfProfits({data, account, query, now}: Call<unknown>) {
  const found = commissionsOf(data, account).filter(
    ({kind, at, settledAt}) =>
      !kind && (!query.status || (query.status === 'SETTLE') === !!settledAt) && isOnDay(at, query.dateType, now),
  )
  // The summary covers all matching commissions, not just the requested page. It is added up in
  // fen and converted once, so no rounding piles up.
  return {
    summary: toYuan(sumBy(found, ({amount}) => amount)),
    paging: page(found, query, (one) => view.profit(data, one)),
  }
}

/**
 * Called once per route when the table below is built; the function it returns is the handler.
 * Both rankings share the steps and differ in the names of two fields: totalProfit and
 * distributorPhone for profit, totalCustomer and mobile for customers.
 */
const ranking =
  (by: RankedBy) =>
  ({data, account, query, now}: Call<unknown>) => {
    const {places, own, rank} = rankingOf(data, account, by, query.dateType as RankPeriod, now)
    // A profit is an amount in fen and needs converting, a number of customers doesn't.
    const figures = (amount: number) => (by === 'profit' ? {totalProfit: toYuan(amount)} : {totalCustomer: amount})
    // Ranks are given before the list is cut into pages, so with 10 rows a page, the second page
    // starts at rank 11. Names and numbers are masked in each row, the viewer's own included.
    const ranked = places.map(({id, name, mobile, amount}, index) => ({
      distributorId: id,
      distributorName: maskForDistributors(name),
      [by === 'profit' ? 'distributorPhone' : 'mobile']: maskMobile(mobile),
      avatar: id === own.id ? account.profile.avatar : picture.avatar(id),
      rank: index + 1,
      ...figures(amount),
    }))
    // The viewer's own place stands outside the page, so it is there whichever page is asked for.
    // It goes to its owner alone and is therefore not masked.
    return {
      rankVOPaging: page(ranked, query),
      personalRank: {
        distributorName: own.name,
        distributorPhone: own.mobile,
        avatar: account.profile.avatar,
        rank,
        ...figures(own.amount),
      },
    }
  }

function pageOfCustomers({data, account, query}: Call<unknown>) {
  // A missing level becomes NaN and an empty one 0. Both are falsy and switch the filter off.
  const level = Number(query.distributeLevel)
  // A customer without a remark counts as having an empty one, so a search for some text leaves
  // them out.
  const found = customersOf(data, account).filter(
    (customer) => (!level || customer.level === level) && (customer.remark ?? '').includes(query.remark ?? ''),
  )
  return page(found, query, (one) => view.customerView(data, account, one))
}

/** Selling for a commission. */
export const distribute: Service = {
  'GET /api/distribute/config/detail': ({data}) => data.distribution,
  'GET /api/distribute/config/detail-all': ({data}) => data.distribution,
  'GET /api/distribute/distributor/detail': ({account}) => account.distributor && view.distributor(account.distributor),
  'POST /api/distribute/apply/create': ({data, account, body, now}: CallOf<typeof postApiDistributeApplyCreate>) => {
    // A refused application throws in here, so true is only reached by an accepted one.
    applyToSell(data, account, body, now)
    return true
  },

  'GET /api/distribute/income/detail': incomeDetail,
  'GET /api/distribute/assets-account/detail': availableOf,
  'GET /api/distribute/order/page': pageOfSales,
  'GET /api/distribute/profit/page-with-summary': pageOfProfits,
  'GET /api/distribute/rank/profit': ranking('profit'),
  'GET /api/distribute/rank/customer': ranking('customers'),
  'GET /api/distribute/customer/page': pageOfCustomers,
  'POST /api/distribute/customer/remark': ({data, account, body}: CallOf<typeof postDistributeRemarkService>) => {
    nameCustomer(data, account, body.id, body.remark)
    return true
  },
  'GET /api/distribute/distributor/subordinates': ({data, account, query}) =>
    page(account.invited, query, (one) => view.subordinate(data, one)),
  'GET /api/distribute/distributor/sun-code': ({account, origin}) => ({
    sunCodeUrl: picture.qrCode(`${origin}/distribution/apply?distributorId=${checkSeller(account).id}`),
  }),

  'GET /api/distribute/withdraw-address/list': ({account}) => account.payoutWays.map(view.payoutMethod),
  'POST /api/distribute/withdraw-address/create': ({
    account,
    body,
  }: CallOf<typeof postApiDistributeWithdrawAddressCreate>) => {
    checkSeller(account)
    // The fields are picked one by one, so nothing else in the body gets stored.
    const {holderName, idNumber, mobile} = body
    account.payoutWays.push({id: newId(), holderName, idNumber, mobile})
    return true
  },
  'PUT /api/distribute/withdraw-address/update': ({
    account,
    body,
  }: CallOf<typeof putApiDistributeWithdrawAddressUpdate>) => {
    const {id, holderName, idNumber, mobile} = body
    // Changes the entry in place, which keeps its id and its position. A request has to send all
    // three fields, since one left out overwrites the old value with undefined.
    Object.assign(byId(account.payoutWays, id), {holderName, idNumber, mobile})
    return true
  },
  'PUT /api/distribute/withdraw-address/delete/:id': ({account, params}) => {
    // Looking the entry up first turns an unknown id into a refusal. The filter alone would pass
    // over it and report success.
    const gone = byId(account.payoutWays, params.id)
    account.payoutWays = account.payoutWays.filter((one) => one !== gone)
    return true
  },
  'POST /api/distribute/withdraw/apply': ({
    data,
    account,
    body,
    now,
  }: CallOf<typeof postApiDistributeWithdrawApply>) => {
    checkSeller(account)
    const {withdrawAmt, withdrawAddressId} = body
    // The app sends yuan, the books are in fen: 20 becomes 2000. The answer is the id of the new
    // payout, which the detail route below accepts.
    return askForPayout(data, account, {amount: toFen(withdrawAmt), wayId: withdrawAddressId}, now).id
  },
  'GET /api/distribute/withdraw/page': ({account, query}) =>
    page(
      account.payouts.map(view.withdrawal).filter(({status}) => !query.status || status === query.status),
      query,
    ),
  'GET /api/distribute/withdraw/detail/:id': ({account, params}) => view.withdrawal(byId(account.payouts, params.id)),
}
