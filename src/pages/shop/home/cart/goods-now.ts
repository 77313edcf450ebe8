import type {ShopItemDynamic} from '@/api/item/product'
import type {RequestError} from '@/api/request'
import {getItemDynamicInfo} from '@/components/product/dynamic-info'
import {takeOff} from '@/components/product/purchase-list'
import type {PurchaseListEntry} from '@/components/product/purchase-list/stored-list'
import {CAMPAIGN_SUB_TYPE} from '@/constants/campaign'
import {Toast} from '@/kit/toast'
import {t} from '@/services/intl'
import {createStillShown} from '@/services/navigation'
import {backendNow} from '@/utils/clock'
import {getTimestamp} from '@/utils/date'

type Line = Omit<PurchaseListEntry, 'skuQty'>

const MEMBER_BENEFITS = 'MEMBERBENEFITS'

/** The promotions that also count for goods from a cart. The backend names the members' price only to those who pay it. */
const PROMOTIONS: readonly string[] = [CAMPAIGN_SUB_TYPE.seckill, CAMPAIGN_SUB_TYPE.straightDown, MEMBER_BENEFITS]

/** What the checkout asks for one piece. Nothing replaces the price that the phone knows if the backend names none. */
function pricesOf({salePrc, shipAmt, hitPromotions, currentTime}: ShopItemDynamic) {
  if (salePrc == null) return {shipAmt}
  const now = getTimestamp(currentTime ?? backendNow())
  const reduced = (hitPromotions ?? []).flatMap(({playType, playStartTime = 0, payAmount}) => {
    if (!PROMOTIONS.includes(playType) || playStartTime > now) return []
    // A flash sale can give goods away, but a members' price of 0 means that there is none.
    if (playType === MEMBER_BENEFITS && payAmount === 0) return []
    return payAmount ?? []
  })
  return {shipAmt, salePrc, discountPrice: Math.min(salePrc, ...reduced)}
}

/**
 * `findPrices` finds today's prices of the goods in a store's cart, by SKU. It takes out what was deleted or has sold
 * out: the store's lists no longer show such goods, so the shopper couldn't take them out.
 */
export function createGoodsCheck(shopperId: number, shopId: number) {
  /** The last answer about each line. It holds if the next one gets lost. */
  const prices = new Map<string, ReturnType<typeof pricesOf>>()
  /** What was asked, by line and place, and whether it was answered. */
  const asked = new Map<string, boolean>()

  async function findPrices({lines, ...place}: {lines: Line[]; longitude?: number; latitude?: number}) {
    const isStillShown = createStillShown()
    const keyOf = (line: Line) => JSON.stringify([line, place])
    // A new line asks only for its own price. If nothing is new, all prices may have changed.
    if (lines.every((line) => asked.has(keyOf(line)))) asked.clear()

    const check = async (line: Line) => {
      asked.set(keyOf(line), false)
      try {
        const now = await getItemDynamicInfo({skuId: line.shopItemId, ...place}, {quiet: true})
        asked.set(keyOf(line), true)
        prices.set(JSON.stringify(line), {...prices.get(JSON.stringify(line)), ...pricesOf(now)})
        // Goods that merely aren't delivered to this place stay in the cart.
        return now.purchaseLimit === 0 && now.inCoveredArea !== false ? [{skuName: now.skuName, ...line}] : []
      } catch (error) {
        return (error as RequestError).code === 'data.not.found' ? [line] : []
      }
    }
    const gone = (await Promise.all(lines.filter((line) => !asked.get(keyOf(line))).map(check))).flat()
    // The shopper must learn what leaves the cart.
    if (gone.length && (await isStillShown())) {
      const goods = gone.map(({shopItemId: id}) => ({shop: {id: shopId}, skuShopRelation: {id}}))
      await takeOff(shopperId, goods)
      const names = gone.map(({skuName}) => skuName || t('shop.basic.item')).join(t('common.separator'))
      Toast.info(t('shop.cart.soldOut', {names}))
    }
    return Object.fromEntries(lines.map((line) => [line.shopItemId, prices.get(JSON.stringify(line))]))
  }
  return {findPrices, forget: () => asked.clear()}
}
