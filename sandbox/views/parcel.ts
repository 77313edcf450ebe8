/*
 * Shows parcels in three forms: one on its way to the buyer, one waiting to be signed for, and one
 * sent back after a sale. Tracking isn't stored but derived from the times of sending and signing,
 * so it moves on as now does. The lines in a parcel are rendered as order lines, with the quantity
 * that this parcel holds.
 */
import {range} from 'es-toolkit'
import type {FulfillmentPackage, LogisticsNode, PackageToSign} from '@/api/trade/packages'
import {timeInChina} from '@/utils/clock'
import type {Data} from '../records'
import type {AfterSale, Order, Parcel} from '../records/trade'
import {byId} from '../service'
import {SECOND} from '../time'
import {stageOf} from '../trade/after-sales'
import {sellerOf} from './order'
import {orderLine} from './order-line'

const STATIONS = ['快件已揽收', '快件已到达上海分拨中心', '快件已到达派送网点', '快递员正在派送，请保持电话畅通']
/**
 * A parcel passes a station every 5 seconds, the first at the moment of sending. After 12 seconds
 * it has passed those at 0, 5 and 10.
 */
const STATION_MS = 5 * SECOND

interface Moment {
  at: number
  context: string
  signForStatus?: string
}

const node = (at: number, context: string, signForStatus?: string): Moment => ({at, context, signForStatus})

/**
 * The numeric time is replaced by its text, and the other fields pass through.
 */
const nodes = (track: Moment[]): LogisticsNode[] =>
  track.map(({at, ...moment}) => ({...moment, ftime: timeInChina(at)}))

/** The latest first. */
export function trackOf({sentAt, signedAt}: Pick<Parcel, 'sentAt' | 'signedAt'>, now: number) {
  // Matched to STATIONS by index, so both lists must keep the same length and order. The two
  // middle stations have no state.
  const states = ['已揽收', undefined, undefined, '派送中']
  // Signing stops the track: a parcel signed after 7 seconds keeps only the stations at 0 and 5,
  // however late it is now.
  const passed = range(STATIONS.length)
    .map((index) => ({at: sentAt + index * STATION_MS, index}))
    .filter(({at}) => at <= (signedAt ?? now))
    .map(({at, index}) => node(at, STATIONS[index], states[index]))
  // The signature is added last, so that reversing puts it on top.
  return [...passed, ...(signedAt ? [node(signedAt, '您的快件已签收，感谢使用', '已签收')] : [])].toReversed()
}

/**
 * Lines that are missing from the parcel, or have quantity 0 in it, are left out.
 */
const linesIn = (data: Data, order: Order, {quantities}: Parcel) =>
  order.lines
    .filter(({id}) => quantities[id])
    .map((line) => ({
      itemId: line.id,
      actualExecuteQty: quantities[line.id],
      tradeOrderLine: orderLine(data, order, line),
    }))

export const parcelView = (data: Data, order: Order, parcel: Parcel, now: number): FulfillmentPackage => ({
  id: parcel.id,
  serviceCode: parcel.code,
  serviceProvider: {name: parcel.carrier},
  logisticsList: nodes(trackOf(parcel, now)),
  fulfillmentProgressList: linesIn(data, order, parcel),
})

export const parcelToSign = (data: Data, order: Order, parcel: Parcel): PackageToSign => ({
  id: parcel.id,
  shop: sellerOf(data, order.shopId),
  packageStatus: parcel.signedAt ? 'SIGNED' : 'DELIVERED',
  serviceProvider: {name: parcel.carrier},
  serviceCode: parcel.code,
  operationList: parcel.signedAt ? [] : [{operation: 'confirm'}],
  packageLineList: linesIn(data, order, parcel),
})

/** The parcel has no number until a courier has fetched it. */
export function returnedParcelView(data: Data, afterSale: AfterSale, now: number): FulfillmentPackage[] {
  const {id, orderId, lines, returned} = afterSale
  // Nothing has been sent back yet, so there is no parcel to show.
  if (!returned) return []
  const order = data.orders[orderId]
  const {mode, carrier, at} = returned
  // Every stage other than this one counts as fetched.
  const isFetched = stageOf(afterSale) !== 'WAITING_FOR_QC_DONE'
  // A recorded number wins. Otherwise one is made from the id after the fetching, such as
  // SF7400000012 for id 12. Until there is a number, the tracking list stays empty.
  const code = returned.code ?? (isFetched ? `SF${7_400_000_000 + id}` : undefined)
  return [
    {
      id,
      serviceCode: code,
      serviceProvider: {name: carrier},
      pickupStatus: mode === 'SF_PICK_UP' ? (isFetched ? 'COMPLETED_PICKUP' : 'WAITING_FOR_PICKUP') : undefined,
      logisticsList: code ? nodes(trackOf({sentAt: at}, now)) : [],
      fulfillmentProgressList: lines.map(({orderLineId, quantity}) => ({
        itemId: orderLineId,
        actualExecuteQty: quantity,
        tradeOrderLine: orderLine(data, order, byId(order.lines, orderLineId)),
      })),
    },
  ]
}
