import {TRADE_TYPE} from '@/constants/order'
import type {CheckoutCommonData} from '@/services/checkout'
import type {CheckoutInput} from '@/services/checkout/input'
import type {RouteParams} from '@/services/navigation/types'

type Route = Partial<RouteParams['PreOrder']>

/** What kind of purchase is confirmed. It stays the same while the checkout is open. */
export interface CheckoutParams {
  route: Route
  input: Partial<CheckoutInput>
  /** What is sent as `tradeType`. */
  tradeType: string
  isPointsMall: boolean
  /** From a store nearby, which brings the goods or has them fetched. */
  isNearby: boolean
  /** From abroad, through the customs. */
  isCbe: boolean
  /** The balance of a presale is paid, nothing is ordered. */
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
    isNearby: isO2o || (isPointsMall && input.integralMall?.shopType === 'O2O'),
    isCbe: type === 'cbe',
    isBalance: !!route.tradeContractId,
  }
}

/** Whether there is anything to confirm. After a reload there isn't. */
export const hasOrder = (route: Route, slot: CheckoutCommonData | null | undefined) =>
  !!route.tradeContractId || !!(route.from && slot?.redirectParams)
