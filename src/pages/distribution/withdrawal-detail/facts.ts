/*
 * Turns a withdrawal into the ordered name and value pairs that the detail page prints. The payout
 * rows come in two variants, one for Alipay and one for a bank or the salary, and the receiver
 * type picks between them. Rows without a value are then dropped, except for the reason of a
 * refusal.
 */
import type {Withdrawal} from '@/api/distribute/withdraw'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'

type Fact = [name: MessageId, value: string | null | undefined]

export function getFacts({applyAt, withdrawAt, status, remark, ...payout}: Withdrawal): Fact[] {
  // A withdrawal may lack its receiver; the empty object then leaves these four undefined, and
  // their rows fall away below.
  const {bankName, bankBranchName, account, holderName} = payout.receiverInfo ?? {}
  const toAlipay: Fact[] = [
    ['distribution.withdraw.type', t('distribution.withdraw.aLiPay')],
    ['distribution.withdraw.detail.aliPayAccount', account],
    ['distribution.withdraw.detail.name', holderName],
  ]
  // One list serves both ways: without a bank name the type reads as salary, and the rows without
  // a bank, branch or account are filtered out.
  const toBankOrWithSalary: Fact[] = [
    ['distribution.withdraw.type', t(`distribution.withdraw.${bankName ? 'bank' : 'salary'}`)],
    ['distribution.withdraw.detail.withdrawBank', bankName],
    ['distribution.withdraw.detail.withdrawBranch', bankBranchName],
    ['distribution.withdraw.detail.withdrawCard', account],
    ['distribution.withdraw.detail.withdrawAccount', holderName],
  ]
  const facts: Fact[] = [
    ['distribution.withdraw.detail.applyTime', formatDate(applyAt)],
    ['distribution.withdraw.detail.withdrawTime', status === 'TO_AUDIT' ? '' : formatDate(withdrawAt)],
    ...(payout.receiverType === 'ALIPAY' ? toAlipay : toBankOrWithSalary),
  ]
  // This also drops the payment time of a waiting payout, which was set to '' above.
  const known = facts.filter(([, value]) => value)
  // Added after the filter, so that a refused payout keeps this row even with an empty remark.
  return status === 'DISAPPROVE' ? [...known, ['distribution.withdraw.detail.withdrawReason', remark]] : known
}
