import type {TradeOrder, TradeOrderLine} from '@/api/trade/order'
import {hasGoodsLeft} from '@/components/order/line/facts'
import {APPLY_TYPE} from '@/constants/after-sales'
import {NavigationService} from '@/services/navigation'

/** The kinds of after-sale that the buyer can choose from. */
export function claimTypesOf(order: TradeOrder, line?: TradeOrderLine) {
  const types = line?.availableReverseTypes ?? order.availableReverseTypes
  return Object.entries(APPLY_TYPE).filter(([asType]) => types?.includes(asType))
}

/**
 * Claims one line or the whole order. If an order has several lines, the next page asks for which of them, unless a
 * medical insurance has paid: then only all of them can be claimed. Without a kind of after-sale, the backend chooses
 * it.
 */
export function openClaim(order: TradeOrder, line?: TradeOrderLine, asType?: string) {
  const {id: tradeOrderId, tradeOrderLineList, medicalInsuranceOrderPay: isInsured} = order
  if (!line && !isInsured && (tradeOrderLineList ?? []).length > 1) {
    NavigationService.navigate('SelectASItem', {tradeOrderId, asType})
  } else {
    NavigationService.navigate('AsApply', {
      tradeOrderId,
      asType,
      tradeOrderLineId: line ? `${line.id}` : lineIds(order),
    })
  }
}

/**
 * The backend refuses a claim with a line that the store has refunded already. If no line says how much is left, all of
 * them are claimed.
 */
export function lineIds({tradeOrderLineList}: TradeOrder) {
  const all = tradeOrderLineList ?? []
  const left = all.filter(hasGoodsLeft)
  return (left.length ? left : all).map(({id}) => id).join()
}
