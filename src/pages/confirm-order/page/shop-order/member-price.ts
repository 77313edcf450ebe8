import type {CalculatedLine} from '@/api/trade/checkout'
import {ITEM_BUSINESS_TYPE_DICT} from '@/constants/item'

/**
 * The price for paying members: for one piece, or for the whole line if goods are sold by weight. Null if members don't
 * pay less.
 */
export function memberPriceOf({matchedAllBenefitList, tradeOrderLinePrice, shopSku}: CalculatedLine) {
  const isWeighed = shopSku?.shopItem?.businessType === ITEM_BUSINESS_TYPE_DICT.weight
  const {displayUnitAmt, displaySkuAmt} = tradeOrderLinePrice ?? {}
  const price = matchedAllBenefitList?.find(({playType}) => playType === 'MEMBERBENEFITS')?.payAmount
  const usual = isWeighed ? displaySkuAmt : displayUnitAmt
  return price && price <= (usual ?? price) ? price : null
}
