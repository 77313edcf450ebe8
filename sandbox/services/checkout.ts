/*
 * Turns a basket into orders in two steps, with a stored draft between them. Rendering computes a
 * checkout and keeps a draft of it on the user. Creating computes the checkout again from the
 * draft's request, and places orders only if no obstacle stands in the way and the result still
 * equals the draft. A presale has a second pair of steps for its balance, which starts from the
 * request kept in the contract and needs a paid deposit. Obstacles come back as normal answers,
 * while requests that don't fit are refused.
 */
import type {ReceiveAddress} from '@/api/basic/address'
import type {
  changeShop,
  CouponChoices,
  CreatedContract,
  postApiTradeOrderCreate,
  postApiTradeOrderRender,
  postApiTradeOrderRenderPresale,
  postApiTradeOrderUpdatePresale,
  queryMemberIntegral,
  TradeOrderCreateRequest,
} from '@/api/trade/checkout'
import {isEmptyObject, isEqual} from 'es-toolkit'
import {needsPrescription} from '@/utils/medicine'
import type {Data} from '../records'
import type {Contract, Draft} from '../records/trade'
import type {User} from '../records/users'
import {byId, fail, newId, refuseRequest, type Call, type CallOf, type Service} from '../service'
import {packIn} from '../trade/asked-lines'
import {pointsOf} from '../trade/balances'
import {balancePeriodOf} from '../trade/campaigns'
import {isOf} from '../trade/coupon-offers'
import {hasDelivery} from '../trade/cart'
import {checkoutOf, type Checkout} from '../trade/checkout'
import {buyerBeforeBalance, confirmBalance, draftOf, placeOrders} from '../trade/contracts'
import {POINTS_A_YUAN} from '../trade/deductions'
import {spendDemands} from '../trade/demands'
import {cardAt} from '../trade/member-cards'
import {insuranceOffer} from '../trade/medical-insurance'
import {obstacleOf, type Obstacle} from '../trade/obstacles'
import {dueOf, isPaid} from '../trade/payments'
import {bookableSlot, earliestTimes} from '../trade/time-slots'
import {addressOnOrder, receiveAddress} from '../views/address'
import {checkoutView, obstacleView} from '../views/checkout'

const KEPT_DRAFTS = 20

function calculate(call: CallOf<typeof postApiTradeOrderRender>) {
  const {data, user, mall, body: request, now} = call
  if (request.isGroupPurchasing && request.groupPurchasingId === undefined) {
    refuseRequest('"groupPurchasingId" is missing. Null opens a new group')
  }
  checkCoupons(call)
  const checkout = checkoutOf(data, user, request, {mall}, now)
  // Until the buyer chooses another time, the checkout shows the earliest one of a store's riders.
  const times = {...(!checkout.isPickUp && earliestTimes(checkout, now)), ...request.shopExpectedDeliveryTime}
  // The times go into the draft as well, so that ordering can test whether exactly these are still
  // free.
  const shown = {...request, shopExpectedDeliveryTime: times}
  const draft = draftOf(newId(), shown, checkout)
  // `slice(1 - 20)` keeps the last 19 drafts, and the new one makes 20. An older draft can't be
  // ordered any more.
  user.drafts = [...user.drafts.slice(1 - KEPT_DRAFTS), draft]
  const obstacle = obstacleOf(data, user, request, {checkout, mall}, now)
  return checkoutView(data, user, {draft, checkout, obstacle}, now)
}

/** A shop's coupon can't be chosen as one of the platform, or of another shop. */
function checkCoupons({data, user, body}: Call<CouponChoices>) {
  const {chosenPlatformCoupon, chosenShopCouponList = []} = body
  const choices = [{shop: undefined, chosenBenefit: chosenPlatformCoupon}, ...chosenShopCouponList]
  for (const {shop, chosenBenefit} of choices) {
    // If nothing is chosen, `Number(undefined)` is NaN and matches no coupon, so the loop passes
    // over it. An id that the user doesn't own is passed over here too.
    const own = user.coupons.find(({id}) => id === Number(chosenBenefit?.couponId))
    if (own && !isOf(shop?.id, data.coupons[own.couponId])) refuseRequest(`The coupon ${own.id} doesn't count there`)
  }
}

/** Sending the same draft again doesn't order it twice. */
function create(call: CallOf<typeof postApiTradeOrderCreate>): CreatedContract {
  const {data, user, mall, body: given, now} = call
  // Looked up before the draft, because newer drafts may have pushed that one out while its
  // contract must still be found. A contract of another user doesn't count.
  const known = data.contracts[given.id ?? 0]
  if (known?.userId === user.profile.id) return created(data, known)

  const draft =
    user.drafts.find(({id}) => id === given.id) ?? fail('trade.draft.unknown', '订单信息已失效，请返回重新提交')
  // The request comes from the draft but the data are those of now, so whatever has changed since
  // then shows in the comparison below.
  const checkout = checkoutOf(data, user, draft.request, {mall}, now)
  // The first obstacle wins. It is answered and not thrown, and the draft stays where it is.
  const obstacle =
    addressChangeOf(given, checkout) ??
    obstacleOf(data, user, draft.request, {checkout, mall}, now) ??
    changeOf(draft, checkout, now) ??
    withoutDoctor(draft, checkout)
  if (obstacle) return {id: draft.id, ...obstacleView(obstacle)}
  checkCreation(user, given, checkout)
  const address = checkout.address && addressOnOrder(receiveAddress(checkout.address))
  const contract = placeOrders(data, user, {draft, checkout, given, address, mall}, now)
  spendDemands(data, user, draft.request, contract)
  return created(data, contract)
}

/** The app repeats the goods of the checkout, and has made sure that the buyer gave all that the shops must know. */
function checkCreation({certifiedPeople}: User, given: TradeOrderCreateRequest, {parts, isPickUp}: Checkout) {
  // `isEqual` compares arrays in order, so the app has to repeat shops and lines just as the
  // checkout listed them.
  const shown = parts.flatMap(({shop, entries}) =>
    entries.map(({goods, quantity}) => [shop.id, goods.shopSku.id, quantity]),
  )
  const repeated = given.tradeOrderReqList.flatMap(({shopId, tradeOrderLineReqList: lines}) =>
    lines.map(({shopSkuId, tradeQty}) => [shopId, shopSkuId, tradeQty]),
  )
  const entries = parts.flatMap((part) => part.entries)
  const products = entries.map(({goods}) => goods.product)
  const isFromAbroad = products.some(({commerceType}) => commerceType === 'CROSS_BORDER_COMMERCE_BONDED')
  // The keys end up in the message, and their order decides which one is named if several are
  // wrong.
  const faults = {
    tradeOrderReqList: !isEqual(shown, repeated),
    pickupPhone: isPickUp && !given.pickupPhone,
    selectedAddress: !isPickUp && hasDelivery(entries) && !given.selectedAddress,
    medicineInfo: products.some(({isNeedRegister}) => isNeedRegister) && !given.medicineInfo,
    buyerInformation: products.some(({isSpecialNeedRegister}) => isSpecialNeedRegister) && !given.buyerInformation,
    certification: isFromAbroad && !certifiedPeople.length,
  }
  const [fault] = Object.entries(faults).find(([, isWrong]) => isWrong) ?? []
  if (fault) refuseRequest(`"${fault}" is missing, or doesn't fit the checkout`)
}

/**
 * Only these three fields count, so another change to the address doesn't hold up the order.
 */
const doorOf = ({receiverName, receiverPhone, fullAddress}: ReceiveAddress) =>
  [receiverName, receiverPhone, fullAddress].join()

/** The buyer may have changed or deleted the address on another phone since the checkout showed it. */
function addressChangeOf({selectedAddress: shown}: TradeOrderCreateRequest, checkout: Checkout): Obstacle | undefined {
  const {address, isPickUp, parts} = checkout
  if (!shown || isPickUp || !parts.some(({entries}) => hasDelivery(entries))) return undefined
  if (address && doorOf(receiveAddress(address)) === doorOf(shown)) return undefined
  return {reason: '收货地址有变化，请确认后重新提交', operation: '1'}
}

function changeOf(draft: Draft, checkout: Checkout, now: number): Obstacle | undefined {
  const {id, request} = draft
  // The draft is built again under its own id and from its own request, so the two can differ only
  // in what the checkout has come to.
  if (!isEqual(draft, draftOf(id, request, checkout))) {
    return {reason: '商品价格或优惠有变化，请确认后重新提交', operation: '1'}
  }
  const isTaken = checkout.parts.some((part) => {
    const key = request.shopExpectedDeliveryTime?.[part.shop.id]
    return key && !bookableSlot(part, checkout, key, now)
  })
  return isTaken ? {reason: '所选时间已约满，请重新选择', operation: '1'} : undefined
}

/** A prescription medicine can be seen in the checkout, but is sold only with a prescription. */
const withoutDoctor = ({request}: Draft, {parts}: Checkout): Obstacle | undefined =>
  isEmptyObject(request.shopAndPurchaseMap ?? {}) &&
  parts.some(({entries}) => entries.some(({goods}) => needsPrescription(goods.product.medicineType)))
    ? {reason: '处方药须凭处方购买，请先问诊', operation: '0'}
    : undefined

/**
 * Answers for a new contract as well as for one that is asked for again. The key is that of the
 * open due, or of the last one if none is open, so a presale gets one key for its deposit and
 * another for its balance.
 */
function created(data: Data, contract: Contract): CreatedContract {
  const orders = contract.orderIds.map((id) => data.orders[id])
  return {
    id: contract.id,
    isFreeTrade: isPaid(contract),
    payUniqueKey: (dueOf(contract) ?? contract.dues.at(-1)!).payKey,
    tradeOrderIdList: contract.orderIds,
    orderCode: orders[0].code,
    ...insuranceOffer(data, contract),
    buyCanBuyTO: {canBuy: true},
  }
}

type BalanceRequest = CouponChoices & {id?: number; enablePointDeduction?: boolean; usedPointNum?: number | null}

/**
 * Computes the checkout of a balance from the request stored in the contract, to which the body
 * adds only the coupons and the wish for points. It refuses a contract of another user, one
 * without a presale, and one whose deposit isn't paid.
 */
function balanceOf(call: Call<BalanceRequest>) {
  const {data, user, mall, body, now} = call
  checkCoupons(call)
  const contract = byId(data.contracts, body.id ?? 0)
  if (contract.userId !== user.profile.id || !contract.presale) fail('trade.presale.unknown', '没有找到这笔预售订单')
  if (!contract.dues[0].paidAt) fail('trade.presale.deposit', '请先支付定金')
  const {chosenShopCouponList, chosenPlatformCoupon, noUsePlatformCoupon} = body
  // Points are used unless the buyer declines: an explicit `enablePointDeduction` decides, and
  // without it only a `usedPointNum` of 0 turns them off, while null or a missing number leaves
  // them on.
  const request = {
    ...contract.presale,
    chosenShopCouponList,
    chosenPlatformCoupon,
    noUsePlatformCoupon,
    enablePointDeduction: body.enablePointDeduction ?? body.usedPointNum !== 0,
    // The request that confirms the balance couldn't name these, so they can't be used.
    useCommission: false,
    benefitParams: [],
  }
  // This buyer stands in for `user`, so that a balance which was confirmed before comes out the
  // same when it is asked for again.
  const buyer = buyerBeforeBalance(data, contract, now)
  const checkout = checkoutOf(data, buyer, request, {mall, presale: contract}, now)
  return {contract, checkout, draft: draftOf(contract.id, request, checkout)}
}

/** An order whose balance wasn't paid in time is closed. */
function obstacleToBalance(data: Data, contract: Contract, now: number): Obstacle | undefined {
  if (contract.closedAt || isPaid(contract)) return {reason: '这笔尾款已经支付或已关闭', operation: '0'}
  // A balance may be paid from `startAt` on, inclusive. The end isn't compared here, since a
  // contract that is too late is recognised by `closedAt`.
  const isEarly = now < balancePeriodOf(data, contract)!.startAt
  return isEarly ? {reason: '还没到支付尾款的时间', operation: '0'} : undefined
}

function calculateBalance(call: CallOf<typeof postApiTradeOrderRenderPresale>) {
  const {data, user, now} = call
  const {contract, checkout, draft} = balanceOf(call)
  const obstacle = obstacleToBalance(data, contract, now)
  const view = checkoutView(data, user, {draft, checkout, obstacle, isBalance: true}, now)
  // The address was settled with the order, so it is shown from there and not from this request.
  const {address} = data.orders[contract.orderIds[0]]
  return {...view, renderTradeContractRspVO: {...view.renderTradeContractRspVO, selectedAddress: address}}
}

function payBalance(call: CallOf<typeof postApiTradeOrderUpdatePresale>) {
  const {contract, checkout} = balanceOf(call)
  const {data, body, now} = call
  // Comes before the obstacles, which would refuse a paid contract, so that confirming once more
  // after the payment gets the normal answer.
  if (isPaid(contract)) return created(data, contract)
  const obstacle = obstacleToBalance(data, contract, now)
  if (obstacle) return {id: contract.id, ...obstacleView(obstacle)}
  confirmBalance(data, contract, checkout, now)
  // Each confirmation overwrites these three fields, and one that isn't sent clears the earlier
  // value.
  for (const order of contract.orderIds.map((id) => data.orders[id])) {
    order.pickupPhone = body.pickupPhone
    order.remark = body.tradeOrderReqList?.find(({shopId}) => shopId === order.shopId)?.remark
    order.invoice = body.buyerSelectedInvoiceList?.find(({shop}) => shop?.id === order.shopId)?.invoice
  }
  return created(data, contract)
}

function change({data, body}: CallOf<typeof changeShop>) {
  const shop = byId(data.shops, body.shopId)
  const entries = Object.entries(body.generalCodeWithSkuMap)
  // Each pair leads from the SKU that was sent to the one found under the same code in the new
  // shop. `packIn` may find none, and a single gap is enough to refuse the whole change.
  const packs = entries.map(([code, shopSkuId]) => [shopSkuId, packIn(data, shop, code)?.shopSku.id] as const)
  if (packs.some(([, id]) => !id)) return {canChange: false, msg: `${shop.name}暂时没有全部商品，请选择其他门店`}
  return {canChange: true, afterChangeMap: Object.fromEntries(packs)}
}

function findPointsMember({user, body}: CallOf<typeof queryMemberIntegral>) {
  const merchantId = Number(body.merchantId)
  return {
    integral: pointsOf(user, 'points', merchantId),
    proportion: POINTS_A_YUAN,
    areaId: merchantId,
    cardNo: cardAt(user, merchantId)?.cardNo,
  }
}

export const checkout: Service = {
  'POST /api/trade/order/render': calculate,
  'POST /api/trade/order/create': create,
  'POST /api/trade/order/render/presale': calculateBalance,
  'POST /api/trade/order/update/presale': payBalance,
  'POST /api/trade/order/change/shop': change,
  'POST /api/trade/order/queryMember': findPointsMember,
}
