import {sumBy} from 'es-toolkit'
import type {Fen} from '../money'
import type {Data} from '../records'
import type {AfterSale, AfterSaleStage, Order, OrderLine} from '../records/trade'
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

/** The last claim on a line gets the odd fen. */
export function worthOf(data: Data, order: Order, line: OrderLine, quantity: number): Fen {
  if (quantity < quantityLeft(data, order, line)) return Math.floor((line.paid * quantity) / line.quantity)
  return line.paid - sumBy(claimsOn(data, order, line), ({amount}) => amount)
}

/** None of these packs is dearer, so nobody has to pay the difference. */
export function exchangesFor(data: Data, {shopSkuId}: OrderLine) {
  const {shopItem, shopSku} = goodsOf(data, shopSkuId)
  return shopItem.shopSkuIds.filter((id) => data.shopSkus[id].stock > 0 && data.shopSkus[id].price <= shopSku.price)
}

export const isUnsent = ({parcels, steps}: Order) =>
  !parcels.length && !['PENDING_SELF_DELIVER', 'PENDING_USE', 'COMPLETE'].includes(steps.at(-1)?.stage ?? '')
