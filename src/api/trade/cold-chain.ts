import {GEOCODER_ADDRESS, GEOCODER_KEY} from '@/constants/environments'
import {post} from '../endpoint'
import {request} from '../request'

export interface ColdChainReceipt {
  rider?: string | null
  boxNumber?: string | null
  startTime?: number | null
  endTime?: number | null
  /** The temperature at the buyer's door, in degrees Celsius. */
  finishTemp?: number | string | null
  track?: {temp?: number | string | null; createdAt?: number | string | null}[] | null
  signedTime?: number | null
  /** "PROCESSING" means that an after-sale is under way. */
  reverseStatus?: string | null
  /** "Verified" and "Delivered" mean that the buyer has nothing left to confirm. */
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

/**
 * Tells the store what an after-sale is about: the buyer has refused all goods (1) or some of them (2), or
 * has refused the goods on the page of the cold receipt (3).
 */
export const coldChainReject = post<unknown, {tradeOrderId: number; rejectType: string}>(
  '/api/trade/order/coldChain/reject',
)

/** The geocoder must be asked about one fixed place whenever a receipt shows. The answer is not used. */
export const getGeoCoder = (site: string) =>
  request(`${site}/ws/geocoder/v1/`, {
    payload: {key: GEOCODER_KEY, address: GEOCODER_ADDRESS},
    quiet: true,
    preventToLogin: true,
  })
