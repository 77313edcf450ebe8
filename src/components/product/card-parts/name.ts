import type {FrontItem} from '@/api/item/search'

export const itemNameOf = ({itemName}: FrontItem) => (typeof itemName === 'string' ? itemName : itemName?.default) ?? ''

export const nameOf = (item: FrontItem) => item.name || itemNameOf(item)
