import type {OmsOrderLine} from '@/api/order-management/orders'
import {t} from '@/services/intl'
import type {DeskRecord} from './search-desk'

/** The goods of an order, or of an after-sale with their refunds. Each kind has its own codes. */
export function linesOf(order: DeskRecord) {
  if (order.kind === 'paper') return [] // A prescription on paper names no goods.
  if (order.kind === 'after-sale') {
    return (order.reverseApplyLines ?? []).map((line) => ({
      ...seen(line),
      codes: [
        t('orderManagement.goods.platformCode', {code: line.itemPlatformCode ?? ''}),
        t('orderManagement.goods.omsCode', {code: line.itemPosCode ?? ''}),
      ],
      price: line.applyRefundAmt?.value,
      quantity: line.applyReturnQty,
    }))
  }
  const isParcel = order.kind === 'parcel'
  return ((isParcel ? order.allotOrderLineBOList : order.fulfilmentOrderLineBOList) ?? []).map((line) => ({
    ...seen(line),
    codes: [
      t('orderManagement.goods.barcode', {code: line.material?.bizBarcode ?? ''}),
      t('orderManagement.goods.code', {code: (isParcel ? line.material?.thingCode : line.skuOMSCode) ?? ''}),
    ],
    price: line.originPrice?.value,
    quantity: line.dealQty,
  }))
}

export type GoodsLine = ReturnType<typeof linesOf>[number]

const seen = ({id, itemImage: image, itemName: name}: OmsOrderLine) => ({id, image, name})
