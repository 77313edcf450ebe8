import type {Data} from '../records'
import type {Campaign} from '../records/campaigns'
import {DAY} from '../time'

export const statusOf = ({startAt, endAt}: Pick<Campaign, 'startAt' | 'endAt'>, now: number) =>
  now < startAt ? 'INIT' : now < endAt ? 'ACTIVE' : 'ENDED'

export const isRunning = (campaign: Campaign, now: number) => statusOf(campaign, now) === 'ACTIVE'

/** A daily campaign stands as ended for the first half of its pause, and announces its next day in the second. */
export function renewDailyCampaigns(data: Data, now: number) {
  for (const campaign of Object.values(data.campaigns)) {
    const renewAt = (campaign.endAt + campaign.startAt + DAY) / 2
    if (!campaign.isDaily || now < renewAt) continue
    const days = Math.floor((now - renewAt) / DAY) + 1
    campaign.startAt += days * DAY
    campaign.endAt += days * DAY
  }
}
