import {queryMemberIntegral} from '@/api/trade/checkout'
import type {PointsMember} from '@/api/trade/checkout'
import {refresh} from '@/services/common-data'

/** Finds the buyer's member card. The order has to name that card, so it is also written into the slot. */
export async function getMember(shop: {shopId?: number; merchantId?: number}): Promise<PointsMember | null> {
  const member = await queryMemberIntegral(shop)
  const {areaId, cardNo} = member ?? {}
  await refresh('preOrderCommonData', (now) =>
    // The buyer may be about to order something else by the time of the answer.
    now?.redirectParams?.pointsMall ? {...now, pointsCard: {areaId, cardNo}} : now,
  )
  return member
}
