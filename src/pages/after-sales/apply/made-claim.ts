import {postApiTradeReverseBuyPage} from '@/api/trade/after-sales'
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {claimedOf} from '@/components/after-sales/line'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'

export async function findClaim(id: number | undefined) {
  const newest = await postApiTradeReverseBuyPage({pageNo: 1, pageSize: 20, isArchived: false})
  return (newest.reverseTradeOrderPaging?.data ?? []).find((claim) => claim.id === id)
}

/** A line for each kind of goods, and one for the refund. */
export function describeClaim({reverseTradeOrderLineList: lines, applyRefundAmt: refund}: ReverseTradeOrder) {
  const goods = lines?.map(({shopSku, reverseQty}) => `${shopSku?.skuName ?? ''} ${claimedOf(shopSku, reverseQty)}`)
  const money = refund ? [`${t('trade.asApply.refundAmount')} ${formatPrice({price: refund})}`] : []
  return [...(goods ?? []), ...money].join('\n')
}
