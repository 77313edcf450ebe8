import type {Fen} from '../money'

/** A campaign applies to its products in every shop that sells them. */
export type Campaign = SingleCampaign | ThresholdCampaign

interface Basics {
  id: number
  name: string
  productIds: number[]
  startAt: number
  endAt: number
  isDaily?: boolean
}

/** The campaign lowers the price of each piece to `percent` % of the shop's price. */
export type SingleCampaign = Basics & {
  groupType: 'SKU'
  percent: number
  /** How many milliseconds before its start the campaign is announced. */
  announcedFor?: number
  /** Until the campaign starts, its products are sold at their ordinary price. */
  isSoldBefore?: boolean
} & (
    | {playType: 'STRAIGHT_DOWN' | 'SECKILL'}
    | {playType: 'GROUP_PURCHASING'; groupSize: number; isPasserbyGroup: boolean}
    | {playType: 'PRESELL'; preSellPayTypeDict: 'FULL_PAYMENT'; deliveryDay: number}
    | {
        playType: 'PRESELL'
        preSellPayTypeDict: 'DEPOSIT_PAYMENT'
        deliveryDay: number
        deposit: Fen
        /** When the balance can be paid. Unpaid orders close at the end, and the shop keeps the deposit. */
        balancePeriod: {startAt: number; endAt: number}
      }
  )

export interface BuyingGroup {
  id: number
  campaignId: number
  expiredAt: number
  /** The first member has opened the group. */
  members: {id: number; name: string; avatar: string}[]
  filledAt?: number
}

/** The campaign rewards a purchase that reaches an amount or a number of pieces, in one shop or in all together. */
export type ThresholdCampaign = Basics & {
  groupType: 'SHOP' | 'PLATFORM'
  /** The campaign's text on a product card. */
  playTags: string
  threshold: {fee: Fen} | {quantity: number}
} & (
    | {playType: 'FULL_DEDUCTION'; displayKey: 'deduction'; deduction: Fen}
    | {playType: 'FULL_OFF'; displayKey: 'percent.discount'; percent: number}
    | (Rewards & {playType: 'FULL_GIFT'; displayKey: 'emit.free.gift'})
    | (Rewards & {playType: 'PROMOTION_EXCHANGE'; displayKey: 'emit.exchange'; exchangePrice: Fen})
  )

/** Buyers choose from these SKUs, and may take up to `pieces` of them. */
interface Rewards {
  giftSkuIds: number[]
  pieces: number
}
