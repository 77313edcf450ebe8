import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {t} from '@/services/intl'
import {askYesNo} from '@/utils/dialogs'
import {formatPrice} from '@/utils/price'
import type {ItemDynamicData} from '../../../data/records'
import {missingGifts} from './gifts'

const ask = (question: string, okText?: string) =>
  askYesNo(t('trade.payResult.warmTips'), question, {okText, maskClosable: true})

/** Whether the buyer wants it without the gifts that have run out. */
export async function wantsWithoutGifts(item: ItemDynamicData, way: 'addCart' | 'buy') {
  const missing = missingGifts(item)
  return missing === 'none' || ask(t(`item.gifts.${way}.${missing}`), t(`item.gifts.${way}`))
}

/** Whether the buyer wants it now, at the price that holds until the presale starts. */
export async function wantsBeforePresale({singlePromotion, price}: ItemDynamicData) {
  if (singlePromotion?.promotionType !== CAMPAIGN_SUB_TYPE.presale || singlePromotion.isStart) return true
  const amount = formatPrice({price: price ?? 0})
  return ask(`${t('trade.payResult.activityTips')}${amount}${t('trade.payResult.plummeted')}`)
}
