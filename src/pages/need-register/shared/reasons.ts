/*
 * One table serves both to name a stored reason and to offer the choices.
 */
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'

/** The backend stores the reason as a Chinese text. */
const reasons: Record<string, MessageId> = {
  附近药店无货: 'needRegister.reason.pharmacies',
  网上无购买渠道: 'needRegister.reason.online',
  无运力配送: 'needRegister.reason.delivery',
  厂家停产: 'needRegister.reason.discontinued',
  医院特供: 'needRegister.reason.hospital',
  其他: 'needRegister.reason.other',
}

/**
 * A reason outside the table is returned as it came, so null stays null and the caller supplies
 * the fallback.
 */
export function nameOfReason(reason: string | null | undefined) {
  const name = reasons[reason ?? '']
  return name ? t(name) : reason
}

/**
 * A function, so labels are translated at each call.
 */
export const reasonOptions = () => Object.entries(reasons).map(([value, name]) => ({value, label: t(name)}))
