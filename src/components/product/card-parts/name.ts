/*
 * Finds a product's name, where an empty `name` also falls back to `itemName`.
 */
import type {FrontItem} from '@/api/item/search'

type Named = Pick<FrontItem, 'name' | 'itemName'>

export const itemNameOf = ({itemName}: Named) => (typeof itemName === 'string' ? itemName : itemName?.default) ?? ''

export const productNameOf = (item: Named) => item.name || itemNameOf(item)
