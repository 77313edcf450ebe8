import type {FrontItem} from '@/api/item/search'

export const itemNameOf = ({itemName}: FrontItem) => (typeof itemName === 'string' ? itemName : itemName?.default) ?? ''

export const nameOf = (item: FrontItem) => item.name || itemNameOf(item)

/** The name with the size of the pack behind it, unless the merchant has written it there already. */
export function withSpecification(name: string, {specification}: FrontItem) {
  if (!specification || name.endsWith(` ${specification}`)) return name
  // "维生素D3" and "400IU" must not read as a dose of 3400.
  const runsTogether = /[a-z\d]$/i.test(name) && /^[a-z\d]/i.test(specification)
  return `${name}${runsTogether ? ' ' : ''}${specification}`
}
