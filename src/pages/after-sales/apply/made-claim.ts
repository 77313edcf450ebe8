import {postApiTradeReverseBuyPage} from '@/api/trade/after-sales'
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {claimedOf} from '@/components/after-sales/line'
import {tidy} from '@/kit/text/tidy'
import {t} from '@/services/intl'
import {formatPrice} from '@/utils/price'

export async function findClaim(id: number | undefined) {
  const newest = await postApiTradeReverseBuyPage({pageNo: 1, pageSize: 20, isArchived: false})
  return (newest.reverseTradeOrderPaging?.data ?? []).find((claim) => claim.id === id)
}

/**
 * A line for each amount, and one for each kind of goods. Stores write the names of goods, so these come last: a long
 * name can't push the amounts out of the message, and one with line breaks can't pass for a refund.
 */
export function describeClaim(claim: ReverseTradeOrder) {
  const amounts = [
    {label: 'trade.asApply.refundAmount', price: claim.applyRefundAmt},
    {label: 'trade.order.refundToCards', price: claim.refundCardDiscountAmount},
  ] as const
  const money = amounts.flatMap(({label, price}) => (price ? `${t(label)} ${formatPrice({price})}` : []))
  const goods = claim.reverseTradeOrderLineList?.map(({shopSku, reverseQty}) =>
    tidy(`${claimedOf(shopSku, reverseQty)} ${shopSku?.skuName ?? ''}`, 1),
  )
  return [...money, ...(goods ?? [])].join('\n')
}
