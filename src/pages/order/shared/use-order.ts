import {isUnanswered, RequestError, withOptionsOfNow} from '@/api/request'
import {postApiTradeOrderDetail} from '@/api/trade/order'
import type {TradeOrder} from '@/api/trade/order'
import {orderLineNameOf, packOf} from '@/components/order/line/facts'
import {useAnswer} from '@/hooks/use-answer'

interface Wanted {
  tradeOrderId: number | undefined
  isArchived: boolean | undefined
}

const isRefused = (error: unknown) => error instanceof RequestError && error.status !== 401 && !isUnanswered(error)

/**
 * Old orders are in an archive, which the backend searches only if it is asked to. Lists tell which orders these are. A
 * link or a prescription only names an order, so it is looked for in both places.
 */
async function findOrder({tradeOrderId, isArchived}: Wanted) {
  if (!tradeOrderId) return null
  const searchArchive = withOptionsOfNow(() => postApiTradeOrderDetail({tradeOrderId, isArchived: true}))
  let refusal: unknown
  try {
    const order = await postApiTradeOrderDetail({tradeOrderId, isArchived})
    if (order || isArchived) return order
  } catch (error) {
    if (isArchived || !isRefused(error)) throw error
    refusal = error
  }
  return searchArchive().catch((error) => {
    throw refusal ?? error // The first reason may be another than a missing order.
  })
}

// The order may have been paid or cancelled on another phone.
export const useOrder = (tradeOrderId: number | undefined, isArchived?: boolean) =>
  useAnswer(findOrder, {tradeOrderId, isArchived}, {isLive: true})

/** `kind` is the `businessType` of the product that was bought as a code, and `product` its name and pack. */
export const vouchersOf = ({tradeOrderLineList}: TradeOrder) =>
  tradeOrderLineList?.flatMap((line) => {
    const about = {kind: line.shopSku?.businessType, product: `${orderLineNameOf(line)} ${packOf(line) ?? ''}`.trim()}
    return line.tradeOrderLineCoupon?.map((voucher) => ({...voucher, ...about})) ?? []
  }) ?? []
