/** Values stay as they stand in the link: nothing is decoded. */
function parseQueryString(url: string): Record<string, string | undefined> {
  const query = url.split('?')[1]
  return query ? Object.fromEntries(query.split('&').map((pair) => pair.split('=', 2))) : {}
}

/**
 * The parameters of the item's page, if the operator's link leads there. A variety is sold by the link's merchant, else
 * by `areaMerchantId`; the page finds its shop and item, for which two ones stand in.
 */
export function itemParamsOf(url: string, areaMerchantId?: number | string | null) {
  // Pages of the operator's own may have names that begin like these two.
  const [, shopId, shopItemId] = /^\/items\/(\d+)\/(\d+)\/?([?#]|$)/.exec(url) ?? []
  if (shopItemId) return {shopId: Number(shopId), shopItemId: Number(shopItemId)}

  const {varietyId, merchantId: named} = parseQueryString(url)
  if (!varietyId || !/^\/variety[/?]/.test(url)) return undefined
  const merchantId = named || (areaMerchantId ?? '')
  const share = {shareSource: 'NORMAL_SHARE', shareMerchantId: merchantId, customShareSource: true}
  return {varietyId, merchantId, ...share, shopId: 1, shopItemId: 1}
}
