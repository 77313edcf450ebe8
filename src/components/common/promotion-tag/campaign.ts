import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {message, type Message} from '@/constants/message'
import {hasMemberPrice} from '@/utils/price'
import type {PricedItem} from '@/utils/price'

export interface CampaignItem extends PricedItem {
  playType?: string | null
  /** How many buy together. */
  playTags?: string | number | null
  campaignStartAt?: number | null
  campaignEndAt?: number | null
}

interface Badge {
  text: Message
  colours: [string, string]
}

const GROUP: Badge['colours'] = ['#FF3868', '#FF7097']

const BADGES: Record<string, Badge | undefined> = {
  [CAMPAIGN_SUB_TYPE.straightDown]: {
    text: message('common.product.promotionTag.straightDownnew', '活动中'),
    colours: ['#53CA6B', '#67E97D'],
  },
  [CAMPAIGN_SUB_TYPE.seckill]: {
    text: message('common.product.promotionTag.seckillnew', '活动中'),
    colours: ['#7E4DBF', '#E6B1FF'],
  },
  [CAMPAIGN_SUB_TYPE.groupPurchasing]: {
    text: message('common.product.promotionTag.groupPurchasing', '拼团中'),
    colours: GROUP,
  },
  [CAMPAIGN_SUB_TYPE.presale]: {
    text: message('common.product.promotionTag.presell', '预售中'),
    colours: ['#F74414', '#FC7A2C'],
  },
}

const GROUP_OF: Badge = {
  text: message('common.product.promotionTag.groupPurchasing.condition', '{playTags}人团'),
  colours: GROUP,
}

/** The badge of the campaign in which an item is sold right now. A lower price for members counts more. */
export function getBadge(item: CampaignItem, now = Date.now()) {
  const {playType, playTags, campaignStartAt, campaignEndAt} = item
  const isRunning = !!campaignStartAt && !!campaignEndAt && now >= campaignStartAt && now < campaignEndAt
  if (!isRunning || hasMemberPrice(item)) return undefined
  return playType === CAMPAIGN_SUB_TYPE.groupPurchasing && playTags ? GROUP_OF : BADGES[playType ?? '']
}
