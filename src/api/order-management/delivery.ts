import type {Id} from '@/api/types'
import {post} from '../endpoint'

interface Parcel {
  allotOrderId: Id<'parcel'>
}

export interface Sender {
  senderName?: string | null
  senderMobile?: string | null
  senderAddress?: string | null
}

export const getDeliveryInfo = post<Sender | null, Parcel>('/api/order/getDeliveryInfo')

/** `id` finds the carrier's accounts. Orders name the carrier by the `id` of its `entity` instead. */
export interface Carrier {
  id: number
  entity?: {id: number; entityName?: string | null} | null
}

export const getCarrierList = post<{data?: Carrier[] | null} | null, {roleCategory: string}>(
  '/api/order/getCarrierList',
)

interface CarrierAccount {
  id: number
  accountName?: string | null
}

export const getCarrierAccountList = post<
  {data?: CarrierAccount[] | null} | null,
  {carrierId: number; roleCategory: string}
>('/api/order/getCarrierAccountList')

/** The carrier that the store's rules choose for a parcel. */
export const getCourierByAllotOrderId = post<{id?: number} | null, Parcel>('/api/order/getCourierByAllotOrderId')

type CourierCall =
  | {callType: 'BY_RULE'; carrierAccountId: number}
  /** The staff already have a parcel number from the carrier. */
  | {callType: 'CUSTOM'; carrierId: number; expressOrderCode: string}

export const callCourier = post<unknown, Parcel & {[Field in keyof Sender]-?: string} & CourierCall>(
  '/api/order/callCourier',
)
export const cancelExpress = post<unknown, Parcel & {fulfilmentOrderId: Id<'order'> | undefined}>(
  '/api/order/cancelExpress',
)
/** Lets a parcel go on that the carrier was told to stop. */
export const cancelIntercept = post<unknown, Parcel & {fulfilmentOrderId: Id<'order'> | undefined}>(
  '/api/order/cancelIntercept',
)
export const expressDeliver = post<unknown, Parcel>('/api/order/expressDeliver')

export interface LogisticsDetail {
  logisticTrackResponse?: {
    channelKdLogisticTrack?: {
      logisticName?: string | null
      waybillNumber?: string | null
      /** The latest event comes last. */
      tracksList?: {acceptContext?: string | null; acceptTime?: number | string | null}[] | null
    } | null
  } | null
}

export const getLogisticsDetail = post<LogisticsDetail | null, Parcel>('/api/order/getLogisticsDetail')

interface StoreOrder {
  fulfilmentOrderId: Id<'order'>
}

interface ChosenCarrier {
  callType: 'CUSTOM'
  carrierId: number
  carrierAccountId: number
}

export const callDeliveryRider = post<unknown, StoreOrder & ({callType: 'BY_RULE'} | ChosenCarrier)>(
  '/api/order/callDeliveryRider',
)
/** Hands an order over from the store's own staff to a carrier's riders. */
export const selfToExpressDelivery = post<unknown, StoreOrder & ChosenCarrier>('/api/order/selfToExpressDelivery')

export interface Deliverer {
  expressDriverName: string
  expressDriverPhone: string
}

/** Somebody of the store's staff delivers the order. `toSelfDelivery` does the same after a rider was called. */
export const selfDelivery = post<unknown, StoreOrder & Deliverer>('/api/order/selfDelivery')
export const toSelfDelivery = post<unknown, StoreOrder & Deliverer>('/api/order/expressToSelfDelivery')
export const delivered = post<unknown, StoreOrder>('/api/order/delivered')
