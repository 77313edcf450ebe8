const URL_PARTS = /^(?:(?:(https?):)?\/\/([\w.-]+)(?::\d+)?)?(\/[^?#]*)?(\?[^#]*)?(#[^]*)?$/

/** Splits an address or a path into its parts. Any other text gives the path "/". */
export function parseUrl(url = '') {
  const [, protocol = '', hostname = '', pathname = '/', search = '', hash = ''] = URL_PARTS.exec(url) ?? []
  return {protocol, hostname, pathname, search, querystring: search.slice(1), hash, url: pathname + search}
}

/**
 * Reads a query: "a=1&b=2" → {a: '1', b: '2'}. Words that programs write for a missing value, such as "undefined", are
 * left out. So are names that every object has, such as "constructor": looked up in a table, they would find a
 * function.
 */
export function readQuery(query: string): Record<string, string> {
  const says = (text: string) => !/^(undefined|null|NaN|\[object Object\])$/.test(text) && !(text in {})
  return Object.fromEntries([...new URLSearchParams(query)].filter(([, text]) => says(text)))
}

/** Decodes a part of an address. A text such as "75%" isn't encoded, and stays as it is. */
export function decode(text: string) {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** Deletes fields that are empty, 0 or false from the given object itself. */
export function dropEmptyFields<Query extends object>(query: Query) {
  for (const key of Object.keys(query) as (keyof Query)[]) if (!query[key]) delete query[key]
  return query
}

interface SharedItem {
  /** The mall's address, with which all shared links begin. */
  sharePathPrefix: string
  shopItemId?: number | string
  skuId?: number | string
  shopId?: number | string
  userId?: number | string
  categoryId?: number | string
  /** `orderLineId` and `groupId` belong to a group purchase that others may join. */
  orderLineId?: number | string
  groupId?: number | string
}

export function getSharedItemUrl(shared: SharedItem) {
  const {sharePathPrefix, shopItemId, skuId, shopId, userId, categoryId, orderLineId, groupId} = shared
  if (orderLineId) return `${sharePathPrefix}/buyer/group/detail/${orderLineId}?groupId=${groupId}`
  const item = `${sharePathPrefix}/items/${shopItemId}/${skuId}/${shopId}`
  if (!userId) return item
  return `${item}?shareCode=${userId}:${shopItemId}${categoryId ? `&categoryId=${categoryId}` : ''}`
}
