import {formatUrl} from '@/utils/url'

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
  if (url.startsWith('/variety')) {
    const {varietyId, merchantId: named} = parseQueryString(url)
    const merchantId = named || (areaMerchantId ?? '')
    const share = {shareSource: 'NORMAL_SHARE', shareMerchantId: merchantId, customShareSource: true}
    return {varietyId, merchantId, ...share, shopId: 1, shopItemId: 1}
  }
  if (!url.startsWith('/items')) return undefined
  const [, , shopId, shopItemId] = formatUrl(url).pathname.split('/')
  return {shopId: Number(shopId), shopItemId: Number(shopItemId)}
}
