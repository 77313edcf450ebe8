import type {ItemDynamicData} from '../data/records'

type Priced = Pick<ItemDynamicData, 'price' | 'singlePromotion'>

/** What one piece costs at this moment; of a presale that runs, what is paid first. */
function currentPrice({price, singlePromotion: promotion}: Priced) {
  if (!promotion.hasSinglePromotion || !promotion.isStart) return price
  return (promotion.promotionType === 'PRESELL' ? promotion.presellPay : promotion.activityPrice) ?? price
}

/** The price with which an item is passed on. `originalPrc` is there only if it was lowered. */
export function offerOf(item: Priced) {
  const {price} = item
  const now = currentPrice(item)
  return now != null && price != null && now < price ? {price: now, originalPrc: price} : {price}
}
