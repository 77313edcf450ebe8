import type {RenderedLine} from '@/api/trade/checkout'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'

/** What a piece costs paying members; null if that is no less than it costs others. Of goods by weight, the whole line. */
export function memberPriceOf({matchedAllBenefitList, tradeOrderLinePrice, shopSku}: RenderedLine) {
  const isWeighed = shopSku?.shopItem?.businessType === ITEM_BUSINESS_TYPE_DICT.weight
  const {displayUnitAmt, displaySkuAmt} = tradeOrderLinePrice ?? {}
  const price = matchedAllBenefitList?.find(({playType}) => playType === 'MEMBERBENEFITS')?.payAmount
  const isDearer = Number(price) > Number(isWeighed ? displaySkuAmt : displayUnitAmt)
  return Number(price) && !isDearer ? (price ?? null) : null
}
