/*
 * Assembles the full view of an order from the order itself, the contract it is paid under, its
 * shop, vouchers and buying group. The main function spreads in partial views for payment,
 * insurance, sums, the rider's position and the group, each of which leaves out what doesn't
 * apply. Amounts stay in fen while they are added or divided, and become yuan in the result.
 * Nothing is stored, so anything that depends on time follows from the now that is passed in.
 */
import {sumBy} from 'es-toolkit'
import type {TradeOrder} from '@/api/trade/order'
import {TRADE_TYPE} from '@/constants/order'
import {PAYMENT_STATUS} from '@/constants/payment'
import {shareOut, toYuan, type Fen} from '../money'
import type {Data} from '../records'
import type {Position} from '../records/shops'
import type {Contract, Order, OrderLine} from '../records/trade'
import {typesFor} from '../trade/after-sale-steps'
import {groupStatusOf} from '../trade/buying-groups'
import {piecesOf} from '../trade/cart'
import {goodsOf, isService} from '../trade/goods'
import {timeToPay} from '../trade/contracts'
import {kilometresBetween, positionOf} from '../trade/delivery'
import {isEvaluated, mainProductOf, offersOf} from '../trade/order-offers'
import {insuranceOffer, isPaidByInsurance, paidByInsurance} from '../trade/medical-insurance'
import {orderedAt, pickUpCodeOf, statusOf, STEP_MS} from '../trade/orders'
import {dueOf, isDepositPaid, isPaid} from '../trade/payments'
import {vouchersOf} from '../trade/vouchers'
import {operations, orderLine} from './order-line'
import {presaleInfo} from './presale'

/**
 * The two parts of the address are joined without a separator.
 */
export function sellerOf({shops}: Data, shopId: number) {
  const {id, name, tradeType, mobile, address, detailAddress} = shops[shopId]
  return {id, shopName: name, tradeType, mobile, address: {detailAddress: `${address}${detailAddress}`}}
}

/**
 * The order's contract and shop must exist, because both are read without a check.
 */
export function orderView(data: Data, order: Order, now: number): TradeOrder {
  const contract = data.contracts[order.contractId]
  const shop = data.shops[order.shopId]
  const status = statusOf(data, order)
  const main = mainProductOf(data, order)
  // Only lines for services feed the vouchers below. The view counts the unused ones and takes the
  // expiry time of the first, so an order without services gets 0 and undefined.
  const services = order.lines.filter(({shopSkuId}) => isService(goodsOf(data, shopSkuId).product))
  const vouchers = services.flatMap((line) => vouchersOf(data, order, line))
  // A code is shown for orders picked up at the shop and for those with this kind of rider; for
  // others pickUpCode stays undefined.
  const hasCode = order.delivery === 'SITE_PICK_UP' || order.riders === 'COLD_CHAIN_SELF_RAPID'
  const {timeSlot} = order
  // The presale info is that of the first line. An order still waiting for payment skips
  // whereabouts, so it has no rider.
  return {
    id: order.id,
    orderCode: order.code,
    tradeType: tradeTypeOf(data, order),
    orderType: order.riders,
    displayStatus: status,
    payStatus: isPaid(contract) ? 'PAID' : 'UNPAID',
    fulfillmentType: order.delivery,
    fulfillmentDate: timeSlot && `${timeSlot.day} ${timeSlot.startTime}-${timeSlot.endTime}`,
    itemBusinessType: main?.businessType,
    bizCode: main?.bizCode,
    shop: sellerOf(data, order.shopId),
    tradeOrderLineList: order.lines.map((line) => orderLine(data, order, line)),
    operationList: operations(offersOf(data, order, now)),
    availableReverseTypes: typesFor(data, order),
    skuTotalCount: sumBy(order.lines, ({shopSkuId, quantity}) => piecesOf({goods: goodsOf(data, shopSkuId), quantity})),
    bondedWarehouse: shop.tradeType === 'CROSS-BORDER' ? '东澜保税仓' : undefined,
    salesPlatform: order.platform,
    tradeSource: {channel: {code: order.isInHouse ? 'INTERNAL' : 'B2C'}},
    archivedTime: order.archivedAt,
    tradeOrderCommentStatus: isEvaluated(data, order) ? 'EVALUATED' : 'UNEVALUATED',
    ...paymentOf(data, order, now),
    ...insuranceOffer(data, contract),
    medicalInsuranceOrderPay: isPaidByInsurance(data, order),
    ...sumsOf(order),
    ...(status === 'PENDING_PAY' ? {} : whereabouts(data, order, now)),
    receiveAddress: order.address,
    warehouseLocation: shop.geoLocation,
    pickUpCode: hasCode ? pickUpCodeOf(order) : undefined,
    pickupPhone: order.pickupPhone,
    buyerNote: order.remark,
    invoice: invoiceOf(data, order),
    preSaleInfo: order.lines.map((line) => presaleInfo(data.campaigns[line.campaignId ?? 0], line)).at(0),
    ...groupOf(data, order, now),
    serviceRemainingTimes: vouchers.filter(({isUsed}) => !isUsed).length,
    expirationTime: vouchers.at(0)?.expirationTime,
  }
}

export function tradeTypeOf(data: Data, {shopId, lines}: Order) {
  const {shopType, tradeType} = data.shops[shopId]
  // The order of these checks matters: one line with points makes it a points order even in a
  // cross-border shop, and cross-border wins over O2O.
  if (lines.some(({points}) => points)) return TRADE_TYPE.points
  if (tradeType === 'CROSS-BORDER') return TRADE_TYPE.cbe
  return shopType === 'O2O' ? TRADE_TYPE.o2o : TRADE_TYPE.b2c
}

/**
 * The contract may cover several orders and several payments, so this tells apart what belongs to
 * the contract, such as the key to pay with, and what belongs to this order, such as its total.
 */
function paymentOf(data: Data, order: Order, now: number): Partial<TradeOrder> {
  const contract = data.contracts[order.contractId]
  const due = dueOf(contract)
  const [first] = contract.dues
  const paidDues = contract.dues.filter(({paidAt}) => paidAt)
  const isAllPaid = isPaid(contract)
  const {presale} = contract
  // An order without a parcel takes the time of its self-delivery step instead, if it has one.
  const fulfilled = order.parcels.at(0)?.sentAt ?? order.steps.find(({stage}) => stage === 'PENDING_SELF_DELIVER')?.at
  // The deadline is shown only while the contract is open, something is due and no deposit has
  // been paid yet.
  const isOpenDue = !contract.closedAt && !!due && !isDepositPaid(contract)
  // With nothing due, tradeId falls back to the last due, so a contract needs at least one. An
  // unpaid order has paid 0, except in a presale, where the dues already paid are added up: a
  // deposit of 2000 fen shows as paid while the balance is open. For paidTime, a due without a
  // time counts as 0 and the creation time is the lower bound.
  return {
    tradeContractId: contract.id,
    tradeId: (due ?? contract.dues.at(-1)!).payKey,
    isInGroup: contract.orderIds.length > 1,
    notFirstTime: !!presale && contract.dues.length > 1,
    payDeadlineMillis: isOpenDue ? timeToPay(data, contract, now) : undefined,
    needPayAmt: toYuan(presale ? nextOfPresale(order, contract) : order.total),
    ...insuredPartOf(data, order),
    paidAmt: toYuan(isAllPaid ? order.total : presale ? sumBy(paidDues, ({amount}) => amount) : 0),
    paymentRecord: contract.payments
      .filter(({status}) => status === PAYMENT_STATUS.SUCCESS)
      .map(({id, channel}) => ({payProductCode: channel, gatewaySerialNo: `${order.code}${id}`})),
    timeline: {
      orderedTime: orderedAt(data, order),
      paidTime: isAllPaid ? Math.max(contract.createdAt, ...contract.dues.map(({paidAt = 0}) => paidAt)) : undefined,
      depositPaidTime: presale ? first.paidAt : undefined,
      balancePaidTime: presale ? contract.dues[1]?.paidAt : undefined,
      fulfilledTime: fulfilled,
    },
  }
}

function insuredPartOf(data: Data, order: Order): Pick<TradeOrder, 'ebaoAmt' | 'thirdAmt'> {
  if (!isPaidByInsurance(data, order)) return {}
  const contract = data.contracts[order.contractId]
  const {orderIds} = contract
  // The totals must keep the order of orderIds, because the share of this order is picked by its
  // index there.
  const totals = orderIds.map((id) => data.orders[id].total)
  // Insurance pays for the contract as a whole, so its sum is shared out over the orders. The
  // other part is the rest of the total: 1500 of 5000 fen by insurance leaves 3500, and the two
  // always add up.
  const part = shareOut(paidByInsurance(data, contract), totals)[orderIds.indexOf(order.id)]
  return {ebaoAmt: toYuan(part), thirdAmt: toYuan(order.total - part)}
}

/**
 * The deposit, then the balance. Until the buyer has confirmed the balance, it is the price of the goods less the
 * deposit.
 */
function nextOfPresale(order: Order, contract: Contract) {
  const due = dueOf(contract)
  // An open due gives its own amount. Once all is paid and nothing is due, the total of the order
  // is shown.
  if (due || isPaid(contract)) return due?.amount ?? order.total
  // Here the deposit is paid but no balance is due yet. Goods of 10000 fen with a deposit of 2000
  // give 8000.
  return sumBy(order.lines, ({amount}) => amount) - contract.dues[0].amount
}

/**
 * Adds in fen and converts once at the end, so no fractions of a yuan are summed.
 */
const sumOf = ({lines}: Order, pick: (line: OrderLine) => Fen) => toYuan(sumBy(lines, pick))

function sumsOf(order: Order): Partial<TradeOrder> {
  const {paidOtherwise, fullFreight} = order
  const goods = sumOf(order, ({amount}) => amount)
  // These are the points in the price of the goods, unlike paidOtherwise.points, which stand in
  // for money.
  const points = sumBy(order.lines, (line) => line.points)
  // Points count as a discount only if the goods have no price in points. Such a price gives
  // POINT_CASH when money is paid for the goods too, and POINT when it isn't. Without it, points
  // used as money give POINT_TURN_CASH.
  return {
    displaySkuAmt: goods,
    skuAmt: goods,
    needPaySkuAmt: goods,
    taxAmt: sumOf(order, ({tax}) => tax),
    shippingAmt: toYuan(fullFreight),
    realShippingAmt: toYuan(fullFreight),
    shopDiscountAmt: sumOf(order, ({reductions}) => reductions.SHOP),
    shopCouponDiscountAmt: sumOf(order, ({reductions}) => reductions.SHOP_COUPON),
    platformDiscountAmt: sumOf(order, ({reductions}) => reductions.PLATFORM),
    platformCouponDiscountAmt: sumOf(order, ({reductions}) => reductions.PLATFORM_COUPON),
    pointDiscountAmount: toYuan(paidOtherwise.beans + (points ? 0 : paidOtherwise.points)),
    benefitDiscount: toYuan(paidOtherwise.cards),
    commissionAmt: toYuan(paidOtherwise.commission),
    actualNeedPayPoints: points || undefined,
    pointPriceType: points ? (goods ? 'POINT_CASH' : 'POINT') : paidOtherwise.points ? 'POINT_TURN_CASH' : undefined,
  }
}

/** The rider first goes to the store, and then to the buyer. */
function whereabouts(data: Data, order: Order, now: number): Partial<TradeOrder> {
  // An order without steps has no stage and so falls through to the empty result.
  const {stage, at} = order.steps.at(-1) ?? {}
  const store = data.shops[order.shopId].geoLocation
  // An address without a position counts as the store itself, so the rider stays there.
  const home = positionOf(order.address) ?? store
  // The share of the way covered grows with the time since the last step: half of STEP_MS gives
  // 0.5. It stops at 0.95, so the rider doesn't arrive before the next step is recorded. A resting
  // rider is held halfway.
  const share = order.isResting ? 0.5 : Math.min(0.95, (now - (at ?? now)) / STEP_MS)
  // A straight line between two points: from latitude 31.0 to 31.2 with a share of 0.5 gives 31.1.
  const between = (from: Position, to: Position): Position => ({
    lat: from.lat + (to.lat - from.lat) * share,
    lon: from.lon + (to.lon - from.lon) * share,
  })
  const metres = (from: Position, to: Position) => Math.round(kilometresBetween(from, to) * 1000)
  if (stage === 'PENDING_CARRIER_PICK') {
    // The way to the store begins a little off it, 0.004 degrees north and 0.003 west. At a share
    // of 0.5, 0.002 and 0.0015 remain.
    const riderPosition = between({lat: store.lat + 0.004, lon: store.lon - 0.003}, store)
    return {riderPosition, distance: metres(riderPosition, store)}
  }
  if (stage !== 'CARRIER_DELIVERING') return {}
  const riderPosition = between(store, home)
  return {riderPosition, distance: metres(riderPosition, home)}
}

function invoiceOf({users}: Data, {id, userId, invoice}: Order): TradeOrder['invoice'] {
  // The invoice on the order wins over one the user requested for it. With neither, the result is
  // undefined.
  const title = invoice ?? users[userId].requestedInvoices.find(({tradeOrderId}) => tradeOrderId === id)?.invoice
  return title && {...title, invoiceContent: '商品明细'}
}

function groupOf(data: Data, {groupId = 0}: Order, now: number): Partial<TradeOrder> {
  // An order without a group looks up id 0, finds nothing and adds no fields.
  const group = data.groups[groupId]
  if (!group) return {}
  return {
    groupPurchasingStatus: groupStatusOf(data, group, now),
    groupPurchasingDetailList: group.members.map(({avatar}) => ({groupPurchasingDetailStatus: 'WORK', icon: avatar})),
    groupPurchasingAggregationInfo: {groupId: group.id},
  }
}
