import type {Data} from '../records'
import type {Campaign} from '../records/campaigns'
import type {Contract} from '../records/trade'
import {DAY} from '../time'

export const statusOf = ({startAt, endAt}: Pick<Campaign, 'startAt' | 'endAt'>, now: number) =>
  now < startAt ? 'INIT' : now < endAt ? 'ACTIVE' : 'ENDED'

export const isRunning = (campaign: Campaign, now: number) => statusOf(campaign, now) === 'ACTIVE'

/** The time in which the balance of a presale can be paid. Undefined for all contracts without a deposit. */
export function balancePeriodOf({campaigns, orders}: Data, {orderIds}: Contract) {
  for (const {campaignId = 0} of orderIds.flatMap((id) => orders[id].lines)) {
    const campaign = campaigns[campaignId]
    if (campaign && 'balancePeriod' in campaign) return campaign.balancePeriod
  }
  return undefined
}

/**
 * Moves daily campaigns on to their next day. This happens in the middle of the pause: until then, the campaign shows
 * as ended, and from then on it is announced.
 */
export function renewDailyCampaigns(data: Data, now: number) {
  for (const campaign of Object.values(data.campaigns)) {
    const renewAt = (campaign.endAt + campaign.startAt + DAY) / 2
    if (!campaign.isDaily || now < renewAt) continue
    const days = Math.floor((now - renewAt) / DAY) + 1
    campaign.startAt += days * DAY
    campaign.endAt += days * DAY
  }
}
