import type {ReceiveAddress} from '../basic/address'
import {post} from '../endpoint'

// A courier fetches goods that go back to a shop. Each of these three endpoints is a flow of the low-code platform,
// which takes its argument in a list.

interface ReturnedOrder {
  reverseTradeOrder: {id: number}
  reverseTradeOrderCode?: string
}

export const findReturnAddresses = post<
  {tradeContract?: {selectedAddress?: ReceiveAddress | null} | null; returnAddress?: ReceiveAddress | null} | null,
  [ReturnedOrder]
>('/api/pellmar/flow/bbc_trade_QueryReverseTradeOrderFlow')

/** The hours in which the courier comes to an address, such as "09:00" and "18:00". */
export const findPickupHours = post<
  {msgData?: {startTm?: string | null; endTm?: string | null} | null} | null,
  [{address: string; province: string; city: string; county: string; version: string}]
>('/api/pellmar/flow/bbc_trade_QueryAndCheckPickupTimeFlow')

export const bookPickup = post<
  unknown,
  [
    ReturnedOrder & {
      /** A time such as "2026-12-28 10:00". */
      bookTime: string
      sendAddress: Pick<ReceiveAddress, 'id' | 'districtList'>
      returnMode: 'SF_PICK_UP'
    },
  ]
>('/api/pellmar/flow/bbc_trade_CreatePickupOrderFlow')
