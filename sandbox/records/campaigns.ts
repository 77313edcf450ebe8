import type {Fen} from '../money'

/** A campaign holds for its products in every shop that sells them. */
export type Campaign = SingleCampaign | ThresholdCampaign

interface Basics {
  id: number
  name: string
  productIds: number[]
  startAt: number
  endAt: number
  /** It comes round again, at the same hours. */
  isDaily?: boolean
}

/** Lowers the price of each piece to `percent` of the shop's own. */
export type SingleCampaign = Basics & {
  groupType: 'SKU'
  percent: number
  /** It is announced so many milliseconds before it starts. */
  announcedFor?: number
  /** Until then, its products are sold at their ordinary price. */
  isSoldBefore?: boolean
} & (
    | {playType: 'STRAIGHT_DOWN' | 'SECKILL'}
    | {playType: 'GROUP_PURCHASING'; groupSize: number; isPasserbyGroup: boolean}
    | {playType: 'PRESELL'; preSellPayTypeDict: 'FULL_PAYMENT'; deliveryDay: number}
    | {playType: 'PRESELL'; preSellPayTypeDict: 'DEPOSIT_PAYMENT'; deliveryDay: number; deposit: Fen}
  )

/** Some who buy together. One that is full or too late can't be joined. */
export interface BuyingGroup {
  id: number
  campaignId: number
  expiredAt: number
  /** The first has opened it. */
  members: {id: number; name: string; avatar: string}[]
  /** When the last buyer it needed has joined. */
  filledAt?: number
}

/** Gives something once its lines, in one shop or in all, reach an amount or a number of pieces. */
export type ThresholdCampaign = Basics & {
  groupType: 'SHOP' | 'PLATFORM'
  /** What it says of itself on a card. */
  playTags: string
  threshold: {fee: Fen} | {quantity: number}
} & (
    | {playType: 'FULL_DEDUCTION'; displayKey: 'deduction'; deduction: Fen}
    | {playType: 'FULL_OFF'; displayKey: 'percent.discount'; percent: number}
    | (Rewards & {playType: 'FULL_GIFT'; displayKey: 'emit.free.gift'})
    | (Rewards & {playType: 'PROMOTION_EXCHANGE'; displayKey: 'emit.exchange'; exchangePrice: Fen})
  )

/** What the buyer chooses from, and how many pieces of it they may take. */
interface Rewards {
  giftSkuIds: number[]
  pieces: number
}
