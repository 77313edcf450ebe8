/*
 * Picks the layout by availability before type, so a frozen gift is "missing" and not "gift".
 */
import type {ItemInfo} from '../data/records'
import {ITEM_TYPE_MAP} from '../data/vocabulary'

export function layoutOf({status, itemStatus, itemType}: Pick<ItemInfo, 'status' | 'itemStatus' | 'itemType'>) {
  if (status === 'OFF_SHELF' || itemStatus === 'FROZEN') return 'missing'
  return itemType === ITEM_TYPE_MAP.gift ? 'gift' : 'item'
}
