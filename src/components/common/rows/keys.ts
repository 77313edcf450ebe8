export type Key = string | number

/** A record that has an id or a key. */
export type Keyed = {id: Key} | {key: Key}

type Fields = Partial<Record<'key' | 'id' | 'shopId' | 'defaultSkuId', Key | null>>

/** Two shops can have the same product. */
export function keyOf(row: unknown, index: number): string {
  const {key, id, shopId} = (row ?? {}) as Fields
  return String(key ?? (id != null && shopId != null ? `${shopId}/${id}` : (id ?? index)))
}

/** Names what the buttons in a row act on. If a pack is sold out, the cart button of the same product adds another one. */
export const targetOf = (row: unknown, key: Key) => `${key} ${(row as Fields | null)?.defaultSkuId ?? ''}`

/**
 * If the backend gets a new row between two requests, the last row of the first page comes again on the second. A list
 * shows only one of several rows with the same key. So repeated keys get a number.
 */
export function numberRepeated(keys: readonly string[]) {
  const counts = new Map<string, number>()
  return keys.map((key) => {
    const count = counts.get(key) ?? 0
    counts.set(key, count + 1)
    return count ? `${key} (${count})` : key
  })
}
