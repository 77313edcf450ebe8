import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {t} from '@/services/intl'
import {askYesNo} from '@/utils/dialogs'
import {formatPrice} from '@/utils/price'
import type {ItemDynamicData} from '../data/records'
import {giftsLeft} from './checkout-input'

const ask = (question: string, okText?: string) =>
  askYesNo(t('trade.payResult.warmTips'), question, {okText, maskClosable: true})

/** If gifts have run out, asks the buyer whether to go on without them. */
export async function wantsWithoutGifts(item: ItemDynamicData, way: 'addCart' | 'buy') {
  const left = giftsLeft(item).length
  if (left === (item.giftShopSkuStockSouringTOList?.length ?? 0)) return true
  const missing = left ? 'some' : 'all'
  return ask(t(`item.gifts.${way}.${missing}`), t(`item.gifts.${way}`))
}

/** Before a presale starts, asks the buyer whether to pay the ordinary price. */
export async function wantsBeforePresale({singlePromotion, price}: ItemDynamicData) {
  if (singlePromotion?.promotionType !== CAMPAIGN_SUB_TYPE.presale || singlePromotion.isStart) return true
  const amount = formatPrice({price})
  return ask(`${t('trade.payResult.activityTips')}${amount}${t('trade.payResult.plummeted')}`)
}
