import {createContext, use} from 'react'
import {isEqual} from 'es-toolkit/predicate/isEqual'
import type {ReceiveAddress} from '@/api/basic/address'
import type {CalculatedOrder, Calculation, OfferedCoupon, TimeSlot} from '@/api/trade/checkout'
import type {CheckoutCommonData, DeliveryMethod} from '@/services/checkout'
import type {CheckoutParams} from './params'

/** The coupon to use. `forceUnuse` also keeps the backend from choosing a coupon by itself. */
export type CouponChoice = {coupon: OfferedCoupon; forceUnuse: false} | {coupon: null; forceUnuse: true}

/**
 * The changes that the buyer can make. After each one the backend calculates the order again, and the page shows its
 * answer.
 */
export interface CheckoutActions {
  reload: () => void
  /** Until `place` has ended, a return to the page, as from the login, calculates nothing. */
  whilePlacing: <Result>(place: () => Promise<Result>) => Promise<Result>
  /** Takes back whatever the backend hasn't answered. */
  undo: () => void
  changeMethod: (method: DeliveryMethod) => void
  changeAddress: (address: ReceiveAddress) => void
  changeTime: (shopId: number, slot: TimeSlot) => void
  /** `type` is a code of `ORDER_DELIVERY_METHOD` and tells how the store's riders come. */
  changeRiders: (shopId: number, type: string) => void
  /** Without `shopId`, the coupon is one of the platform's. */
  chooseCoupon: (choice: CouponChoice, shopId?: number) => void
  /** Called after the buyer has got another coupon, which the backend may use by itself. */
  useNewCoupon: () => void
  /** Pays with health beans, or with points in the points mall. */
  usePoints: (isWanted: boolean) => void
  useCommission: (isWanted: boolean) => void
  openCards: () => void
}

/** An answer of the backend, with what was known when it came. It never changes. */
export interface Answered {
  answer: Calculation
  /** The choices to which this is the answer: the buyer's, and those that the backend has made. */
  choices: CheckoutCommonData
  /** All ways of delivery that the goods have allowed since the checkout was opened. */
  ways: string[]
  /** Whether the goods can't reach the buyer in the way that was intended at first. */
  isFar: boolean
  /** The buyer's addresses as they were then. */
  addresses: ReceiveAddress[]
}

/** Tells whether the draft still holds the choices of this answer. Otherwise nothing may be ordered. */
export const isAnswered = ({choices}: Answered, draft: CheckoutCommonData) => isEqual({...draft, ...choices}, draft)

/** The order that is about to be placed, as in the backend's last answer. All sections of the page read it. */
export interface Checkout extends Answered, CheckoutActions {
  params: CheckoutParams
  /** The way of delivery in this answer. The buyer may have chosen another one since. */
  method: DeliveryMethod | undefined
  /** Tells which sections the order needs. */
  visible: NonNullable<Calculation['visibleTO']>
  contract: NonNullable<Calculation['renderTradeContractRspVO']>
  orders: CalculatedOrder[]
}

export const CheckoutContext = createContext<Checkout | null>(null)

/**
 * Gives the sections of the checkout its data. The buyer's own choices are in the slot `preOrderCommonData`: see
 * `useSlot`.
 */
export function useCheckout() {
  const checkout = use(CheckoutContext)
  if (!checkout) throw new Error('There is no checkout above.')
  return checkout
}
