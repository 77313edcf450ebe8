import type {TradeOrder, TradeOrderLine} from '@/api/trade/order'
import {APPLY_TYPE} from '@/constants/after-sales'
import {NavigationService} from '@/services/navigation'

/** The kinds of after-sale that the buyer can choose from. */
export function claimTypesOf(order: TradeOrder, line?: TradeOrderLine) {
  const types = line?.availableReverseTypes ?? order.availableReverseTypes
  return Object.entries(APPLY_TYPE).filter(([asType]) => types?.includes(asType))
}

/**
 * Claims one line or the whole order. If an order has several lines, the next page asks for which of them. Without a
 * kind of after-sale, the backend chooses it.
 */
export function openClaim({id: tradeOrderId, tradeOrderLineList}: TradeOrder, line?: TradeOrderLine, asType?: string) {
  const lines = line ? [line] : (tradeOrderLineList ?? [])
  if (lines.length > 1) NavigationService.navigate('SelectASItem', {tradeOrderId, asType})
  else NavigationService.navigate('AsApply', {tradeOrderId, asType, tradeOrderLineId: lines.map(({id}) => id).join()})
}
