import {createContext, use} from 'react'
import type {ReceiveAddress} from '@/api/basic/address'
import type {OfferedCoupon, RenderedOrder, TimeSlot, TradeRenderResult} from '@/api/trade/checkout'
import type {DeliveryMethod} from '@/services/checkout'
import type {CheckoutParams} from './params'

/** A coupon to use, or none: not even one that the backend would take. */
export type CouponChoice = {coupon: OfferedCoupon; forceUnuse: false} | {coupon: null; forceUnuse: true}

/** What the buyer can change. Each change asks the backend anew, whose answer shows what came of it. */
export interface CheckoutActions {
  /** Asks how the order stands now. */
  reload: () => void
  /** Like `usePoints` and `useCommission`, it ends when the answer has come. */
  changeMethod: (method: DeliveryMethod) => Promise<void>
  changeAddress: (address: ReceiveAddress) => void
  changeTime: (shopId: number, slot: TimeSlot) => void
  /** How a store's riders come: a code of `ORDER_DELIVERY_METHOD`. */
  changeRiders: (shopId: number, type: string) => void
  /** Without a shop, it is the platform's. */
  chooseCoupon: (choice: CouponChoice, shopId?: number) => void
  /** Health beans; in the points mall, points. */
  usePoints: (isWanted: boolean) => Promise<void>
  useCommission: (isWanted: boolean) => Promise<void>
  openCards: () => void
}

/** An answer of the backend's, and what it means for the ways of delivery. */
export interface Shown {
  answer: TradeRenderResult
  /** Offered, and in force. */
  methods: DeliveryMethod[]
  method: DeliveryMethod | undefined
  hasAddresses: boolean
}

/** The order that is about to be placed, as the backend last told. All that the sections show comes from here. */
export interface Checkout extends Shown, CheckoutActions {
  params: CheckoutParams
  /** What the order may and must have. */
  visible: NonNullable<TradeRenderResult['visibleTO']>
  contract: NonNullable<TradeRenderResult['renderTradeContractRspVO']>
  /** What each shop sells. */
  orders: RenderedOrder[]
}

export const CheckoutContext = createContext<Checkout | null>(null)

/** For the sections of the checkout. What the buyer has chosen stands in the slot `preOrderCommonData`. */
export function useCheckout() {
  const checkout = use(CheckoutContext)
  if (!checkout) throw new Error('There is no checkout above.')
  return checkout
}
