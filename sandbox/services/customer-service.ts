/*
 * Builds the link that opens a customer-service conversation, with a summary of the order in its
 * query if the shopper asks about one.
 */
import type {CustomerServicePayload} from '@/api/basic/customer-service'
import type {Call, Service} from '../service'

interface Asked extends CustomerServicePayload {
  orderCode?: string
  itemNames?: string[]
  paidAmt?: number | string
  needPayAmt?: number | string
}

/**
 * Gives false for any type but ORDER. A paidAmt of 0 or none makes way for the amount still to be
 * paid.
 */
const subjectOf = ({type, itemNames, orderCode, paidAmt, needPayAmt}: Asked) =>
  type === 'ORDER' && {
    title: itemNames?.join('、') || '我的订单',
    note: `订单 ${orderCode ?? ''}`,
    amount: paidAmt || needPayAmt,
  }

function openConversation({body}: Call<Asked>) {
  // Object.entries(false) is an empty list, so a question without an order gets an empty query.
  // Fields without a value are left out, so 'undefined' never appears in the link.
  const shown = Object.entries(subjectOf(body)).filter(([, value]) => value)
  return {
    url: `/sandbox/web/customer-service?${new URLSearchParams(shown.map(([key, value]) => [key, String(value)]))}`,
  }
}

export const customerService: Service = {
  'POST /api/item/customerService/getSynchronizationInfo': openConversation,
}
