import {createContext, use} from 'react'
import type {ReceiveAddress} from '@/api/basic/address'
import type {OfferedCoupon, RenderedOrder, TimeSlot, TradeRenderResult} from '@/api/trade/checkout'
import type {DeliveryMethod} from '@/services/checkout'
import type {CheckoutParams} from './params'

/** A coupon to use, or none. `forceUnuse` keeps the backend from choosing one itself. */
export type CouponChoice = {coupon: OfferedCoupon; forceUnuse: false} | {coupon: null; forceUnuse: true}

export interface CheckoutActions {
  reload: () => void
  /** Like `usePoints` and `useCommission`, this ends when the answer has come. */
  changeMethod: (method: DeliveryMethod) => Promise<void>
  changeAddress: (address: ReceiveAddress) => void
  changeTime: (shopId: number, slot: TimeSlot) => void
  /** `type` is a code of `ORDER_DELIVERY_METHOD`. */
  changeRiders: (shopId: number, type: string) => void
  /** Without a shop, the coupon is one of the platform. */
  chooseCoupon: (choice: CouponChoice, shopId?: number) => void
  /** Switches health beans on or off. In the points mall these are points. */
  usePoints: (isWanted: boolean) => Promise<void>
  useCommission: (isWanted: boolean) => Promise<void>
  openCards: () => void
}

export interface Shown {
  answer: TradeRenderResult
  methods: DeliveryMethod[]
  method: DeliveryMethod | undefined
  hasAddresses: boolean
}

/** The order that is about to be placed, as the backend last answered. All sections show it. */
export interface Checkout extends Shown, CheckoutActions {
  params: CheckoutParams
  /** Tells which parts of the page are shown, and what the buyer must fill in. */
  visible: NonNullable<TradeRenderResult['visibleTO']>
  contract: NonNullable<TradeRenderResult['renderTradeContractRspVO']>
  orders: RenderedOrder[]
}

export const CheckoutContext = createContext<Checkout | null>(null)

/** For the sections of the checkout. The buyer's own choices are in the slot `preOrderCommonData`. */
export function useCheckout() {
  const checkout = use(CheckoutContext)
  if (!checkout) throw new Error('There is no checkout above.')
  return checkout
}
