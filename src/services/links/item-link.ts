/** Reads a link's query without decoding its values. */
function parseQueryString(url: string): Record<string, string | undefined> {
  const query = url.split('?')[1]
  return query ? Object.fromEntries(query.split('&').map((pair) => pair.split('=', 2))) : {}
}

/**
 * The parameters of the item's page if the operator's link leads there, and undefined if not. A variety is sold by the
 * link's merchant, or else by `areaMerchantId`. Its page looks for shop and item itself, so both ids are only
 * stand-ins.
 */
export function itemParamsOf(url: string, areaMerchantId?: number | string | null) {
  // The operator's own pages may have paths that begin like "/items" and "/variety".
  const [, shopId, shopItemId] = /^\/items\/(\d+)\/(\d+)\/?([?#]|$)/.exec(url) ?? []
  if (shopItemId) return {shopId: Number(shopId), shopItemId: Number(shopItemId)}

  const {varietyId, merchantId: named} = parseQueryString(url)
  if (!varietyId || !/^\/variety[/?]/.test(url)) return undefined
  const merchantId = named || (areaMerchantId ?? '')
  const share = {shareSource: 'NORMAL_SHARE', shareMerchantId: merchantId, customShareSource: true}
  return {varietyId, merchantId, ...share, shopId: 1, shopItemId: 1}
}
