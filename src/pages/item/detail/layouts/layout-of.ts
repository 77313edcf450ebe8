import type {ItemInfo} from '../data/records'
import {ITEM_STATUS_DICT, ITEM_TYPE_MAP, STATUS_DICT} from '../data/vocabulary'

export function layoutOf({status, itemStatus, itemType}: Pick<ItemInfo, 'status' | 'itemStatus' | 'itemType'>) {
  if (status !== STATUS_DICT.onShelf || itemStatus !== ITEM_STATUS_DICT.created) return 'missing'
  return itemType === ITEM_TYPE_MAP.gift ? 'gift' : 'item'
}
