import {postApiItemShopItemDynamic} from '@/api/item/product'
import type {DynamicQuery, ShopItemDynamic} from '@/api/item/product'
import type {RequestOptions} from '@/api/types'
import {getAddressFromStorage} from '@/utils/address'

interface Query extends Pick<DynamicQuery, 'provinceId' | 'cityId' | 'regionId' | 'itemQuantity'> {
  /** Of the shop's SKU. */
  skuId: number
  longitude?: number
  latitude?: number
}

/** A SKU as it stands for a buyer at this moment. Without a province, the region that they last chose counts. */
export async function getItemDynamicInfo(
  {skuId, longitude, latitude, itemQuantity, ...given}: Query,
  options?: RequestOptions,
): Promise<ShopItemDynamic> {
  const {provinceId, cityId, regionId} = given.provinceId ? given : await getAddressFromStorage()
  const answer = await postApiItemShopItemDynamic(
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
