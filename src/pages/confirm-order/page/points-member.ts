import {getApiItemShopShopQuery} from '@/api/item/shop'
import {withOptionsOfNow} from '@/api/request'
import {queryMemberIntegral} from '@/api/trade/checkout'
import type {PointsMember} from '@/api/trade/checkout'
import type {CheckoutCommonData} from '@/services/checkout'
import {refresh} from '@/services/common-data'

interface Seller {
  shopId?: number | undefined
  merchantId?: number | undefined
}

/**
 * The shop that sells the goods for points. After a change of the way of delivery, that can be another merchant's shop,
 * whose merchant isn't known yet.
 */
export function sellerOf({redirectParams, renderTradeOrderTOList: [order] = []}: CheckoutCommonData): Seller {
  const {shopId: firstId, merchantId} = redirectParams?.pointsMall ?? {}
  const shopId = order?.shopId ?? order?.shop?.id ?? firstId
  return {shopId, merchantId: String(shopId) === String(firstId) ? merchantId : undefined}
}

/** The buyer's member card at that shop, once it is known. The order has to name it. */
export const pointsCardIn = (slot: CheckoutCommonData) => slot.pointsCards?.[String(sellerOf(slot).shopId)]

/** Finds the buyer's member card at a shop, and writes it into the slot. */
export async function getMember({shopId, merchantId}: Seller): Promise<PointsMember | null> {
  const ask = withOptionsOfNow(queryMemberIntegral)
  const shop = merchantId || !shopId ? {merchantId} : await getApiItemShopShopQuery({id: shopId})
  const member = await ask({shopId, merchantId: shop?.merchantId})
  const {areaId, cardNo} = member ?? {}
  await refresh('preOrderCommonData', (now) =>
    // The buyer may be about to order something else by the time of the answer.
    now?.redirectParams?.pointsMall
      ? {...now, pointsCards: {...now.pointsCards, [String(shopId)]: {areaId, cardNo}}}
      : now,
  )
  return member
}
