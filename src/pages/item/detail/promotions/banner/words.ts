/*
 * Gives each type of promotion its name, the title of its rules and the place of the article about
 * them, for the banner to look up by promotionType.
 */
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import type {EnvConfig} from '@/constants/environments'
import type {MessageId} from '@/locales/zh-cn'
import type {SinglePromotionType} from '../../data/records'

const {presale, straightDown, seckill, groupPurchasing} = CAMPAIGN_SUB_TYPE

interface PromotionWords {
  name: MessageId
  rules: MessageId
  /**
   * The name of a setting and not the id itself: the banner reads it from useEnv and makes it a
   * number.
   */
  article: keyof EnvConfig
}

/**
 * The Record demands an entry for each SinglePromotionType, so a new type without words doesn't
 * compile.
 */
export const PROMOTION_WORDS: Record<SinglePromotionType, PromotionWords> = {
  [presale]: {
    name: 'trade.itemDetail.pormotion.presellLabel',
    rules: 'trade.itemDetail.pormotionDesc.presellLabel',
    article: 'presellArticleId',
  },
  [straightDown]: {
    name: 'trade.itemDetail.pormotion.downLabel4',
    rules: 'trade.itemDetail.pormotionDesc.downLabel',
    article: 'straightDownArticleId',
  },
  [seckill]: {
    name: 'trade.itemDetail.pormotion.secLabel4',
    rules: 'trade.itemDetail.pormotionDesc.secLabel',
    article: 'secKillArticleId',
  },
  [groupPurchasing]: {
    name: 'trade.itemDetail.pormotion.groupLabel',
    rules: 'trade.itemDetail.pormotionDesc.groupLabel',
    article: 'groupPurchasingArticleId',
  },
}
