/*
 * Renders one line of an order together with the goods bought in it. The goods are looked up by
 * the id of the shop SKU, and the rest comes from the order, its parcels, its vouchers and the
 * campaign of the line. What can still be claimed decides the status and the quantities open to
 * cancelling or returning.
 */
import type {BoughtSku, TradeOrderLine} from '@/api/trade/order'
import {needsPrescription} from '@/utils/medicine'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {Order, OrderLine} from '../records/trade'
import {typesFor} from '../trade/after-sale-steps'
import {goodsOf} from '../trade/goods'
import {lineOffersOf} from '../trade/order-offers'
import {statusOf} from '../trade/orders'
import {claimableQuantity, vouchersOf} from '../trade/vouchers'
import {pictureOf} from './front-item'

export const operations = (codes: string[]) => codes.map((operation) => ({operation}))

export function boughtSku(data: Data, shopSkuId: number): BoughtSku {
  const goods = goodsOf(data, shopSkuId)
  const {product, sku, shopItem, shopSku} = goods
  // These three fields appear twice in the result, on the SKU and on its shopItem, so they are
  // gathered once to stay equal.
  const medicine = {
    medicineType: product.medicineType,
    transportMethod: product.transportMethod,
    isDtp: product.isDtp,
  }
  const image = pictureOf(goods)
  return {
    id: shopSku.id,
    shopId: shopItem.shopId,
    shopItemId: shopItem.id,
    skuName: product.name,
    name: product.name,
    image,
    attributes: sku.attributes,
    businessType: product.businessType,
    marketingUnit: product.unitName,
    adjustStep: product.adjustStep,
    rxFlag: needsPrescription(product.medicineType),
    validMedicalInsuranceItem: !!shopItem.medicalType,
    skuStatusDict: shopSku.skuStatusDict,
    salePrc: toYuan(shopSku.price),
    ...medicine,
    shopItem: {itemName: product.name, itemCode: String(product.itemId), mainImage: image, ...medicine},
  }
}

/** Nothing of these orders is still to be sent. */
const isOver = ({steps, cancelledAt}: Order) =>
  !!cancelledAt || ['PENDING_USE', 'COMPLETE'].includes(steps.at(-1)?.stage ?? '')

export function orderLine(data: Data, order: Order, line: OrderLine): TradeOrderLine {
  // A usualPrice means the buyer paid a member price: it becomes the displayed price, and
  // unitPrice goes to memberPrice. Without it unitPrice is displayed and memberPrice is undefined.
  const {id, shopSkuId, quantity, type, unitPrice, usualPrice, tax, points} = line
  const {product, shop} = goodsOf(data, shopSkuId)
  // A line without a campaign looks up id 0, which must stay unused for campaign to be undefined
  // here.
  const campaign = data.campaigns[line.campaignId ?? 0]
  // What is left goes whole to one side. With 2 left and nothing sent, 2 can be cancelled and 0
  // reversed; once the line is sent or the order is over, it is 0 and 2.
  const left = claimableQuantity(data, order, line)
  // One parcel with some of this line is enough for the whole line to count as sent.
  const isSent = order.parcels.some(({quantities}) => quantities[id])
  // CANCEL_ALL needs both a cancelled order and nothing left to claim; otherwise the line shows
  // the status of its order.
  return {
    id,
    tradeOrderLineCode: `${order.code}-${id}`,
    status: left > 0 || !order.cancelledAt ? statusOf(data, order) : 'CANCEL_ALL',
    businessType: type,
    campaignSubType: campaign?.playType,
    preSaleEventType: campaign && 'preSellPayTypeDict' in campaign ? campaign.preSellPayTypeDict : undefined,
    tradeQty: quantity,
    deliveredQty: isSent ? quantity : 0,
    canReverseQty: isOver(order) || isSent ? left : 0,
    canCancelQty: isOver(order) || isSent ? 0 : left,
    availableReverseTypes: typesFor(data, order, [line]),
    priceInfo: {
      displayUnitAmt: toYuan(usualPrice ?? unitPrice),
      taxAmt: toYuan(tax),
      pointUnitAmt: points && Math.round(points / quantity),
    },
    memberPrice: usualPrice ? toYuan(unitPrice) : undefined,
    shopType: shop.shopType,
    itemBusinessType: product.businessType,
    shopSku: boughtSku(data, shopSkuId),
    operationList: operations(lineOffersOf(data, order, line)),
    tradeOrderLineCoupon: vouchersOf(data, order, line),
  }
}
