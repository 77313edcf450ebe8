import type {InsuredOrder} from '@/api/trade/medical-insurance'
import {PAY_CHANNEL_ENUM} from '@/constants/payment'
import {readStoredJson} from '@/utils/stored-json'

/** An order from a partner's platform. It stays in the storage until it has been paid. */
export interface PlatformOrder {
  ordId?: number | string
  /** The partner's code. */
  type?: string
}

export const PLATFORM_ORDER = 'platformOrd'

export const readPlatformOrder = () => readStoredJson<PlatformOrder>(PLATFORM_ORDER, {})

/** The order as the insurer knows it. If a partner has sent the order, the partner's id is used. */
export const orderOf = ({ordId, type}: PlatformOrder, tradeOrderId?: number | string): InsuredOrder =>
  ordId ? {orderId: ordId, platform: type} : {orderId: tradeOrderId}

/** Partners whose orders end on a result page of this app. */
export const PARTNERS_WITH_RESULT: readonly string[] = ['MT', 'JD', 'SZWJCF']

/** The page that shows how the payment has ended. Undefined if the mini program that has sent the buyer shows it. */
export function resultPageOf({platform = ''}: InsuredOrder, method?: string | null) {
  if (method === PAY_CHANNEL_ENUM.SHENZHEN_ONLINE_MEDICAL) return 'EBaoResult'
  return PARTNERS_WITH_RESULT.includes(platform) ? 'PlatformEBaoResult' : undefined
}
