/*
 * Shows the tag for several play types. The end is worked out at each render, an hour ahead, so
 * the campaign never appears expired.
 */
import type {Demos} from '@/kit/demo'
import {PromotionTag} from '.'

const demo = (playType: string, playTags?: number) => () => (
  <PromotionTag
    item={{playType, playTags: playTags ?? null, campaignStartAt: 1, campaignEndAt: Date.now() + 3_600_000}}
  />
)

export default {
  直降: demo('STRAIGHT_DOWN'),
  秒杀: demo('SECKILL'),
  拼团: demo('GROUP_PURCHASING'),
  三人团: demo('GROUP_PURCHASING', 3),
  预售: demo('PRESELL'),
} satisfies Demos
