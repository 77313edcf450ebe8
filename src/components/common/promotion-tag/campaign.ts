import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import type {MessageId} from '@/locales/zh-cn'
import {backendNow} from '@/utils/clock'
import {hasMemberPrice} from '@/utils/price'
import type {PricedItem} from '@/utils/price'

export interface CampaignItem extends PricedItem {
  playType?: string | null
  /** The number of people who buy together in a group purchase. */
  playTags?: string | number | null
  campaignStartAt?: number | null
  campaignEndAt?: number | null
}

interface Badge {
  text: MessageId
  colours: [string, string]
}

const GROUP: Badge['colours'] = ['#DE2350', '#D5385F']

const BADGES: Record<string, Badge | undefined> = {
  [CAMPAIGN_SUB_TYPE.straightDown]: {
    text: 'common.product.promotionTag.straightDownnew',
    colours: ['#1A7F45', '#23863F'],
  },
  [CAMPAIGN_SUB_TYPE.seckill]: {text: 'common.product.promotionTag.seckillnew', colours: ['#7E4DBF', '#8F5FCB']},
  [CAMPAIGN_SUB_TYPE.groupPurchasing]: {text: 'common.product.promotionTag.groupPurchasing', colours: GROUP},
  [CAMPAIGN_SUB_TYPE.presale]: {text: 'common.product.promotionTag.presell', colours: ['#DB350A', '#C94F0A']},
}

const GROUP_OF: Badge = {text: 'common.product.promotionTag.groupPurchasing.condition', colours: GROUP}

const isRunning = ({campaignStartAt, campaignEndAt}: CampaignItem, now: number) =>
  !!campaignStartAt && !!campaignEndAt && now >= campaignStartAt && now < campaignEndAt

export const isInPresale = (item: CampaignItem, now = backendNow()) =>
  item.playType === CAMPAIGN_SUB_TYPE.presale && isRunning(item, now)

/**
 * The badge of the campaign that an item is in at this moment. There is none if members get a lower price, which is
 * shown instead.
 */
export function getBadge(item: CampaignItem, now = backendNow()) {
  const {playType, playTags} = item
  if (!isRunning(item, now) || hasMemberPrice(item)) return undefined
  return playType === CAMPAIGN_SUB_TYPE.groupPurchasing && playTags ? GROUP_OF : BADGES[playType ?? '']
}
