import {useMemo} from 'react'
import type {PageFacts} from '@/design/engine/types'
import {countOr} from './settings'
import {pickedIds, useItemByType} from './use-item-by-type'
import type {ItemSource, PickedItems} from './use-item-by-type'

export interface PickedSettings extends PickedItems {
  /** The shop items of older pages, which don't have the three lists. */
  idsStr?: string
}

/** These fill about one screen. */
const UNKNOWN_COUNT = 6

/** The number of products that a source will probably bring. As many grey cards keep their place. */
export function countExpected({type, idsStr, number, ...lists}: ItemSource) {
  if (type !== 'ITEMS') return countOr(number, UNKNOWN_COUNT)
  const picked = pickedIds(lists, idsStr).flat().length
  return Math.min(picked, countOr(number, picked))
}

/**
 * The products that the operator has picked by hand, at most `limit` of them. `skeletons` is the number of grey cards
 * to show until all three lists have come: a late list would push the others from their places.
 */
export function usePickedItems(settings: PickedSettings, shopInfo: PageFacts['shopInfo'], limit?: number | string) {
  const {SHOP, MERCHANT, VARIETY, idsStr} = settings
  const source = {type: 'ITEMS', SHOP, MERCHANT, VARIETY, idsStr, shopInfo} as const
  const {items: all, isIncomplete, isError, error, refetch} = useItemByType(source)
  const items = useMemo(() => all.slice(0, countOr(limit, all.length)), [all, limit])
  return {items, isError, error, refetch, skeletons: isIncomplete ? countExpected({...source, number: limit}) : 0}
}
