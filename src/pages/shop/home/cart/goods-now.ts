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

interface Query {
  shopperId: number
  shopId: number
  lines: Omit<PurchaseListEntry, 'skuQty'>[]
  /** The last answer about each line. It holds if the next one gets lost. */
  answers: Map<string, ShopItemDynamic>
  /** The lines whose answers are new. Only the others are asked for, or all of them if there are no others. */
  fresh: Set<string>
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
export async function checkGoods({shopperId, shopId, lines, answers, fresh, ...place}: Query) {
  const isStillShown = createStillShown()
  if (lines.every((line) => fresh.has(JSON.stringify(line)))) fresh.clear()
  const goods = await Promise.all(
    lines.map(async (line) => {
      const {shopItemId: skuId, skuName} = line
      const key = JSON.stringify(line)
      const now = !fresh.has(key) && (await getItemDynamicInfo({skuId, ...place}, {quiet: true}).catch(() => undefined))
      if (now) {
        answers.set(key, now)
        fresh.add(key)
      }
      return {...answers.get(key), skuId, name: answers.get(key)?.skuName || skuName}
    }),
  )
  // Goods that merely aren't delivered to this place stay in the cart. The shopper must learn what leaves it.
  const soldOut = goods.filter(
    ({purchaseLimit, inCoveredArea, name}) => purchaseLimit === 0 && inCoveredArea !== false && name,
  )
  if (soldOut.length && (await isStillShown())) {
    await takeOff(
      shopperId,
      soldOut.map(({skuId}) => ({shop: {id: shopId}, skuShopRelation: {id: skuId}})),
    )
    Toast.info(t('shop.cart.soldOut', {names: soldOut.map(({name}) => name).join(t('common.separator'))}))
  }
  return Object.fromEntries(goods.map(({skuId, ...now}) => [skuId, {...pricesOf(now), shipAmt: now.shipAmt}]))
}
