/*
 * Sends a search to the endpoint that fits it. The exported functions choose by shop, mall and
 * sort type. Searches for goods pass through `toServiceArgs`, while `searchShops` builds a
 * differently shaped request of its own.
 */
import {postApiDistributeItemSearch} from '@/api/distribute/shop'
import {postApiItemSearchFrontItem, postApiItemSearchSmartFrontItem} from '@/api/item/search'
import type {ItemSearchQuery, SearchAggregations} from '@/api/item/search'
import {postApiItemSearchShop} from '@/api/item/shop'
import type {PagedResult} from '@/api/types'
import {system} from '@/platform/system'
import type {SearchArgs, SearchRow} from './context'

type Found = PagedResult<SearchRow> & SearchAggregations

/**
 * A `shopId` of 0 or an empty text counts as no shop.
 */
export const search = (args: SearchArgs): Promise<Found> => (args.shopId ? searchInside : searchMall)(args)

/** Searches one store, or the staff's own mall. */
export const searchInside = (args: SearchArgs): Promise<Found> =>
  args.sortType === 'shop' ? searchShops(args) : postApiItemSearchFrontItem(toServiceArgs(args))

export const searchMall = (args: SearchArgs): Promise<Found> =>
  args.sortType === 'shop' ? searchShops(args) : postApiItemSearchSmartFrontItem(toServiceArgs(args))

/**
 * Unlike the others, this one lists goods whatever the sort type is.
 */
export const searchToSell = (args: SearchArgs): Promise<Found> => postApiDistributeItemSearch(toServiceArgs(args))

function searchShops(args: SearchArgs) {
  // `sortType`, `frontCategoryId` and `inStock` are taken out only to keep them from `rest`, and
  // so from the request.
  const {keyword, pageNo = 1, pageSize = 20, sortType, lat, lon, frontCategoryId, inStock, ...rest} = args
  return postApiItemSearchShop({
    page: {no: pageNo, size: pageSize},
    name: keyword,
    location: {lat: lat ?? null, lon: lon ?? null},
    ...rest,
    platformId: system.getPlatformId(),
    cityId: args.districts?.[1],
    ignoreMerchantId: true,
  })
}

export function toServiceArgs({selectKey, lon, lat, ...args}: SearchArgs): ItemSearchQuery {
  const {attributes, brandIds, campaignId, frontCategoryId, shopIds} = args
  // Each value becomes one text with its group in front. If all groups are empty, the result is an
  // empty list, which is still sent.
  const chosen =
    attributes &&
    Object.entries(attributes).flatMap(([group, values]) =>
      Array.isArray(values) ? values.map((value) => `${group}:${value}`) : [],
    )
  // The defaults apply after the empty values are gone, so a page number of null or '' also
  // becomes 1.
  const {
    pageNo = 1,
    pageSize = 20,
    ...query
  } = withoutEmpty({
    ...args,
    attributes: chosen,
    frontCategoryId: Array.isArray(frontCategoryId) ? frontCategoryId[0] : frontCategoryId,
    campaignId: campaignId ? Number(campaignId) : undefined,
    shopIds: shopIds ? [shopIds].flat() : undefined,
    brandIds: brandIds && [brandIds].flat(),
  })
  return {pageNo, pageSize, geoLocation: {lon, lat}, ...query}
}

type Filled<Value> = Exclude<Value, null | undefined | ''>

/**
 * Drops null, undefined and empty texts, but keeps 0, false and empty lists.
 */
const withoutEmpty = <Args extends object>(args: Args) =>
  Object.fromEntries(Object.entries(args).filter(([, value]) => value != null && value !== '')) as {
    [Key in keyof Args]?: Filled<Args[Key]>
  }
