/*
 * Lets a shopper have a courier collect goods that go back in an after-sale. The addresses and the
 * booking start from an after-sale found through ownAfterSale, and its order supplies the
 * shopper's address and the shop. A booking ends in sendBack, which is reached only after the
 * address and the time have been checked.
 */
import type {bookPickup, findPickupHours, findReturnAddresses} from '@/api/trade/courier-pickup'
import {timeInChina} from '@/utils/clock'
import {byId, fail, type CallOf, type Service} from '../service'
import {sendBack} from '../trade/after-sale-steps'
import {ownAfterSale} from './after-sales'

const findAddresses = (call: CallOf<typeof findReturnAddresses>) => {
  const {orderId} = ownAfterSale(call, call.body[0].reverseTradeOrder.id)
  const {address, shopId} = call.data.orders[orderId]
  const shop = call.data.shops[shopId]
  return {
    tradeContract: {selectedAddress: address},
    returnAddress: {
      id: shopId,
      personName: '松果湾售后',
      personPhone: shop.mobile,
      detailAddress: `${shop.address}${shop.detailAddress}`,
    },
  }
}

/**
 * The hours are the same for any address, but one must have been chosen.
 */
function findHours({body: [{address}]}: CallOf<typeof findPickupHours>) {
  if (!address) fail('courier.address.missing', '请选择寄件地址')
  return {msgData: {startTm: '09:00', endTm: '18:00'}}
}

function book(call: CallOf<typeof bookPickup>) {
  const [{reverseTradeOrder, bookTime, sendAddress}] = call.body
  const afterSale = ownAfterSale(call, reverseTradeOrder.id)
  const own = call.data.orders[afterSale.orderId].address
  // The order's own address is accepted as it is. Any other has to be in the user's address book,
  // and byId is called just for that check.
  if (sendAddress.id !== own?.id) byId(call.user.addresses, sendAddress.id)
  const isTime = /^\d{4}-\d\d-\d\d \d\d:00$/.test(bookTime)
  // The first 13 characters hold the date and the hour. With fixed widths, text order is time
  // order: at 12:30 '2026-12-28 11' is too early and '2026-12-28 12' is not.
  if (!isTime || bookTime.slice(0, 13) < timeInChina(call.now).slice(0, 13))
    fail('courier.time.invalid', '请选择上门时间')
  sendBack(afterSale, {mode: 'SF_PICK_UP', carrier: '顺丰速运', bookTime, at: call.now})
  return true
}

export const courierPickup: Service = {
  'POST /api/pellmar/flow/bbc_trade_QueryReverseTradeOrderFlow': findAddresses,
  'POST /api/pellmar/flow/bbc_trade_QueryAndCheckPickupTimeFlow': findHours,
  'POST /api/pellmar/flow/bbc_trade_CreatePickupOrderFlow': book,
}
