import {GEOCODER_ADDRESS, GEOCODER_KEY} from '@/constants/environments'
import {post} from '../endpoint'
import {request} from '../request'

/** How a cold delivery went. Moments are milliseconds. */
export interface ColdChainReceipt {
  rider?: string | null
  boxNumber?: string | null
  startTime?: number | null
  endTime?: number | null
  /** At the door, in degrees Celsius. */
  finishTemp?: number | string | null
  track?: {temp?: number | string | null; createdAt?: number | string | null}[] | null
  signedTime?: number | null
  /** "PROCESSING" during an after-sale. */
  reverseStatus?: string | null
  /** "Verified" and "Delivered" need no answer of the buyer's any more. */
  transportStatus?: string | null
  startAddressShort?: string | null
  startAddress?: string | null
  endAddressShort?: string | null
  endAddress?: string | null
}

export const coldChainDetail = post<ColdChainReceipt | null, {tradeOrderId: number}>(
  '/api/trade/order/coldChain/detail',
)
export const coldChainSign = post<unknown, {tradeOrderId: number}>('/api/trade/order/coldChain/sign')

/** Tells the store what goes with an after-sale: "1" all was refused, "2" a part, "3" it was refused on the receipt. */
export const coldChainReject = post<unknown, {tradeOrderId: number; rejectType: string}>(
  '/api/trade/order/coldChain/reject',
)

/** The geocoder wants to be asked about one place with every receipt that shows. Nobody reads what it answers. */
export const getGeoCoder = (site: string) =>
  request(`${site}/ws/geocoder/v1/`, {
    payload: {key: GEOCODER_KEY, address: GEOCODER_ADDRESS},
    quiet: true,
    preventToLogin: true,
  })
