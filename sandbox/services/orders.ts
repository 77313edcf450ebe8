/*
 * Answers the buyer's requests about orders: listing, showing, cancelling, deleting, buying again
 * and changing the address. A handler for one order first fetches it through the ownership check,
 * and those that alter a paid or finished order then ask whether it still offers the operation,
 * before anything is written. Changes are made directly on the records in data, so a refusal has
 * to come before the first write. The answers for the app are built afresh from these records by
 * orderView. The parcels service shares the ownership and offer checks.
 */
import {orderBy, sumBy} from 'es-toolkit'
import type {postApiTradeOrderDetail, postApiTradeOrderModifyAddress, postApiTradeOrderPage} from '@/api/trade/order'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {Order} from '../records/trade'
import {byId, fail, newId, page, type Call, type CallOf, type Service} from '../service'
import {cancelPaid} from '../trade/after-sale-steps'
import {cancelUnpaid} from '../trade/contracts'
import {goodsOf, isOnSale} from '../trade/goods'
import {paidByInsurance} from '../trade/medical-insurance'
import {isBought, isInTab, offersOf} from '../trade/order-offers'
import {orderedAt, wake} from '../trade/orders'
import {orderView} from '../views/order'

type Caller = Pick<Call<unknown>, 'data' | 'user'>

/**
 * An order that is missing, deleted or owned by someone else gets the same refusal, so the answer
 * doesn't tell which it was. The id may be text from a query or a number from a body.
 */
export function ownOrder({data, user}: Caller, id: unknown) {
  const order = data.orders[Number(id)]
  // For a missing order the left side compares undefined with the profile's id and already
  // refuses, so isDeleted is never read from undefined.
  if (order?.userId !== user.profile.id || order.isDeleted) fail('trade.order.unknown', '没有找到这笔订单')
  return order
}

/** Old orders and after-sales are kept in an archive, where they are found only if the app asks for it. */
export function checkArchive({archivedAt}: {archivedAt?: number}, isArchived = false) {
  // Both sides are booleans, so this refuses in both directions: an archived record without the
  // flag, and a current one with it.
  if (!!archivedAt !== isArchived) fail('trade.order.unknown', '没有找到这笔订单')
}

function ownContract({data, user}: Caller, id: unknown) {
  const contract = data.contracts[Number(id)]
  return contract?.userId === user.profile.id ? contract : fail('trade.order.unknown', '没有找到这笔订单')
}

/**
 * The offers are worked out at the time of the call, so a button that the app drew earlier doesn't
 * count. Call this before changing the order.
 */
export function checkOffer({data, now}: Call<unknown>, order: Order, operation: string) {
  if (!offersOf(data, order, now).includes(operation)) {
    fail('trade.order.changed', '订单状态已变化，请刷新后再试')
  }
}

/**
 * Newest orders come first, and the higher id wins between equal times. The in-house mall sees
 * only in-house orders, while elsewhere both kinds are listed.
 */
export const ownOrders = ({data, user, mall}: Pick<Call<unknown>, 'data' | 'user' | 'mall'>) =>
  orderBy(
    Object.values(data.orders).filter(
      ({userId, isDeleted, isInHouse}) =>
        userId === user.profile.id && !isDeleted && (mall !== 'in-house' || isInHouse),
    ),
    [(order) => orderedAt(data, order), 'id'],
    ['desc', 'desc'],
  )

/**
 * The parts are joined by spaces, so that the end of one doesn't run into the next. A search can
 * match the order's code, its shop or any of its products.
 */
export const searchTextOf = (data: Data, {code, shopId, lines}: Order) =>
  [code, data.shops[shopId].name, ...lines.map(({shopSkuId}) => goodsOf(data, shopSkuId).product.name)].join(' ')

function findOrders(call: CallOf<typeof postApiTradeOrderPage>) {
  const {data, body, now} = call
  // Without a search word this is empty, and since every text includes the empty string, nothing
  // is filtered out.
  const word = body.fuzzyValue?.value ?? ''
  // The double negations make a missing flag equal to false, so a request without isArchived gets
  // only orders that are not archived.
  const found = ownOrders(call).filter(
    (order) =>
      !!order.archivedAt === !!body.isArchived &&
      !!order.platform === !!body.nonCurrentSalesPlatform &&
      isInTab(data, order, body.searchStatus?.value ?? 'ALL_ORDER') &&
      searchTextOf(data, order).includes(word),
  )
  return page(found, body, (order) => orderView(data, order, now))
}

/** A buyer who has just deleted an order can still open its page, which says so. */
function findOrder(call: CallOf<typeof postApiTradeOrderDetail>) {
  const {data, user, body, now} = call
  const known = data.orders[body.tradeOrderId]
  const isOwnDeleted = known?.isDeleted && known.userId === user.profile.id
  // ownOrder refuses deleted orders, so the buyer's own deleted one has to bypass it. Everything
  // else still goes through the usual check.
  const order = isOwnDeleted ? known : ownOrder(call, body.tradeOrderId)
  checkArchive(order, body.isArchived)
  return orderView(data, order, now)
}

/** The app also asks for a contract that may never have been made. A refusal wouldn't tell that there is none. */
function findContract(call: Call<unknown>) {
  const {data, user, query, now} = call
  const contract = data.contracts[Number(query.tradeContractId)]
  // Another user's contract gets the same empty answer as one that doesn't exist.
  if (contract?.userId !== user.profile.id) return {tradeOrderList: [], needPayAmt: 0}
  const orders = contract.orderIds.map((id) => data.orders[id])
  return {
    tradeOrderList: orders.map((order) => orderView(data, order, now)),
    needPayAmt: toYuan(sumBy(orders, ({total}) => total) - paidByInsurance(data, contract)),
  }
}

/**
 * Works on a contract, which can hold several orders, rather than on a single order.
 */
function cancel(call: Call<unknown>) {
  cancelUnpaid(call.data, ownContract(call, call.query.tradeContractId), call.now)
  return true
}

function cancelAfterPayment(call: Call<unknown>) {
  const order = ownOrder(call, call.query.tradeOrderId)
  checkOffer(call, order, 'buyerCancelAfterPay')
  cancelPaid(call.data, order, call.now)
  return true
}

function remove(call: Call<unknown>) {
  const order = ownOrder(call, call.query.tradeOrderId)
  checkOffer(call, order, 'deleteOrder')
  // The record stays in data: ownOrder and ownOrders hide it from now on, but findOrder can still
  // show it to its owner.
  order.isDeleted = true
  return true
}

function buyAgain(call: Call<unknown>) {
  const {data, user} = call
  const order = ownOrder(call, call.query.tradeOrderId)
  checkOffer(call, order, 'buyAgain')
  // Lines that can't be bought now are dropped silently. The request is refused only if no line is
  // left.
  const lines = order.lines.filter((line) => {
    const goods = goodsOf(data, line.shopSkuId)
    return isBought(line) && isOnSale(goods) && goods.shopSku.stock > 0
  })
  if (!lines.length) fail('trade.order.sold.out', '商品已售罄或下架，看看其他商品吧')
  for (const {shopSkuId, quantity} of lines) {
    // A cart line with rewardOf is not a match, so a product that is there only as a reward gets a
    // separate line.
    const known = user.cart.find((line) => line.shopSkuId === shopSkuId && line.rewardOf === undefined)
    // Takes the larger quantity instead of the sum, so repeating the request doesn't pile up
    // pieces: 1 in the cart and 3 in the order give 3, while 5 in the cart stay 5.
    if (known) known.skuQty = Math.max(known.skuQty, quantity)
    else user.cart.push({id: newId(), shopSkuId, skuQty: quantity})
  }
  return true
}

function changeAddress(call: CallOf<typeof postApiTradeOrderModifyAddress>) {
  const order = ownOrder(call, call.body.tradeOrderId)
  checkOffer(call, order, 'modifyReceiverInfo')
  byId(call.user.addresses, call.body.address.id)
  order.address = call.body.address
  wake(order, call.now)
  return null
}

/**
 * Cancelling, deleting, buying again and the contract query take their id from the query, the
 * others from the body.
 */
export const orders: Service = {
  'POST /api/trade/order/page': findOrders,
  'POST /api/trade/order/detail': findOrder,
  'POST /api/trade/order/contract/query/for-pay': findContract,
  'POST /api/trade/order/cancel': cancel,
  'POST /api/trade/order/close/order/after/paid': cancelAfterPayment,
  'POST /api/trade/order/delete/order': remove,
  'POST /api/trade/order/buy-again': buyAgain,
  'POST /api/trade/order/update/address': changeAddress,
}
