/*
 * Searches the desk's orders and marks every row with a `kind`, by which code such as `linesOf`
 * picks the fields to read. The kind follows from the query alone, so the rows of one answer all
 * have the same kind.
 */
import {postApiOrderSearch} from '@/api/order-management/orders'
import type {OmsAfterSale, OmsOrder, OmsOrderQuery, OmsParcel, OmsPaper} from '@/api/order-management/orders'
import {mapRows} from '@/hooks/use-pagination/pages'
import {ORDER_TYPE} from './vocabulary'

export type DeskOrder = OmsOrder & {kind: 'order'}
export type DeskParcel = OmsParcel & {kind: 'parcel'}
export type DeskAfterSale = OmsAfterSale & {kind: 'after-sale'}
export type DeskPaper = OmsPaper & {kind: 'paper'}

export type DeskRecord = DeskOrder | DeskParcel | DeskAfterSale | DeskPaper

/**
 * The tab counts before the type: EXPRESS with the tab REVERSE gives 'after-sale', not 'parcel'.
 * Pick-up and flash both end as 'order'.
 */
function kindOf({orderType, tabType}: OmsOrderQuery): DeskRecord['kind'] {
  if (tabType === 'REVERSE') return 'after-sale'
  if (orderType === ORDER_TYPE.offline) return 'paper'
  return orderType === ORDER_TYPE.express ? 'parcel' : 'order'
}

/** The backend doesn't say of which kind its records are. The tab that was asked for tells it. */
export async function searchDesk(query: OmsOrderQuery) {
  const answer = await postApiOrderSearch(query)
  const kind = kindOf(query)
  return mapRows(answer, (row) => ({...row, kind}) as DeskRecord)
}
