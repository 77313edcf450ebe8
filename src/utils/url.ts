const URL_PARTS = /^(?:(?:(https?):)?\/\/([\w.-]+)(?::\d+)?)?(\/[^?#]*)?(\?[^#]*)?(#[^]*)?$/

/** Takes an address or a path apart. A text that is neither gives the path "/". */
export function parseUrl(url = '') {
  const [, protocol = '', hostname = '', pathname = '/', search = '', hash = ''] = URL_PARTS.exec(url) ?? []
  return {protocol, hostname, pathname, search, querystring: search.slice(1), hash, url: pathname + search}
}

/**
 * What a link says: "a=1&b=2" → {a: '1', b: '2'}. Left out are words that a program writes for a missing value, such as
 * "undefined", and those that every record knows, such as "constructor": looked up in a table, they would find a function.
 */
export function readQuery(query: string): Record<string, string> {
  const says = (text: string) => !/^(undefined|null|NaN|\[object Object\])$/.test(text) && !(text in {})
  return Object.fromEntries([...new URLSearchParams(query)].filter(([, text]) => says(text)))
}

/** Removes what is empty, 0 or false from a query, in place. */
export function dropEmptyFields<Query extends object>(query: Query) {
  for (const key of Object.keys(query) as (keyof Query)[]) if (!query[key]) delete query[key]
  return query
}

interface SharedItem {
  /** The mall's address in front of all shared links. */
  sharePathPrefix: string
  shopItemId?: number | string
  skuId?: number | string
  shopId?: number | string
  /** Who shares it. */
  userId?: number | string
  categoryId?: number | string
  /** Both only for a group purchase that others may join. */
  orderLineId?: number | string
  groupId?: number | string
}

/** The link behind the QR code of a shared item or group purchase. */
export function getSharedItemUrl(shared: SharedItem) {
  const {sharePathPrefix, shopItemId, skuId, shopId, userId, categoryId, orderLineId, groupId} = shared
  if (orderLineId) return `${sharePathPrefix}/buyer/group/detail/${orderLineId}?groupId=${groupId}`
  const item = `${sharePathPrefix}/items/${shopItemId}/${skuId}/${shopId}`
  if (!userId) return item
  return `${item}?shareCode=${userId}:${shopItemId}${categoryId ? `&categoryId=${categoryId}` : ''}`
}
