import type {ReverseApplyRequest} from '@/api/trade/after-sales'
import type {BoughtSku} from '@/api/trade/order'
import type {Description} from '@/components/evaluation/text-and-pictures'
import {APPLY_TYPE} from '@/constants/after-sales'
import type {MessageId} from '@/locales/zh-cn'
import {lineIdOf} from './use-application'
import type {Application} from './use-application'

type ApplyType = keyof typeof APPLY_TYPE

export const isApplyType = (type: string | null | undefined): type is ApplyType =>
  !!type && Object.hasOwn(APPLY_TYPE, type)

/** The message for a wrong amount. An empty field is fine while the buyer is typing. */
export function faultOf(amount: string, most: number): MessageId | undefined {
  if (!amount) return undefined
  if (!/^\d+\.?\d{0,2}$/.test(amount)) return 'trade.asApply.pleaseEnterCorrectFormat'
  return Number(amount) > most ? 'trade.asApply.refundAmountLimited' : undefined
}

interface Claim {
  orderId: number
  type: ApplyType
  reason: string
  description: Description
  amount: number | string | undefined
  /** The goods that the buyer wants instead, by the id of the order's line. */
  exchanges: Record<number, BoughtSku>
}

export function applyRequestOf({order}: Application, claim: Claim): ReverseApplyRequest {
  const {orderId, type, reason, description, amount, exchanges} = claim
  const files = description.images.map((url) => ({url: url.replace(/^https:/, '')}))
  return {
    reverseTradeOrder: {
      id: order.id,
      tradeOrderId: orderId,
      reverseTradeOrderType: type,
      reverseReason: reason,
      baseDataInfo: {remarkList: [{remark: description.text, entityType: 'BUYER', attachmentList: {files}}]},
      applyRefundAmt: amount,
      // The backend expects the whole amount in each line.
      reverseTradeOrderLineList: (order.reverseTradeOrderLineList ?? []).map((line) => ({
        ...line,
        derivativeShopSku: exchanges[lineIdOf(line)] ?? line.shopSku,
        applyRefundAmt: amount,
      })),
    },
  }
}
