import type {Data} from '../records'
import {advanceAfterSales, cancelFailedGroups, refundExpiredCodes} from './after-sale-steps'
import {renewDailyCampaigns} from './campaigns'
import {closeUnpaid} from './contracts'
import {praiseNewArticles} from './articles'
import {answerNeeds, reviewPrescriptions} from './demands'
import {answerMerchants} from './merchants'
import {earnPoints} from './membership'
import {advanceOrders} from './orders'
import {settlePayments} from './payments'
import {answerSellers} from './selling'

/**
 * These changes happen by themselves as time passes. The clock may have jumped by days since the last request. So each
 * step catches up on everything that is due, and dates it back to the moment when it was due.
 */
const steps: ((data: Data, now: number) => void)[] = [
  renewDailyCampaigns,
  settlePayments,
  closeUnpaid,
  advanceAfterSales,
  advanceOrders,
  cancelFailedGroups,
  refundExpiredCodes,
  earnPoints,
  praiseNewArticles,
  answerSellers,
  reviewPrescriptions,
  answerNeeds,
  answerMerchants,
]

/** Runs before every endpoint, and before a test reads or changes the data. The sandbox has no timers. */
export function settle(data: Data, now: number) {
  for (const step of steps) step(data, now)
}
