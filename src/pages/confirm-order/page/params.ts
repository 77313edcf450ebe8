import {TRADE_TYPE} from '@/constants/order'
import type {CheckoutCommonData} from '@/services/checkout'
import type {CheckoutInput} from '@/services/checkout/input'
import type {RouteParams} from '@/services/navigation/types'

type Route = Partial<RouteParams['PreOrder']>

/** The kind of purchase. It stays the same while the checkout is open. */
export interface CheckoutParams {
  route: Route
  input: Partial<CheckoutInput>
  tradeType: string
  isPointsMall: boolean
  /** The goods come from the buyer's cart, where gifts and exchange purchases can be chosen. */
  isFromCart: boolean
  /** The goods come from a nearby store, whose riders bring them or where the buyer collects them. */
  isNearby: boolean
  /** The goods come from abroad and pass the customs. */
  isCbe: boolean
  /** The buyer pays the balance of a presale. No new order is placed. */
  isBalance: boolean
}

export function paramsOf(route: Route, slot: CheckoutCommonData | null | undefined): CheckoutParams {
  const input: CheckoutParams['input'] = slot?.redirectParams ?? {}
  const type = input.tradeType
  const isO2o = type === 'o2o' || type === 'O2O'
  const isPointsMall = type === 'point'
  return {
    route,
    input,
    tradeType: isO2o
      ? TRADE_TYPE.o2o
      : isPointsMall
        ? TRADE_TYPE.points
        : type === 'cbe'
          ? TRADE_TYPE.cbe
          : TRADE_TYPE.b2c,
    isPointsMall,
    isFromCart: !!input.orderLineList?.some(({cartLineId}) => cartLineId),
    isNearby: isO2o || (isPointsMall && input.pointsMall?.shopType === 'O2O'),
    isCbe: type === 'cbe',
    isBalance: !!route.tradeContractId,
  }
}

/** Tells whether the page has an order to confirm. After a reload it has none. */
export const hasOrder = (route: Route, slot: CheckoutCommonData | null | undefined) =>
  !!route.tradeContractId || !!(route.from && slot?.redirectParams)
