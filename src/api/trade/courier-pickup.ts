import type {ReceiveAddress} from '../basic/address'
import {post} from '../endpoint'

// A courier fetches what goes back to a shop. These three are flows: each takes a list that holds one record.

interface Returned {
  reverseTradeOrder: {id: number}
  reverseTradeOrderCode?: string
}

/** From where the goods are fetched, and where they go. */
export const findReturnAddresses = post<
  {tradeContract?: {selectedAddress?: ReceiveAddress | null} | null; returnAddress?: ReceiveAddress | null} | null,
  [Returned]
>('/api/pellmar/flow/bbc_trade_QueryReverseTradeOrderFlow')

/** Between which hours the courier comes to an address: "09:00" and "18:00". */
export const findPickupHours = post<
  {msgData?: {startTm?: string | null; endTm?: string | null} | null} | null,
  [{address: string; province: string; city: string; county: string; version: string}]
>('/api/pellmar/flow/bbc_trade_QueryAndCheckPickupTimeFlow')

export const bookPickup = post<
  unknown,
  [
    Returned & {
      /** "2026-12-28 10:00" */
      bookTime: string
      sendAddress: Pick<ReceiveAddress, 'id' | 'districtList'>
      returnMode: 'SF_PICK_UP'
    },
  ]
>('/api/pellmar/flow/bbc_trade_CreatePickupOrderFlow')
