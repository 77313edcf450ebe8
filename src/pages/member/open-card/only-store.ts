import type {MerchantWithShops} from '@/api/item/shop'

interface Wanted {
  shopMerchantId?: number | string
  shopId?: number
}

/** Keeps only the wanted store. If none is wanted, all merchants stay. */
export function onlyStore(merchants: MerchantWithShops[], {shopMerchantId, shopId}: Wanted) {
  if (!Number(shopMerchantId) || !shopId) return merchants
  return merchants
    .filter(({merchantId}) => Number(merchantId) === Number(shopMerchantId))
    .map((merchant) => ({...merchant, frontShopList: merchant.frontShopList?.filter(({id}) => Number(id) === shopId)}))
    .filter(({frontShopList}) => frontShopList?.length)
}
