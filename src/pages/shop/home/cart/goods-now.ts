import type {ShopItemDynamic} from '@/api/item/product'
import {getItemDynamicInfo} from '@/components/product/dynamic-info'
import {takeOff} from '@/components/product/purchase-list'
import type {PurchaseListEntry} from '@/components/product/purchase-list/stored-list'
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {createStillShown} from '@/services/navigation'
import {backendNow} from '@/utils/clock'
import {getTimestamp} from '@/utils/date'

type Prices = ReturnType<typeof pricesOf> & Pick<ShopItemDynamic, 'shipAmt'>

interface Query {
  shopperId: number
  shopId: number
  lines: Omit<PurchaseListEntry, 'skuQty'>[]
  /** The answers so far, by line. Only lines without one are asked for, or all of them if none is new. */
  known: Map<string, ShopItemDynamic>
  /** The prices that this page was told last, by line. They hold if the next answer gets lost. */
  told: Map<string, Prices>
  longitude: number | undefined
  latitude: number | undefined
}

/** The promotions that also count for goods from a cart. The backend names the members' price only to those who pay it. */
const PROMOTIONS: readonly string[] = [CAMPAIGN_SUB_TYPE.seckill, CAMPAIGN_SUB_TYPE.straightDown, 'MEMBERBENEFITS']

/** What the checkout asks for one piece. Nothing replaces the price that the phone knows if the backend names none. */
function pricesOf({salePrc, hitPromotions, currentTime}: ShopItemDynamic) {
  if (salePrc == null) return {}
  const now = getTimestamp(currentTime ?? backendNow())
  const reduced = (hitPromotions ?? []).flatMap(({playType, playStartTime = 0, payAmount}) =>
    PROMOTIONS.includes(playType) && playStartTime <= now ? (payAmount ?? []) : [],
  )
  return {salePrc, discountPrice: Math.min(salePrc, ...reduced)}
}

/**
 * Finds today's prices of the goods in a store's cart, by SKU, and takes out what has sold out: the store's lists no
 * longer show such goods, so the shopper couldn't take them out.
 */
export async function checkGoods({shopperId, shopId, lines, known, told, ...place}: Query) {
  const isStillShown = createStillShown()
  if (lines.every((line) => known.has(JSON.stringify(line)))) known.clear()
  const answers = await Promise.all(
    lines.map(async (line) => {
      const {shopItemId: skuId, skuName} = line
      const key = JSON.stringify(line)
      const now = known.get(key) ?? (await getItemDynamicInfo({skuId, ...place}, {quiet: true}).catch(() => undefined))
      if (now) {
        known.set(key, now)
        told.set(key, {...told.get(key), ...pricesOf(now), shipAmt: now.shipAmt})
      }
      return {...now, skuId, name: now?.skuName || skuName, prices: told.get(key)}
    }),
  )
  // Goods that merely aren't delivered to this place stay in the cart. The shopper must learn what leaves it.
  const soldOut = answers.filter(
    ({purchaseLimit, inCoveredArea, name}) => purchaseLimit === 0 && inCoveredArea !== false && name,
  )
  if (soldOut.length && (await isStillShown())) {
    await takeOff(
      shopperId,
      soldOut.map(({skuId}) => ({shop: {id: shopId}, skuShopRelation: {id: skuId}})),
    )
    Toast.info(t('shop.cart.soldOut', {names: soldOut.map(({name}) => name).join(t('common.separator'))}))
  }
  return Object.fromEntries(answers.map(({skuId, prices}) => [skuId, prices]))
}
