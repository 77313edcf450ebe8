import {useMemo} from 'react'
import type {PageFacts} from '@/design/engine/types'
import {countOr} from './settings'
import {useItemByType} from './use-item-by-type'
import type {ItemSource, PickedItems} from './use-item-by-type'

export interface PickedSettings extends PickedItems {
  /** Shop items, as pages named them before the three lists. */
  idsStr?: string
}

const countIds = (ids?: string) => (ids ? String(ids).split(',').length : 0)

/** About a screen of cards. */
const UNKNOWN_COUNT = 6

/** How many products a source will probably bring: so many grey cards keep their place. */
export function countExpected({type, SHOP, MERCHANT, VARIETY, idsStr, number}: ItemSource) {
  if (type !== 'ITEMS') return countOr(number, UNKNOWN_COUNT)
  const picked = countIds(SHOP) + countIds(MERCHANT) + countIds(VARIETY) || countIds(idsStr)
  return Math.min(picked, countOr(number, picked))
}

/**
 * The products that the operator has picked by hand, at most `limit` of them. Until all three lists are there, `skeletons`
 * grey cards stand for them: else a late list would push the others from their places.
 */
export function usePickedItems(settings: PickedSettings, shopInfo: PageFacts['shopInfo'], limit?: number | string) {
  const {SHOP, MERCHANT, VARIETY, idsStr} = settings
  const source = {type: 'ITEMS', SHOP, MERCHANT, VARIETY, idsStr, shopInfo} as const
  const {items: all, isIncomplete, isError, refetch} = useItemByType(source)
  const items = useMemo(() => all.slice(0, countOr(limit, all.length)), [all, limit])
  return {items, isError, refetch, skeletons: isIncomplete ? countExpected({...source, number: limit}) : 0}
}
