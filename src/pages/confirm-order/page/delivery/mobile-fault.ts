/*
 * Picks the message for a missing or malformed mobile number, and returns undefined for a valid
 * one.
 */
import {MOBILE_NUMBER_REG} from '@/constants/patterns'
import type {MessageId} from '@/locales/zh-cn'

export function mobileFault(mobile: string | null | undefined): MessageId | undefined {
  if (!mobile) return 'trade.preorder.error.mobileRequired'
  return MOBILE_NUMBER_REG.test(mobile) ? undefined : 'trade.preorder.error.mobileInvalid'
}
