import {useEffect, useRef} from 'react'
import type {FrontItem} from '@/api/item/search'
import {DEFAULT_DISTRICTS} from '@/constants/address'
import type {PageFacts} from '@/design/engine/types'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonPosition} from '@/hooks/use-common-position'
import {useCurrentRoute} from '@/hooks/use-current-route'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSame} from '@/hooks/use-same'
import {useCommonData} from '@/services/common-data'
import {getItems} from './item-requests'
import type {Shopper, ItemRequest} from './item-requests'

/** Goods that the operator has picked by hand: ids of shop items, merchant items and varieties, joined by commas. */
export interface PickedItems {
  SHOP?: string
  MERCHANT?: string
  VARIETY?: string
}

/** The page designer has also stored empty lists as [], 0 or false. */
const idsOf = (setting: unknown) => (setting ? String(setting).split(',').filter(Boolean) : [])

/**
 * The ids of the shop items, of the merchant items and of the varieties. `older` holds the shop items of older pages, and
 * counts only if the three lists are empty.
 */
export function pickedIds({SHOP, MERCHANT, VARIETY}: PickedItems, older?: string) {
  const lists = [idsOf(SHOP), idsOf(MERCHANT), idsOf(VARIETY)]
  return lists.some(({length}) => length) ? lists : [idsOf(older), [], []]
}

type ItemSourceType = 'ITEMS' | 'PLAN' | 'RECOMMEND' | 'INTELLIGENT'

export interface ItemSource extends PickedItems, Pick<PageFacts, 'shopInfo'> {
  type: ItemSourceType
  /**
   * For RECOMMEND, this is the id of the list. For ITEMS, it holds the shop items of older pages, and is used only if
   * the three lists are empty.
   */
  idsStr?: string
  launchScheduleId?: number | string
  number?: number | string
  inStock?: boolean
}

export interface ItemAnswer {
  /**
   * For ITEMS: first the shop items, then the merchant items, then the varieties. The array stays the same object while
   * the goods are the same.
   */
  items: FrontItem[]
  /** The first goods are still loading. Their place should be kept free. */
  isPending: boolean
  /** One of the lists hasn't come yet, though others may have. */
  isIncomplete: boolean
  /** `items` belong to the last source, and stay until the new ones have come. */
  isOutdated: boolean
  isError: boolean
  error: unknown
  /** Repeats only the requests that have failed. */
  refetch(): void
}

/** The products of a widget at the shopper's place. A return to the screen doesn't request them again. */
export function useItemByType(source: ItemSource): ItemAnswer {
  const {shopper, isLocating} = useShopper(source)
  const requests = requestsOf(source)
  // The search needs the area codes of the place, which come a moment after its coordinates.
  const lacksCodes = source.type === 'INTELLIGENT' && !shopper.districts?.length
  const answers = [
    useList(lacksCodes ? undefined : requests[0], shopper),
    useList(requests[1], shopper),
    useList(requests[2], shopper),
  ]

  // When the place changes, the same source keeps its lists until new ones have come, even if their requests fail.
  const key = JSON.stringify([requests, shopper.shopId])
  const last = useRef<{key: string; lists: (FrontItem[] | undefined)[]}>({key, lists: []})
  const kept = last.current.key === key ? last.current.lists : []
  const lists = answers.map(({list}, at) => list ?? kept[at])

  const isAwaited = lacksCodes ? isLocating && !lists[0] : answers.some(({isAsked}, at) => isAsked && !lists[at])
  const showsLast = isAwaited && !lists.some(Boolean)
  const shown = showsLast ? last.current : {key, lists}
  useEffect(() => void (last.current = shown))

  const items = useSame(shown.lists.flatMap((list) => list ?? []))
  return {
    items,
    isPending: isAwaited && !items.length,
    isIncomplete: isAwaited,
    isOutdated: showsLast && items.length > 0,
    isError: answers.some(({isError}) => isError),
    error: answers.find(({isError}) => isError)?.error,
    refetch: () => answers.forEach(({isError, refetch}) => isError && void refetch()),
  }
}

const PICKED_BY = ['ids', 'itemIds', 'varietyIds'] as const

function requestsOf({type, idsStr, launchScheduleId, number, inStock, ...picked}: ItemSource) {
  const requests: Record<string, (ItemRequest | undefined)[] | undefined> = {
    ITEMS: pickedIds(picked, idsStr).map((ids, at) =>
      ids.length ? {type: 'ITEMS', by: PICKED_BY[at], ids} : undefined,
    ),
    PLAN: launchScheduleId ? [{type: 'PLAN', launchScheduleId}] : [],
    RECOMMEND: idsStr ? [{type: 'RECOMMEND', recommendId: idsStr, itemSize: number}] : [],
    INTELLIGENT: [{type: 'INTELLIGENT', pageSize: Number(number) || 20, inStock}],
  }
  return requests[type] ?? []
}

function useList(request: ItemRequest | undefined, shopper: Shopper) {
  const payload = {request: request!, shopper}
  const {data, isError, error, refetch} = useAnswer(request ? getItems : null, payload, {
    once: 'half-hourly',
    exact: true,
  })
  return {list: data ?? undefined, isAsked: !!request && !isError, isError, error, refetch}
}

function useShopper({type, shopInfo}: ItemSource) {
  const {location, loading} = useCommonPosition()
  const {merchantInfo, user} = useCommonData()
  const {routeName} = useCurrentRoute()
  const {domain, withLoc} = useRouteParams()
  // Many phones can't find the area codes of their place. Then those of the default place are used, as in a search.
  const hasNoCodes = !loading && !location.addressComponent?.adcode
  const districts = location.districts ?? (hasNoCodes ? DEFAULT_DISTRICTS : undefined)
  const shopper: Shopper = {
    longitude: location.longitude,
    latitude: location.latitude,
    // Only the intelligent search needs the area codes. They come late, and would repeat the requests of the other
    // sources.
    districts: type === 'INTELLIGENT' ? districts : undefined,
    merchantId: merchantInfo.merchantId,
    merchantIds: merchantInfo.merchantIds,
    isRecommending: user.extra?.enableAutoRecommend !== 'false',
    isOnHome: routeName === 'Home' || routeName === 'AliasHome',
    isShop: !!shopInfo,
    shopId: shopInfo?.id,
    domain: domain ? String(domain) : undefined,
    withLoc: !!withLoc && withLoc !== 'false', // A link has this value as a text.
  }
  return {shopper, isLocating: loading}
}
