/*
 * Fills the data with sample orders by running each row of a table through the same trade
 * functions that check out, pay, deliver and claim, instead of writing finished records.
 * `placeSamples` gives every row a fixed id and `addOrder` places, pays and advances it, with
 * `walk` for the order's stages and `addClaim` for its after-sales. Everything changes the shared
 * `data`, with times that start at the row's age. Steps must run in order, because a claim starts
 * from the order's last step and archiving needs the claims to exist.
 */
import type {CalculationRequest} from '@/api/trade/checkout'
import {PAYMENT_STATUS} from '@/constants/payment'
import type {Data} from '../records'
import type {AfterSale, AfterSaleStage, Order, OrderStage} from '../records/trade'
import {idsFrom} from '../service'
import {DAY, HOUR, MINUTE} from '../time'
import {afterSalesOf, quantityLeft, stageOf} from '../trade/after-sales'
import {apply, cancelPaid, sendBack, takeClaimStep, refuse, withdraw} from '../trade/after-sale-steps'
import {checkoutOf} from '../trade/checkout'
import {cancelUnpaid, draftOf, placeOrders} from '../trade/contracts'
import {goodsOf} from '../trade/goods'
import {sign, takeStep} from '../trade/orders'
import {endPayment, openPayment} from '../trade/payments'
import {earliestTimes} from '../trade/time-slots'
import {addressOnOrder, receiveAddress} from '../views/address'
import {mobiles} from './accounts'

export interface Sample {
  /**
   * A missing quantity counts as 1.
   */
  buys: [shopSkuId: number, quantity?: number][]
  /**
   * Milliseconds between placing the order and now.
   */
  ago: number
  /** The stage that the order has reached. An order without a stage is unpaid. */
  stage?: OrderStage
  /** Only the deposit is paid. */
  isDeposit?: boolean
  /** The after-sales of the order are archived too. */
  isArchived?: boolean
  /**
   * Spread over the default request last, so its keys win: `pickUp` replaces `SITE_SHIPPING`.
   */
  request?: Partial<CalculationRequest>
  /**
   * Written onto the finished order, over whatever the steps have set. An unpaid order never gets
   * this far, so it has no effect there.
   */
  more?: Partial<Order>
  /**
   * `closed` cancels an order that was never paid, so it goes without a `stage`. `cancelled` needs
   * a `stage`, since it is applied only after payment.
   */
  end?: 'closed' | 'cancelled'
  claims?: Claim[]
}

interface Claim {
  /**
   * Cancelling a paid order is no claim here: `end: 'cancelled'` does that.
   */
  type: Exclude<AfterSale['type'], 'SALE_CANCEL_AFTER_PAID'>
  /** The indexes of the order's lines that are claimed. */
  lines?: number[]
  /**
   * Must be a stage that this type of claim really passes through, because the loop in `addClaim`
   * stops only when it is reached.
   */
  stage: AfterSaleStage
  reason: string
  text: string
  pictures?: string[]
}

const pickUp: Sample['request'] = {fulfillmentType: 'SITE_PICK_UP'}
const withDeposit: Sample['request'] = {preSellPayTypeDict: 'DEPOSIT_PAYMENT'}
const broken = {reason: 'COMMODITY_DAMAGED', text: '打开时发现瓶盖裂了，里面的东西也洒了一些。'}
const unwanted = {reason: 'DO_NOT_WANT', text: '家里还有，暂时用不上，包装没有打开。'}
const tooSmall = {reason: 'COMMODITY_ITEM_MISMATCH', text: '买小了，想换成大包装。'}

/**
 * 小满's orders, with one for each state in which an order or an after-sale offers something else. The order in row n has
 * the id 700000 + 100 n, and its after-sale the id 710000 + 100 n. New rows go to the end.
 */
// oxfmt-ignore
const samples: Sample[] = [
  {buys: [[101011], [112021, 2]], ago: 4 * MINUTE},
  {buys: [[102021], [305021]], ago: 7 * MINUTE}, // This order is split between two shops.
  {buys: [[107061]], ago: 11 * MINUTE, request: withDeposit},
  {buys: [[107061]], ago: 2 * HOUR, request: withDeposit, isDeposit: true},
  {buys: [[106011]], ago: 15 * MINUTE, stage: 'GROUPING', request: {isGroupPurchasing: true}},
  {buys: [[305041, 2]], ago: 3 * HOUR, stage: 'UN_DELIVERY'},
  {buys: [[102011], [103011]], ago: 25 * MINUTE, stage: 'PICKING'},
  {buys: [[405031]], ago: 20 * HOUR, stage: 'CUSTOMS_CLEARANCE'},
  {buys: [[307081]], ago: 5 * HOUR, stage: 'UN_DELIVERY', request: {preSellPayTypeDict: 'FULL_PAYMENT'}},
  {buys: [[309011, 2]], ago: 2 * DAY, stage: 'UN_RECEIVED'},
  {buys: [[301021], [302011], [303041], [305061]], ago: 30 * HOUR, stage: 'PARTIAL_DELIVERY'},
  {buys: [[104011], [105021]], ago: 40 * MINUTE, stage: 'CARRIER_DELIVERING'},
  {buys: [[102041]], ago: 55 * MINUTE, stage: 'DELIVERING'},
  {buys: [[108041]], ago: 90 * MINUTE, stage: 'PENDING_SELF_DELIVER', request: pickUp, more: {pickupPhone: mobiles.shopper}},
  {buys: [[115011, 2]], ago: 4 * DAY, stage: 'PENDING_USE'},
  {buys: [[315021, 2]], ago: 26 * HOUR, stage: 'PENDING_USE'},
  {buys: [[305011], [301011, 2], [303011]], ago: 5 * DAY, stage: 'COMPLETE', more: {remark: '放在门口的柜子里就好'}},
  {buys: [[101051], [109022]], ago: 9 * DAY, stage: 'COMPLETE'}, // This order has a review already.
  {buys: [[306021]], ago: 6 * DAY, stage: 'COMPLETE',
    claims: [{type: 'SALE_REFUND', stage: 'WAITING_FOR_AUDIT_BY_SELLER', ...broken}]},
  {buys: [[305071, 2]], ago: 8 * DAY, stage: 'COMPLETE',
    claims: [{type: 'SALE_RETURN', stage: 'WAITING_FOR_BUYER_RETURN', ...unwanted}]},
  {buys: [[307041]], ago: 10 * DAY, stage: 'COMPLETE',
    claims: [{type: 'SALE_RETURN', stage: 'WAITING_FOR_QC_DONE', ...unwanted}]},
  {buys: [[311041]], ago: 12 * DAY, stage: 'COMPLETE',
    claims: [{type: 'SALE_EXCHANGE', stage: 'WAITING_FOR_SELLER_SHIP', ...tooSmall}]},
  {buys: [[312021]], ago: 14 * DAY, stage: 'COMPLETE',
    claims: [{type: 'SALE_EXCHANGE', stage: 'WAITING_FOR_BUYER_CONFIRMED', ...tooSmall}]},
  {buys: [[303021], [303031], [303051]], ago: 20 * DAY, stage: 'COMPLETE', claims: [
    {type: 'SALE_RETURN', lines: [0], stage: 'REFUND_DONE', ...broken},
    {type: 'SALE_REFUND', lines: [1], stage: 'REVERSE_CLOSE', ...unwanted},
    {type: 'SALE_EXCHANGE', lines: [2], stage: 'REVERSE_CANCELED', ...tooSmall},
  ]},
  {buys: [[104021]], ago: 3 * DAY, end: 'closed'},
  {buys: [[103041]], ago: 4 * DAY, stage: 'PICKING', end: 'cancelled'},
  {buys: [[306041], [307021]], ago: 420 * DAY, stage: 'COMPLETE', isArchived: true,
    claims: [{type: 'SALE_RETURN', lines: [0], stage: 'REFUND_DONE', ...broken}]},
  {buys: [[301041]], ago: 16 * DAY, stage: 'COMPLETE', more: {platform: 'ALIPAY'}},
  {buys: [[308011, 2]], ago: 29 * DAY, stage: 'COMPLETE'}, // This is a prescription medicine.
]

/**
 * `firstId` is the base of the whole table in `placeSamples`, but the id of a single row's order
 * in `addOrder`.
 */
interface Buyer {
  buyerId: number
  firstId: number
}

export function placeSamples(data: Data, rows: Sample[], {buyerId, firstId}: Buyer, now: number) {
  rows.forEach((sample, index) => {
    // Rows count from 1 and lie 100 apart: with a base of 700000, index 0 gives 700100 and index
    // 17 gives 701800.
    const id = firstId + 100 * (index + 1)
    idsFrom(id, () => addOrder(data, sample, {buyerId, firstId: id}, now))
  })
}

export function addOrders(data: Data, now: number) {
  placeSamples(data, samples, {buyerId: 90001, firstId: 700_000}, now)
  // This is the order in row 18, found by its fixed id. A row inserted above it would move the
  // review to another order.
  evaluate(data, data.orders[701_800], now - 7 * DAY)
}

/**
 * Places one order at its own past time and takes it as far as the sample asks. An unpaid sample
 * stops halfway, after the contract is made.
 */
function addOrder(data: Data, sample: Sample, {buyerId, firstId}: Buyer, now: number) {
  const at = now - sample.ago
  const user = data.users[buyerId]
  const request: CalculationRequest = {
    tradeType: 'NORMAL_SALE_O2O',
    tradeSource: {channel: {channelCode: 'B2C'}, touchPoint: {touchPointCode: 'Android'}},
    fulfillmentType: 'SITE_SHIPPING',
    renderTradeOrderLineReqVO: sample.buys.map(([shopSkuId, tradeQty = 1]) => ({shopSkuId, tradeQty})),
    // The samples use no coupons or beans, so that the buyer still has them.
    noUsePlatformCoupon: true,
    chosenShopCouponList: sample.buys.map(([shopSkuId]) => ({
      shop: {id: goodsOf(data, shopSkuId).shop.id},
      noUseShopCoupon: true,
      chosenBenefit: null,
    })),
    enablePointDeduction: false,
    ...sample.request,
  }
  const checkout = checkoutOf(data, user, request, {mall: 'public'}, at)
  // The delivery times depend on the checkout, so the request is calculated without them first,
  // and only the booked copy has them.
  const booked = {...request, shopExpectedDeliveryTime: earliestTimes(checkout, at)}
  // The draft takes the last id before the next row: 700199 for the order 700100.
  const draft = draftOf(firstId + 99, booked, checkout)
  const given = {pickupPhone: null, tradeOrderReqList: [], buyerSelectedInvoiceList: [], usedPointNum: 0}
  const address = checkout.address && addressOnOrder(receiveAddress(checkout.address))
  const contract = placeOrders(data, user, {draft, checkout, given: {...given, medicineInfo: null}, address}, at)

  if (sample.end === 'closed') cancelUnpaid(data, contract, at + 20 * MINUTE)
  // Without a stage or a deposit nothing is paid, so an open or closed unpaid order ends here.
  if (!sample.stage && !sample.isDeposit) return
  // Only the first due is paid. For a sample with `isDeposit` that is the deposit, and the rest
  // stays due.
  const payment = openPayment(data, {contract, due: contract.dues[0], channel: 'ALIPAY_APP'}, at + MINUTE)
  endPayment(data, payment, PAYMENT_STATUS.SUCCESS, at + 2 * MINUTE)
  // From here on only the contract's first order is handled, so a paid sample should buy from one
  // shop.
  const order = data.orders[contract.orderIds[0]]
  // An order with only its deposit paid skips `walk`, so the flag has to be set here as well.
  order.isResting = true
  if (sample.stage) walk(data, order, sample.stage, at + 2 * MINUTE, now)
  if (sample.end === 'cancelled') cancelPaid(data, order, at + 30 * MINUTE)
  // The claims of order 702400 get the ids 712400, 712401 and 712402.
  sample.claims?.forEach((claim, index) => addClaim(data, order, claim, firstId + 10_000 + index, now))
  // The clone keeps nested values of the constant `samples` from being shared between sessions.
  // Without `more` this changes nothing.
  Object.assign(order, structuredClone(sample.more))
  if (sample.isArchived) for (const one of [order, ...afterSalesOf(data, order)]) one.archivedAt = now - 60 * DAY
}

/** Takes all steps up to a stage, at even intervals between the payment and now. */
function walk(data: Data, order: Order, stage: OrderStage, from: number, now: number) {
  // An eighth of the time since payment. The first step falls on `from` itself, so eight steps lie
  // before now and a ninth would fall on now. An order paid 16 hours ago moves every 2 hours.
  const pace = (now - from) / 8
  // Ends only at the wanted stage, so that stage must lie ahead on this order's route. An order
  // already there takes no step.
  for (let at = from; order.steps.at(-1)?.stage !== stage; at += pace) {
    // Here the order moves on by signing for all its parcels at the same moment, not by
    // `takeStep`.
    if (order.steps.at(-1)?.stage === 'UN_RECEIVED') for (const parcel of order.parcels) sign(order, parcel, at)
    else takeStep(data, order, at)
  }
  order.isResting = true
}

function addClaim(data: Data, order: Order, {lines, stage, pictures = [], ...claim}: Claim, id: number, now: number) {
  // Claims are timed from the order's last step, so the order must have been walked first. Each
  // claim is applied one pace later and moves on from the second pace.
  const from = order.steps.at(-1)!.at
  const pace = (now - from) / 8
  // Without `lines` the whole order is claimed, while `[1]` claims only its second line.
  const claimed = order.lines.filter((_, place) => lines?.includes(place) ?? true)
  const own = claimed.map((line) => ({orderLineId: line.id, quantity: quantityLeft(data, order, line)}))
  apply(data, order, {...claim, id, lines: own, pictures: [...pictures]}, from + pace)
  const afterSale = data.afterSales[id]
  // Refusal and withdrawal are side exits that ordinary steps don't take. Once one of them has
  // happened, the loop below finds its stage reached and does nothing.
  if (stage === 'REVERSE_CLOSE') refuse(data, afterSale, '商品已过七天无理由退货期，且没有质量问题', from + 2 * pace)
  if (stage === 'REVERSE_CANCELED') withdraw(data, afterSale, from + 2 * pace)
  for (let at = from + 2 * pace; stageOf(afterSale) !== stage; at += pace) {
    // This step is the buyer's and needs a parcel, so `sendBack` takes it. Claim 712100 gets the
    // code SG7400712100. A claim meant to stop at this stage leaves the loop before that.
    if (stageOf(afterSale) === 'WAITING_FOR_BUYER_RETURN') {
      sendBack(afterSale, {mode: 'SELF_DELIVERY', carrier: '松果速运', code: `SG${7_400_000_000 + id}`, at})
    } else takeClaimStep(data, afterSale, at)
  }
  afterSale.isResting = true
  order.isResting = true
}

/**
 * Matched to the order's lines by index. The reviewed order has two lines, and a third would have
 * no text.
 */
const said = ['包装很严实，药店还附了用法说明。', '效果不错，家里老人说用着舒服。']

/**
 * Adds a five-star review for each line of an order. The ids start at 720000 on every call, so a
 * second reviewed order would need another range.
 */
function evaluate(data: Data, {lines, userId}: Order, createdAt: number) {
  const {nickname = '', avatar = ''} = data.users[userId].profile
  lines.forEach(({id, shopSkuId}, index) => {
    const {product, sku} = goodsOf(data, shopSkuId)
    data.evaluations.push({
      id: 720_000 + index,
      productId: product.id,
      skuId: sku.id,
      userId,
      orderLineId: id,
      author: {name: nickname, avatar},
      stars: 5,
      text: said[index],
      pictures: [],
      createdAt,
    })
  })
}
