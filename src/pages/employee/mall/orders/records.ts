import {postApiTradeReverseBuyPage} from '@/api/trade/after-sales'
import type {ReverseTradeOrder} from '@/api/trade/after-sales'
import {postApiTradeOrderCommentQueryPageV2} from '@/api/trade/evaluation'
import type {TradeOrder} from '@/api/trade/order'
import {getListedOrders} from '@/components/order/card/listed'
import type {ListedOrder} from '@/components/order/card/listed'
import {ORDER_TABS} from '@/constants/order'
import {mapRows} from '@/hooks/use-pagination/pages'
import type {PageArgs} from '@/hooks/use-pagination/pages'
import type {MessageId} from '@/locales/zh-cn'

interface RecordTab {
  key: string
  title: MessageId
  isArchived: boolean
  /** The status of the orders in this tab. Tabs without it show after-sales. */
  status?: string
}

/** Current orders and their after-sales, followed by archived orders and theirs. */
export const tabs: readonly RecordTab[] = [
  ...ORDER_TABS.filter(({isArchived}) => !isArchived),
  {key: 'refund', title: 'common.helper.orderRefund', isArchived: false},
  ...ORDER_TABS.filter(({isArchived}) => isArchived),
  {key: 'refundHistory', title: 'common.helper.refundHistory', isArchived: true},
]

/** Orders without an evaluation. They have no tab, but a link may open them. */
const TO_EVALUATE = 'waitingComment'

/** An order and an after-sale can have the same id, so this `id` also contains the kind. */
export type StaffRecord = {id: string} & (
  | {order: ListedOrder}
  | {afterSale: ReverseTradeOrder}
  | {toEvaluate: TradeOrder}
)

interface Query extends PageArgs {
  tab: string
  /** Part of an order's number, or of the name of a product or store. */
  word: string
}

export async function getRecords({tab, word, pageNo = 1, pageSize = 10}: Query): Promise<{data: StaffRecord[]}> {
  const page = {pageNo, pageSize}
  if (tab === TO_EVALUATE) {
    const found = await postApiTradeOrderCommentQueryPageV2({
      ...page,
      isArchived: false,
      ...(word && {fuzzyValue: word}),
    })
    return mapRows(found, (toEvaluate) => ({id: `to evaluate ${toEvaluate.id}`, toEvaluate}))
  }
  const {status, isArchived} = tabs.find(({key}) => key === tab) ?? tabs[0]!
  const query = {...page, isArchived, fuzzyValue: {value: word}}
  if (!status) {
    const found = await postApiTradeReverseBuyPage(query)
    const claims = found?.reverseTradeOrderPaging ?? null
    return mapRows(claims, (afterSale) => ({id: `after-sale ${afterSale.id}`, afterSale}))
  }
  const found = await getListedOrders({...query, searchStatus: {value: status}, nonCurrentSalesPlatform: false})
  return mapRows(found, (order) => ({id: `order ${order.id}`, order}))
}
