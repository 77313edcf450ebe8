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
import type {Shopper, Wish} from './item-requests'

/** Picked by hand: ids of shop items, merchant items and varieties, each joined by commas. */
export interface PickedItems {
  SHOP?: string
  MERCHANT?: string
  VARIETY?: string
}

type ItemSourceType = 'ITEMS' | 'PLAN' | 'RECOMMEND' | 'INTELLIGENT'

export interface ItemSource extends PickedItems, Pick<PageFacts, 'shopInfo'> {
  type: ItemSourceType
  /** RECOMMEND: the list's id. ITEMS: shop items, as pages named them before the three lists; it counts while those are empty. */
  idsStr?: string
  launchScheduleId?: number | string
  number?: number | string
  inStock?: boolean
}

export interface ItemAnswer {
  /** Of ITEMS: the shop items, then the merchant items, then the varieties. The same array for as long as they are the same. */
  items: FrontItem[]
  /** Something was asked, and nothing has come yet: keep the place free. */
  isPending: boolean
  /** One of the lists is still to come, though others may be there. */
  isIncomplete: boolean
  /** `items` answer the last source, and stand in until the new one is answered. */
  isOutdated: boolean
  /** The newest request has failed. */
  isError: boolean
  /** Asks again for what has failed. */
  refetch(): void
}

/** The products of a widget, for the shopper's place. A return to the screen doesn't ask again. */
export function useItemByType(source: ItemSource): ItemAnswer {
  const {shopper, isNamingPlace} = useShopper(source)
  const wishes = wishesOf(source)
  // The search goes by the codes of the place, which come a moment after the place itself.
  const lacksCodes = source.type === 'INTELLIGENT' && !shopper.districts?.length
  const answers = [
    useList(lacksCodes ? undefined : wishes[0], shopper),
    useList(wishes[1], shopper),
    useList(wishes[2], shopper),
  ]

  // For another place the same source keeps its lists until new ones come, and also if those fail.
  const key = JSON.stringify([wishes, shopper.shopId])
  const last = useRef<{key: string; lists: (FrontItem[] | undefined)[]}>({key, lists: []})
  const kept = last.current.key === key ? last.current.lists : []
  const lists = answers.map(({list}, at) => list ?? kept[at])

  const isAwaited = lacksCodes ? isNamingPlace && !lists[0] : answers.some(({isAsked}, at) => isAsked && !lists[at])
  const standsIn = isAwaited && !lists.some(Boolean)
  const shown = standsIn ? last.current : {key, lists}
  useEffect(() => void (last.current = shown))

  const items = useSame(shown.lists.flatMap((list) => list ?? []))
  return {
    items,
    isPending: isAwaited && !items.length,
    isIncomplete: isAwaited,
    isOutdated: standsIn && items.length > 0,
    isError: answers.some(({isError}) => isError),
    refetch: () => answers.forEach(({isError, refetch}) => isError && void refetch()),
  }
}

/** One for each request. */
function wishesOf({type, SHOP, MERCHANT, VARIETY, idsStr, launchScheduleId, number, inStock}: ItemSource) {
  const picked = (by: 'ids' | 'itemIds' | 'varietyIds', ids?: string): Wish | undefined =>
    ids ? {type: 'ITEMS', by, ids: String(ids).split(',')} : undefined
  const wishes: Record<string, (Wish | undefined)[] | undefined> = {
    ITEMS: [
      picked('ids', SHOP || MERCHANT || VARIETY ? SHOP : idsStr),
      picked('itemIds', MERCHANT),
      picked('varietyIds', VARIETY),
    ],
    PLAN: launchScheduleId ? [{type: 'PLAN', launchScheduleId}] : [],
    RECOMMEND: idsStr ? [{type: 'RECOMMEND', recommendId: idsStr, itemSize: number}] : [],
    INTELLIGENT: [{type: 'INTELLIGENT', pageSize: Number(number) || 20, inStock}],
  }
  return wishes[type] ?? []
}

function useList(wish: Wish | undefined, shopper: Shopper) {
  const payload = {wish: wish!, shopper}
  const {data, isError, refetch} = useAnswer(wish ? getItems : null, payload, {once: true, exact: true})
  return {list: data ?? undefined, isAsked: !!wish && !isError, isError, refetch}
}

function useShopper({type, shopInfo}: ItemSource) {
  const {location, loading} = useCommonPosition()
  const {merchantInfo, user} = useCommonData()
  const {routeName} = useCurrentRoute()
  const {domain, withLoc} = useRouteParams()
  // Many phones can't name their place. As in a search, the codes of the home town stand in then.
  const hasNoCodes = !loading && !location.addressComponent?.adcode
  const districts = location.districts ?? (hasNoCodes ? DEFAULT_DISTRICTS : undefined)
  const shopper: Shopper = {
    longitude: location.longitude,
    latitude: location.latitude,
    districts: type === 'INTELLIGENT' ? districts : undefined, // they come late, and would have the others ask twice
    merchantId: merchantInfo.merchantId,
    merchantIds: merchantInfo.merchantIds,
    isRecommending: user.extra?.enableAutoRecommend !== 'false',
    isOnHome: routeName === 'Home' || routeName === 'AliasHome',
    isShop: !!shopInfo,
    shopId: shopInfo?.id,
    domain: domain ? String(domain) : undefined,
    withLoc: !!withLoc && withLoc !== 'false', // a link brings it as a text
  }
  return {shopper, isNamingPlace: loading}
}
