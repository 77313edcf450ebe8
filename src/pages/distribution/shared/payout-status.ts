/*
 * Maps the status of a payout to its label and colour. Several statuses share a label, as the
 * distributor needn't tell them apart.
 */
import {themes} from '@/constants/themes'
import type {MessageId} from '@/locales/zh-cn'

const waiting = themes.$colorTextAmber
const failed = themes.$colorTextSecondary

/**
 * The keys are plain strings, so the compiler doesn't notice a missing status; looking one up
 * gives `undefined`.
 */
export const payoutStatuses: Record<string, {text: MessageId; color: string}> = {
  SUBMITTED: {text: 'distribution.withdraw.apply', color: waiting},
  TO_AUDIT: {text: 'distribution.withdraw.apply', color: waiting},
  SUCCESS: {text: 'distribution.withdraw.paid', color: themes.$colorTextGreen},
  FAIL: {text: 'distribution.withdraw.payFailed', color: failed},
  SUBMIT_FAIL: {text: 'distribution.withdraw.withdrawFail', color: failed},
  DISAPPROVE: {text: 'distribution.withdraw.withdrawFail', color: failed},
}
