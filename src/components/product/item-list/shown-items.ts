import type {FrontItem} from '@/api/item/search'
import type {ItemListOptions, ListEntry} from './types'

/** The maximum of items in a list. A text that isn't a number allows none. */
export const limitOf = ({itemNum}: ItemListOptions) => (itemNum ? Math.max(Number(itemNum) || 0, 0) : Infinity)

export const shownItems = (data: readonly ListEntry[], options: ItemListOptions) =>
  data
    .map(toItem)
    .filter(({inventory}) => !options.hideSoldOut || Number(inventory ?? 1) > 0)
    .slice(0, limitOf(options))

function toItem({item, site, ...entry}: ListEntry): FrontItem {
  const own = {...entry, ...item}
  return {...own, shopId: site?.id ?? entry.shopId ?? own.shopId}
}
