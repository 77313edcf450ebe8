import {postApiTradeOrderDetail} from '@/api/trade/order'
import {postApiTradeOrderContractQueryForPay} from '@/api/trade/payment'
import type {RequestOptions} from '@/api/types'
import {ORDER_DELIVERY_METHOD} from '@/constants/delivery'
import type {CheckoutCommonData} from '@/services/checkout'

const {pickup} = ORDER_DELIVERY_METHOD

/**
 * What the buyer has chosen with the deposit of a presale. Paying the balance saves these choices again, so it would
 * remove those that the checkout doesn't know.
 */
export async function getDepositChoices(
  tradeContractId: number,
  orderId: number | undefined,
  options: RequestOptions,
): Promise<CheckoutCommonData> {
  const ask = (tradeOrderId: number) => postApiTradeOrderDetail({tradeOrderId}, options)
  let order = orderId ? await ask(orderId) : null
  // A link may lack the order, or name one of another contract. The contract is asked for its order only then, because
  // some backends refuse that for a contract with a single order.
  if (!order || String(order.tradeContractId ?? tradeContractId) !== String(tradeContractId)) {
    const contract = await postApiTradeOrderContractQueryForPay({tradeContractId}, options)
    const [first] = contract?.tradeOrderList ?? [] // A presale is bought by itself, so there is only one.
    order = first ? await ask(first.id) : null
  }
  if (!order) return {}
  const {shop, buyerNote, invoice, fulfillmentType, pickupPhone} = order
  const shopId = String(shop?.id)
  return {
    ...(buyerNote && {buyerNotes: {[shopId]: buyerNote}}),
    ...(invoice && {selectedInvoices: {[shopId]: invoice}}),
    ...(fulfillmentType === pickup && {
      selectedDeliveryMethod: pickup,
      ...(pickupPhone && {pickupMobile: pickupPhone}),
    }),
  }
}
