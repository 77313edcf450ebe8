import {useEffect, useEffectEvent, useState} from 'react'
import type {Thing} from '@/api/order-management/goods'
import type {Id} from '@/api/types'
import {forEachShopper} from '@/hooks/pending-changes'
import {getCommonData} from '@/services/common-data'
import {backendNow} from '@/utils/clock'
import {changedSince, groupThings, keepEntered} from './rules'
import type {Goods} from './rules'

/** Later, other packs may lie on the counter, with other batch numbers and trace codes. */
const KEPT_MS = 10 * 60_000

const leftReviewsOf = forEachShopper(() => new Map<Id<'order' | 'parcel'>, {goods: Goods[]; leftAt: number}>())

/**
 * The goods of an order, with what staff enter for them. Staff leave the review to press 规则调整 at the desk. If they soon
 * come back, they find their entries again.
 */
export function useGoods(orderId: Id<'order' | 'parcel'>, things: Thing[]) {
  const [left] = useState(() => leftReviewsOf(getCommonData().user.id))
  const [goods, setGoods] = useState(() => {
    const now = groupThings(things)
    const last = left.get(orderId)
    const isSame = last && backendNow() - last.leftAt < KEPT_MS && !changedSince(last.goods, now).length
    return isSame ? keepEntered(last.goods, now) : now
  })
  const keep = useEffectEvent(() => void left.set(orderId, {goods, leftAt: backendNow()}))
  useEffect(() => () => keep(), [])
  return [goods, setGoods] as const
}
