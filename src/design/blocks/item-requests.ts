import {postApiItemSearchFrontItem, postApiItemSearchRecommendItem} from '@/api/item/search'
import type {FrontItem} from '@/api/item/search'
import {getLaunchSchedule, getRecommendItemsById} from '@/api/mirb'
import {withOptionsOfNow} from '@/api/request'

/** The goods that the operator wants a widget to show. */
export type ItemRequest =
  | {type: 'ITEMS'; by: 'ids' | 'itemIds' | 'varietyIds'; ids: string[]}
  | {type: 'PLAN'; launchScheduleId: number | string}
  | {type: 'RECOMMEND'; recommendId: string; itemSize?: number | string}
  | {type: 'INTELLIGENT'; pageSize: number; inStock?: boolean}

/**
 * The shopper and their place. If any field changes, the goods are requested again, even if the request doesn't contain
 * it.
 */
export interface Shopper {
  longitude?: number
  latitude?: number
  districts?: readonly string[]
  merchantId?: number | ''
  merchantIds?: number[]
  /** Whether the user allows personal recommendations. */
  isRecommending: boolean
  isOnHome: boolean
  isShop: boolean
  shopId?: number
  /** The design site for which the page was opened. Its goods are the same everywhere, unless `withLoc` is set. */
  domain?: string
  withLoc: boolean
}

/** The number of goods in a schedule that doesn't name single items. */
const SCHEDULE_SIZE = 12

export async function getItems({request, shopper}: {request: ItemRequest; shopper: Shopper}): Promise<FrontItem[]> {
  const {isShop, shopId, domain} = shopper
  const ignoresPlace = isShop || (!!domain && !shopper.withLoc)
  const {longitude, latitude, districts, merchantId, merchantIds}: Partial<Shopper> = ignoresPlace ? {} : shopper
  const geoLocation = {lon: longitude, lat: latitude}
  const search = {pageNo: 1, geoLocation}

  switch (request.type) {
    case 'ITEMS': {
      const {by, ids} = request
      const found = await postApiItemSearchFrontItem({
        ...search,
        ...(by !== 'ids' && {isDecoration: true}),
        [by]: ids,
        pageSize: ids.length,
        inStock: true,
        shopId,
        areaMerchantIds: merchantIds,
        areaMerchantId: shopper.isOnHome ? undefined : merchantId,
      })
      return found?.data ?? []
    }
    case 'PLAN': {
      const recommend = withOptionsOfNow(postApiItemSearchRecommendItem)
      const find = withOptionsOfNow(postApiItemSearchFrontItem)
      const {dataMode, itemList} = (await getLaunchSchedule({launchScheduleId: request.launchScheduleId})) ?? {}
      if (dataMode === 'ALGORITHM') {
        const query = {count: SCHEDULE_SIZE, intelligentRecommendScenes: 'HOME', geoLocation} as const
        return (await recommend(query)) ?? []
      }
      const ids = (itemList ?? []).map(({objectId}) => Number(objectId))
      if (!ids.length) return []
      const wanted =
        dataMode === 'CATEGORY' ? {backCategoryIds: ids, pageSize: SCHEDULE_SIZE} : {ids, pageSize: ids.length}
      return (await find({...search, longitude, latitude, ...wanted}))?.data ?? []
    }
    case 'RECOMMEND': {
      const {recommendId, itemSize} = request
      return (await getRecommendItemsById({recommendId, itemSize, shopId, longitude, latitude})) ?? []
    }
    case 'INTELLIGENT': {
      const {pageSize, inStock} = request
      const query = {pageNo: 1, pageSize, inStock, shopId, domain, ...(!ignoresPlace && {geoLocation, districts})}
      return (await postApiItemSearchRecommendItem(query, {ignoreMerchantId: isShop})) ?? []
    }
  }
}
