import type {CustomerServicePayload} from '@/api/basic/customer-service'
import type {Call, Service} from '../service'

interface Asked extends CustomerServicePayload {
  orderCode?: string
  itemNames?: string[]
  paidAmt?: number | string
  needPayAmt?: number | string
  itemName?: string
  shopName?: string
  mainImage?: string
  price?: string
}

/** What the page shows of an order or an item. */
function subjectOf({type, ...asked}: Asked) {
  switch (type) {
    case 'ORDER':
      return {
        title: asked.itemNames?.join('、') || '我的订单',
        note: `订单 ${asked.orderCode ?? ''}`,
        amount: asked.paidAmt || asked.needPayAmt,
      }
    case 'ITEM':
      return {title: asked.itemName, note: asked.shopName, amount: asked.price, picture: asked.mainImage}
  }
}

function openConversation({body}: Call<Asked>) {
  const shown = Object.entries({name: body.nikeName, ...subjectOf(body)}).filter(([, value]) => value)
  return {
    url: `/sandbox/web/customer-service?${new URLSearchParams(shown.map(([key, value]) => [key, String(value)]))}`,
  }
}

export const customerService: Service = {
  'POST /api/item/customerService/getSynchronizationInfo': openConversation,
}
