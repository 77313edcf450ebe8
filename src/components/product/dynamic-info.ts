import {postApiItemShopItemDynamic} from '@/api/item/product'
import type {DynamicQuery, ShopItemDynamic} from '@/api/item/product'
import {withOptionsOfNow} from '@/api/request'
import type {RequestOptions} from '@/api/types'
import {getAddressFromStorage} from '@/utils/address'

interface Query extends Pick<DynamicQuery, 'provinceId' | 'cityId' | 'regionId' | 'itemQuantity'> {
  /** The id of the shop's SKU, not that of its item. */
  skuId: number
  longitude?: number
  latitude?: number
}

/** The current price, stock and campaign of a SKU. Without a province, the region counts that the buyer last chose. */
export async function getItemDynamicInfo(
  {skuId, longitude, latitude, itemQuantity, ...given}: Query,
  options?: RequestOptions,
): Promise<ShopItemDynamic> {
  const ask = withOptionsOfNow(postApiItemShopItemDynamic)
  const {provinceId, cityId, regionId} = given.provinceId ? given : await getAddressFromStorage()
  const answer = await ask(
    {
      provinceId,
      cityId,
      regionId,
      shopSkuId: skuId,
      geoLocation: {lat: latitude, lon: longitude},
      ...(itemQuantity && {itemQuantity}),
    },
    options,
  )
  const {validMedicalInsuranceItem, shopItemLiveStatusTO} = answer ?? {}
  return {...answer, shopItemLiveStatusTO: {...shopItemLiveStatusTO, validMedicalInsuranceItem}}
}
