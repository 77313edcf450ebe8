/*
 * Picks a line's tag: the campaign's comes first, and the reward's counts only if that is null or
 * undefined.
 */
import type {RenderedLine} from '@/api/trade/checkout'
import {getProductPromotionTag, getRewardTag} from '@/utils/product'

export const tagOf = ({campaignSubType, promotionTag}: RenderedLine) =>
  getProductPromotionTag(campaignSubType) ?? getRewardTag(promotionTag)
