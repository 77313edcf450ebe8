import type {InsuredOrder} from '@/api/trade/medical-insurance'
import {PAY_CHANNEL_ENUM} from '@/constants/payment'
import {readStoredJson} from '@/utils/stored-json'

/** An order from a partner's platform. It waits in the storage until it has been paid for. */
export interface PlatformOrder {
  ordId?: number | string
  /** The partner's code. */
  type?: string
}

export const PLATFORM_ORDER = 'platformOrd'

export const readPlatformOrder = () => readStoredJson<PlatformOrder>(PLATFORM_ORDER, {})

/** How the insurer is told which order is meant: the partner's, if there is one. */
export const orderOf = ({ordId, type}: PlatformOrder, tradeOrderId?: number | string): InsuredOrder =>
  ordId ? {orderId: ordId, platform: type} : {orderId: tradeOrderId}

/** These partners have a result page here. */
export const PARTNERS_WITH_RESULT: readonly string[] = ['MT', 'JD', 'SZWJCF']

/** Where the buyer learns how the payment has ended. None: in the mini program that has sent them. */
export function resultPageOf({platform = ''}: InsuredOrder, method?: string | null) {
  if (method === PAY_CHANNEL_ENUM.SHENZHEN_ONLINE_MEDICAL) return 'EBaoResult'
  return PARTNERS_WITH_RESULT.includes(platform) ? 'PlatformEBaoResult' : undefined
}
