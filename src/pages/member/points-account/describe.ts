/*
 * Turns one points transaction into the amount, tone and note that its row shows. The caller
 * supplies the direction, and the transaction's status then picks a label from the table for that
 * direction.
 */
import type {PointTransaction} from '@/api/member/points'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {dayInChina} from '@/utils/date'

export type Direction = 'UP' | 'DOWN'

/** Labels for changes that don't count, or don't count yet. */
const states: Record<Direction, Record<string, MessageId | undefined>> = {
  UP: {CANCEL: 'common.helper.orderCancel', EXPIRED: 'user.member.transaction.expired'},
  DOWN: {CANCEL: 'common.helper.orderCancel', FROZEN: 'user.member.transaction.frozen'},
}

export function describe({totalAmt, transDetailStatusDict, expireDate}: PointTransaction, direction: Direction) {
  const isEarned = direction === 'UP'
  const status = transDetailStatusDict ?? ''
  // A status without an entry gives no label: a frozen gain of 45 reads just "+45", while a frozen
  // spending gets its label before "-45".
  const state = states[direction][status]
  // Grey depends on the status alone. EXPIRED isn't among these, so an expired gain has a label
  // but stays red.
  const isVoid = status === 'CANCEL' || status === 'FROZEN'
  return {
    amount: `${state ? `${t(state)}   ` : ''}${isEarned ? '+' : '-'}${totalAmt ?? 0}`,
    tone: isVoid ? 'grey' : isEarned ? 'red' : 'green',
    note: isEarned && expireDate ? t('user.member.expireDate', {date: dayInChina(expireDate)}) : undefined,
  } as const
}
