import {postApiTradeReverseBuyPage} from '@/api/trade/after-sales'
import {postApiTradeOrderPage} from '@/api/trade/order'
import {paymentStateOf} from '@/components/order/payment-state'
import {useAnswer} from '@/hooks/use-answer'
import {useCommonData} from '@/services/common-data'
import type {ItemParams} from './params'

const first = {pageNo: 1, pageSize: 1}

/** Whether the page was opened from a paid order. After-sale requests exist only for paid orders. */
export function useHasPaid({orderCode, reverseTradeOrderCode}: ItemParams) {
  const isSignedIn = !!useCommonData().user.id
  const order = useAnswer(isSignedIn && orderCode ? postApiTradeOrderPage : null, {
    ...first,
    fuzzyValue: {value: orderCode},
    searchStatus: {value: 'ALL_ORDER'},
  })
  const afterSales = useAnswer(isSignedIn && !orderCode && reverseTradeOrderCode ? postApiTradeReverseBuyPage : null, {
    ...first,
    reverseTradeOrderCode,
  })
  // The search also finds orders by a part of their code, or by the name of their goods.
  const found = order.data?.data?.find((one) => one.orderCode === orderCode)
  return (!!found && paymentStateOf(found) === 'paid') || !!afterSales.data?.reverseTradeOrderPaging?.count
}
