import type {BoughtSku, OrderLineVoucher, TradeOrderLine} from '@/api/trade/order'
import {needsPrescription} from '@/utils/medicine'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {Order, OrderLine} from '../records/trade'
import {DAY} from '../time'
import {quantityLeft} from '../trade/after-sales'
import {typesFor} from '../trade/after-sale-steps'
import {goodsOf} from '../trade/goods'
import {lineOffersOf} from '../trade/order-offers'
import {statusOf} from '../trade/orders'
import {pictureOf} from './front-item'

export const operations = (codes: string[]) => codes.map((operation) => ({operation}))

export function boughtSku(data: Data, shopSkuId: number): BoughtSku {
  const goods = goodsOf(data, shopSkuId)
  const {product, sku, shopItem, shopSku} = goods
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

const isOver = ({steps, cancelledAt}: Order) => !!cancelledAt || steps.at(-1)?.stage === 'COMPLETE'

export function orderLine(data: Data, order: Order, line: OrderLine): TradeOrderLine {
  const {id, shopSkuId, quantity, type, unitPrice, usualPrice, tax, points} = line
  const {product, shop} = goodsOf(data, shopSkuId)
  const campaign = data.campaigns[line.campaignId ?? 0]
  const left = quantityLeft(data, order, line)
  const isSent = order.parcels.some(({quantities}) => quantities[id])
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
    availableReverseTypes: typesFor(data, order),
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

export function vouchersOf(
  data: Data,
  order: Order,
  {id, shopSkuId, quantity}: OrderLine,
): OrderLineVoucher[] | undefined {
  const {product} = goodsOf(data, shopSkuId)
  const since = order.steps.find(({stage}) => stage === 'PENDING_USE')?.at
  if (since === undefined) return undefined
  const cards = Object.values(data.giftCards).filter(({orderLineId}) => orderLineId === id)
  if (cards.length) {
    return cards.map(({id, number, code, ownerId, uses, endAt}) => ({
      id,
      couponCode: number,
      couponsPassword: code,
      isUsed: !!ownerId,
      useTime: uses.at(0)?.at,
      expirationTime: endAt,
    }))
  }
  const usedAt = order.steps.find(({stage}) => stage === 'COMPLETE')?.at
  return Array.from({length: quantity}, (_, index) => ({
    id: id * 100 + index,
    couponCode: String(7_100_000_000 + id * 100 + index),
    couponsPassword: String(((id + index) * 7919) % 1_000_000).padStart(6, '0'),
    isUsed: !!usedAt,
    useTime: usedAt,
    expirationTime: since + (product.serviceExpireDate ?? 90) * DAY,
  }))
}
