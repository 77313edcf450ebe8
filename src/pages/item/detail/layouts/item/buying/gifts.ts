/*
 * Tells which of an item's promised gifts can still be sent.
 */
import type {ItemDynamicData} from '../../../data/records'

type Gifted = Pick<ItemDynamicData, 'giftShopSkuStockSouringTOList'>
type Gift = NonNullable<Gifted['giftShopSkuStockSouringTOList']>[number]

const hasSome = (gift: Gift): gift is Gift & {sendNumber: number} => !!gift.sendNumber

export const giftsLeft = ({giftShopSkuStockSouringTOList: gifts = []}: Gifted) => gifts.filter(hasSome)

/**
 * With three gifts promised and one left the result is "some", with none left "all". An item that
 * promises no gifts gives "none", because 0 equals 0.
 */
export function missingGifts(item: Gifted) {
  const left = giftsLeft(item).length
  const promised = item.giftShopSkuStockSouringTOList?.length ?? 0
  if (left === promised) return 'none'
  return left ? 'some' : 'all'
}
