import {mapValues, sumBy} from 'es-toolkit'
import type {Fen} from '../money'
import type {Data} from '../records'
import type {AfterSale, AfterSaleStage, ClaimedLine, Order, OrderLine, PaidOtherwise} from '../records/trade'
import {goodsOf} from './goods'

// This file works out which goods of an order the buyer has claimed, and which they can still claim. The steps of a
// claim are in after-sale-steps.ts.

const OVER: AfterSaleStage[] = ['REFUND_DONE', 'REVERSE_DONE', 'REVERSE_CLOSE', 'REVERSE_CANCELED']
const IN_VAIN: AfterSaleStage[] = ['REVERSE_CLOSE', 'REVERSE_CANCELED']

export const stageOf = ({steps}: AfterSale) => steps.at(-1)!.stage

export const isOver = (afterSale: AfterSale) => OVER.includes(stageOf(afterSale))

export const isInVain = (afterSale: AfterSale) => IN_VAIN.includes(stageOf(afterSale))

export const afterSalesOf = ({afterSales}: Data, {id}: Order) =>
  Object.values(afterSales).filter(({orderId}) => orderId === id)

export const claimsOf = (data: Data, order: Order) => afterSalesOf(data, order).filter((claim) => !isInVain(claim))

const claimsOn = (data: Data, order: Order, {id}: OrderLine) =>
  claimsOf(data, order).flatMap(({lines}) => lines.filter(({orderLineId}) => orderLineId === id))

export const quantityLeft = (data: Data, order: Order, line: OrderLine) =>
  Math.round((line.quantity - sumBy(claimsOn(data, order, line), ({quantity}) => quantity)) * 1000) / 1000

/** Some refunds leave the goods to the buyer. */
export const isKept = ({type, isReceived}: AfterSale) => type === 'SALE_REFUND' && !!isReceived

/** Whether all goods of the line were sent back, or never came. */
export function isSentBack(data: Data, order: Order, line: OrderLine) {
  const claimed = claimsOf(data, order).flatMap((claim) => (isKept(claim) ? [] : claim.lines))
  const own = claimed.filter(({orderLineId}) => orderLineId === line.id)
  return sumBy(own, ({quantity}) => quantity) >= line.quantity
}

/** What a quantity was paid with. The last claim on a line gets the odd fen. */
export function worthOf(
  data: Data,
  order: Order,
  line: OrderLine,
  quantity: number,
): Pick<ClaimedLine, 'amount' | 'paidOtherwise'> {
  const claims = claimsOn(data, order, line)
  const isLast = quantity >= quantityLeft(data, order, line)
  const shareOf = (paid: Fen, claimed: (claim: ClaimedLine) => Fen) =>
    isLast ? paid - sumBy(claims, claimed) : Math.floor((paid * quantity) / line.quantity)
  return {
    amount: shareOf(line.paid, ({amount}) => amount),
    paidOtherwise: mapValues(line.paidOtherwise, (paid, way) => shareOf(paid, (claim) => claim.paidOtherwise[way])),
  }
}

/** What comes back for the goods of a claim, without the freight. */
export const refundOfGoods = ({amount, lines}: AfterSale) =>
  Math.min(
    amount,
    sumBy(lines, (line) => line.amount),
  )

/** What comes back besides money, if the claim is granted. */
export const returnOf = (order: Order, {type, lines, hasFreight}: Pick<AfterSale, 'type' | 'lines' | 'hasFreight'>) =>
  mapValues(order.paidOtherwise, (paid, way): Fen => {
    if (type === 'SALE_EXCHANGE') return 0
    const sumOf = (rows: {paidOtherwise: PaidOtherwise}[]) => sumBy(rows, ({paidOtherwise}) => paidOtherwise[way])
    return sumOf(lines) + (hasFreight ? paid - sumOf(order.lines) : 0)
  })

export const refundsOf = (data: Data, order: Order) =>
  afterSalesOf(data, order).filter((claim) => stageOf(claim) === 'REFUND_DONE')

/** What has paid for the order besides money, less what has come back. */
export function stillPaid(data: Data, order: Order): PaidOtherwise {
  const returns = refundsOf(data, order).map((claim) => returnOf(order, claim))
  return mapValues(order.paidOtherwise, (paid, way) => paid - sumBy(returns, (back) => back[way]))
}

/** None of these packs is dearer, so nobody has to pay the difference. */
export function exchangesFor(data: Data, {shopSkuId}: OrderLine) {
  const {shopItem, shopSku} = goodsOf(data, shopSkuId)
  return shopItem.shopSkuIds.filter((id) => data.shopSkus[id].stock > 0 && data.shopSkus[id].price <= shopSku.price)
}

export const isUnsent = ({parcels, steps}: Order) =>
  !parcels.length && !['PENDING_SELF_DELIVER', 'PENDING_USE', 'COMPLETE'].includes(steps.at(-1)?.stage ?? '')
