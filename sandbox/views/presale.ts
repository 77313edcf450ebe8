/*
 * Tells the terms of a presale: deposit, balance, the time to pay it and the delivery. Amounts
 * come in as fen and go out as yuan.
 */
import type {PresaleInfo} from '@/api/trade/checkout'
import {toYuan} from '../money'
import type {Campaign} from '../records/campaigns'
import type {OrderLine} from '../records/trade'

/** What a checkout or an order tells about its presale. Undefined for goods that aren't sold in advance. */
export function presaleInfo(
  campaign: Campaign | undefined,
  {quantity, amount}: Pick<OrderLine, 'quantity' | 'amount'>,
): PresaleInfo | undefined {
  if (campaign?.playType !== 'PRESELL') return undefined
  // The deposit is set per piece: 2 pieces at 1000 fen make 2000, and an amount of 20000 leaves a
  // balance of 18000. A campaign without a deposit gives 0 for both.
  const deposit = 'deposit' in campaign ? campaign.deposit * quantity : 0
  return {
    preSaleEventType: campaign.preSellPayTypeDict,
    preSaleAmount: toYuan(deposit),
    balanceSaleAmount: deposit && toYuan(amount - deposit),
    ...balanceTimes(campaign),
    deliveryTimeType: 'RELATIVE_TIME',
    relativeDay: campaign.deliveryDay,
    deliveryTimeLimitDict: 'LATEST',
  }
}

/**
 * Gives false for a campaign without a balance period, and spreading false adds no fields.
 */
export const balanceTimes = (campaign: Campaign) =>
  'balancePeriod' in campaign && {
    balancePaymentStartTime: campaign.balancePeriod.startAt,
    balancePaymentEndTime: campaign.balancePeriod.endAt,
  }
