/*
 * Turns after-sale claims into what the app shows: the form for a new claim, the claim itself, and
 * its progress. `applicationView` works on a claim that is only reckoned, `afterSaleView` on a
 * stored one, and both build their lines with `lineView`. `afterSaleDetail` wraps `afterSaleView`
 * and adds the progress, which it reads from the tables by type and stage. Nearly everything about
 * the state comes from `steps`, the history of the claim, which must be in order of time and never
 * empty. Amounts go through `toYuan` only on their way out.
 */
import type {AfterSaleStep, ReverseOrderDetail, ReverseTradeOrder, ReverseTradeOrderLine} from '@/api/trade/after-sales'
import type {Locale} from '@/services/intl/types'
import {toYuan} from '../money'
import type {Data} from '../records'
import type {AfterSale, AfterSaleStage, Order} from '../records/trade'
import {byId} from '../service'
import {returnOf, stageOf} from '../trade/after-sales'
import {canWithdraw, type reckonClaim} from '../trade/after-sale-steps'
import {leftOf} from '../trade/cart'
import {isPaidByInsurance} from '../trade/medical-insurance'
import {claimableQuantity} from '../trade/vouchers'
import {sellerOf, tradeTypeOf} from './order'
import {boughtSku} from './order-line'
import {imagesOf} from './images'

/**
 * The average is per unit ordered, not per unit claimed, and is rounded before the conversion: 950
 * left plus 50 tax for 3 units gives 333. The SKU shows the usual price where the line has one,
 * otherwise the price paid per unit.
 */
function lineView(data: Data, order: Order, claimed: AfterSale['lines'][0], reverseTradeOrderId: number) {
  const line = byId(order.lines, claimed.orderLineId)
  return {
    id: claimed.id,
    tradeOrderLineId: line.id,
    reverseTradeOrderId,
    reverseQty: claimed.quantity,
    applyRefundAmt: toYuan(claimed.amount),
    averageUnitAmt: toYuan(Math.round((leftOf(line) + line.tax) / line.quantity)),
    sourceType: line.type === 'NORMAL' ? undefined : `PREFERENTIAL_${line.type}`,
    shopSku: {...boughtSku(data, line.shopSkuId), salePrc: toYuan(line.usualPrice ?? line.unitPrice)},
    derivativeShopSku: claimed.exchangeSkuId ? boughtSku(data, claimed.exchangeSkuId) : undefined,
  } satisfies ReverseTradeOrderLine
}

/**
 * Cancelling before shipment offers `before`, the other types offer `after`. The `cold` reasons
 * don't replace these but are put in front of them.
 */
const REASONS = {
  before: ['DO_NOT_WANT', 'ADDRESS_ERROR', 'UNUSED_COUPON', 'FORGOT_INVOICE', 'OTHER'],
  after: [
    'COMMODITY_DAMAGED',
    'COMMODITY_QUALITY_PROBLEM',
    'COMMODITY_ITEM_MISMATCH',
    'COMMODITY_DELIVERY_MISMATCH',
    'COMMODITY_MISSING',
    'DO_NOT_WANT',
    'OTHER',
  ],
  cold: ['TEMPERATURE_EXCEEDED_UPON_ARRIVAL', 'TEMPERATURE_EXCEEDED_DURING_TRANSPORTATION', 'DAMAGED_PACKAGING'],
}

/**
 * A claim that is being filled in. `claim` holds the reckoned lines and amounts, and `id` is also
 * written into each line.
 */
interface Application {
  id: number
  type: AfterSale['type']
  claim: ReturnType<typeof reckonClaim>
}

/**
 * An exchange moves no money, so its available refund is 0 whatever was reckoned. `canReverseQty`
 * is what the buyer may still claim of the order line, while `reverseQty` from `lineView` is what
 * this claim asks for.
 */
export function applicationView(data: Data, order: Order, {id, type, claim}: Application) {
  const isCold = order.riders === 'COLD_CHAIN_SELF_RAPID'
  const reasons = type === 'SALE_CANCEL_BEFORE_SHIP' ? REASONS.before : REASONS.after
  return {
    reverseTradeOrder: {
      id,
      reverseTradeOrderType: type,
      tradeOrderId: order.id,
      availableRefundAmt: toYuan(type === 'SALE_EXCHANGE' ? 0 : claim.maxRefund),
      refundCardDiscountAmount: toYuan(returnOf(order, {type, ...claim}).cards),
      medicalInsuranceOrder: isPaidByInsurance(data, order),
      reverseTradeOrderLineList: claim.lines.map((claimed) => ({
        ...lineView(data, order, claimed, id),
        canReverseQty: claimableQuantity(data, order, byId(order.lines, claimed.orderLineId)),
      })),
    },
    availableReasons: isCold ? [...REASONS.cold, ...reasons] : reasons,
  }
}

/** The shop can still refuse the goods when they arrive. */
const wasAccepted = ({steps}: AfterSale) =>
  steps.some(({stage}) => stage === 'WAITING_FOR_BUYER_RETURN' || stage === 'WAITING_FOR_REFUND')

/**
 * A refund counts as actual only at `REFUND_DONE`, and is 0 until then. The return address stays
 * visible once the claim has waited for the goods, even in later stages. Its district is cut after
 * three characters, so `shop.address` has to begin with a name of that length: 上海市浦东新区 becomes 上海市
 * and 浦东新区.
 */
export function afterSaleView(data: Data, afterSale: AfterSale): ReverseTradeOrder {
  const {id, code, type, steps, lines, amount, reason, text, pictures, returned, refusal} = afterSale
  const order = data.orders[afterSale.orderId]
  const shop = data.shops[order.shopId]
  const stage = stageOf(afterSale)
  const last = steps.at(-1)!
  // Decides what a refusal means. Before acceptance it is the result of the audit, so
  // `auditResult` is false. Afterwards the audit stays true and the refusal belongs to the check
  // of the goods. With neither, `auditResult` is undefined, as the shop hasn't decided.
  const isAccepted = wasAccepted(afterSale)
  return {
    id,
    reverseTradeOrderCode: code,
    reverseTradeOrderType: type,
    reverseTradeOrderStatus: stage,
    tradeType: tradeTypeOf(data, order),
    tradeOrderId: order.id,
    derivativeTradeOrderId: afterSale.newOrderId,
    archivedTime: afterSale.archivedAt,
    createdAt: steps[0].at,
    updatedAt: last.at,
    reverseReason: reason,
    applyRefundAmt: toYuan(amount),
    actualRefundAmt: stage === 'REFUND_DONE' ? toYuan(amount) : 0,
    refundCardDiscountAmount: toYuan(returnOf(order, afterSale).cards),
    returnMode: returned?.mode,
    operationList: afterSaleOffers(afterSale),
    reverseTradeOrderLineList: lines.map((line) => lineView(data, order, line, id)),
    baseDataInfo: {
      shop: sellerOf(data, order.shopId),
      notes: {
        [isAccepted ? 'qcRejectReason' : 'auditRejectReason']: refusal,
        auditResult: isAccepted || (refusal ? false : undefined),
      },
      remarkList: [{remark: text, entityType: 'BUYER', attachmentList: imagesOf(pictures)}],
      operationFlag: {revoke: stage === 'REVERSE_CANCELED', merchantRejectConfirm: isAccepted && !!refusal},
      returnAddress: steps.some((step) => step.stage === 'WAITING_FOR_BUYER_RETURN')
        ? {
            personName: '松果湾售后',
            phone: shop.mobile,
            address: shop.detailAddress,
            district: [
              {level: 1, name: shop.address.slice(0, 3)},
              {level: 3, name: shop.address.slice(3)},
            ],
          }
        : undefined,
      timeline: {stopTime: ['REVERSE_CANCELED', 'REVERSE_CLOSE'].includes(stage) ? last.at : undefined},
    },
  }
}

/**
 * Withdrawal is offered only while the buyer has to send the goods back and in the stages under
 * `default`. The other cases leave it out even if `canWithdraw` allows it.
 */
function afterSaleOffers(afterSale: AfterSale): string[] {
  const withdrawal = canWithdraw(afterSale) ? ['cancelAfterSales'] : []
  switch (stageOf(afterSale)) {
    case 'WAITING_FOR_BUYER_RETURN':
      return ['returnItems', ...withdrawal]
    case 'WAITING_FOR_QC_DONE':
      return ['checkLogistics']
    case 'WAITING_FOR_BUYER_CONFIRMED':
      return ['confirmReceiveReplacement']
    case 'REVERSE_CLOSE':
      return ['checkSellerRejectReason']
    default:
      return withdrawal
  }
}

/** The step in which each stage is shown, and the status of that step. */
const CURRENT_STEPS: Partial<Record<AfterSaleStage, [key: string, status: string]>> = {
  WAITING_FOR_AUDIT_BY_SELLER: ['APPLY', 'process'],
  WAITING_FOR_BUYER_RETURN: ['AUDIT', 'finish'],
  WAITING_FOR_QC_DONE: ['RETURN', 'process'],
  WAITING_FOR_REFUND: ['REFUND', 'process'],
  REFUND_DONE: ['REFUND', 'finish'],
  WAITING_FOR_SELLER_SHIP: ['QC', 'finish'],
  WAITING_FOR_BUYER_CONFIRMED: ['SHIP', 'process'],
  REVERSE_DONE: ['REVERSE_DONE', 'finish'],
  REVERSE_CLOSE: ['AUDIT', 'error'],
}

/**
 * Every key in `STEPS` needs an entry here, or `afterSaleDetail` throws when it looks up the name.
 * The type doesn't check this, since the keys are plain strings.
 */
const NAMES: Record<string, Record<Locale, string>> = {
  APPLY: {'zh-CN': '提交申请', 'en-US': 'Request'},
  AUDIT: {'zh-CN': '商家审核', 'en-US': 'Review'},
  RETURN: {'zh-CN': '寄回商品', 'en-US': 'Send back'},
  QC: {'zh-CN': '商家验货', 'en-US': 'Check'},
  REFUND: {'zh-CN': '退款', 'en-US': 'Refund'},
  SHIP: {'zh-CN': '商家发货', 'en-US': 'Send out'},
  REVERSE_DONE: {'zh-CN': '完成', 'en-US': 'Done'},
}

/**
 * The steps appear in this order. Only a return and an exchange include sending goods back and
 * checking them.
 */
const STEPS: Record<AfterSale['type'], string[]> = {
  SALE_CANCEL_AFTER_PAID: ['APPLY', 'REFUND'],
  SALE_CANCEL_BEFORE_SHIP: ['APPLY', 'AUDIT', 'REFUND'],
  SALE_REFUND: ['APPLY', 'AUDIT', 'REFUND'],
  SALE_RETURN: ['APPLY', 'AUDIT', 'RETURN', 'QC', 'REFUND'],
  SALE_EXCHANGE: ['APPLY', 'AUDIT', 'RETURN', 'QC', 'SHIP', 'REVERSE_DONE'],
}

/** The first of these stages in a claim tells when the step was reached. */
const REACHED_WITH: Record<string, AfterSaleStage[]> = {
  AUDIT: ['WAITING_FOR_BUYER_RETURN', 'WAITING_FOR_REFUND', 'REVERSE_CLOSE'],
  RETURN: ['WAITING_FOR_QC_DONE'],
  QC: ['WAITING_FOR_SELLER_SHIP', 'WAITING_FOR_REFUND'],
  REFUND: ['REFUND_DONE'],
  SHIP: ['WAITING_FOR_BUYER_CONFIRMED'],
  REVERSE_DONE: ['REVERSE_DONE'],
}

/**
 * A step that hasn't been reached has no time. In a return, `WAITING_FOR_BUYER_RETURN` dates the
 * audit and the later `WAITING_FOR_REFUND` dates the check.
 */
export function afterSaleDetail(data: Data, afterSale: AfterSale, locale: Locale): ReverseOrderDetail {
  const {type, steps} = afterSale
  const isWithdrawn = stageOf(afterSale) === 'REVERSE_CANCELED'
  // A withdrawn claim is shown at the step where it stopped. If it was withdrawn during the audit,
  // the current step is `APPLY`, with the status `error`.
  const {stage} = steps.findLast((step) => step.stage !== 'REVERSE_CANCELED')!
  const [currentKey, status] = CURRENT_STEPS[stage] ?? []
  const order = data.orders[afterSale.orderId]
  // `REVERSE_CLOSE` normally points to `AUDIT`. If the shop had accepted the claim before, the
  // refusal came with the check, so the step becomes `QC`.
  return {
    reverseTradeOrder: afterSaleView(data, afterSale),
    stepProcessList: STEPS[type].map((key): AfterSaleStep => ({
      key,
      desc: NAMES[key][locale],
      time: key === 'APPLY' ? steps[0].at : steps.find((step) => REACHED_WITH[key]?.includes(step.stage))?.at,
    })),
    currentKey: stage === 'REVERSE_CLOSE' && wasAccepted(afterSale) ? 'QC' : currentKey,
    currentStatus: isWithdrawn ? 'error' : status,
    tradeSource: {channel: {code: order.isInHouse ? 'INTERNAL' : 'B2C'}},
  }
}
