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
 * A line for the refund, and one for each kind of goods. Stores write the names of goods, so these come last: a long name
 * can't push the amounts out of the message, and one with line breaks can't pass for a refund.
 */
export function describeClaim({reverseTradeOrderLineList: lines, applyRefundAmt: refund}: ReverseTradeOrder) {
  const goods = lines?.map(({shopSku, reverseQty}) =>
    tidy(`${claimedOf(shopSku, reverseQty)} ${shopSku?.skuName ?? ''}`, 1),
  )
  const money = refund ? [`${t('trade.asApply.refundAmount')} ${formatPrice({price: refund})}`] : []
  return [...money, ...(goods ?? [])].join('\n')
}
