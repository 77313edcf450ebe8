/*
 * Checks which rows the withdrawal detail page shows for a payout, and in what order. Each case
 * lays a partial withdrawal over a fixed id and application time, runs it through `getFacts`, and
 * joins every translated name and its value into one text. Comparing whole lists means that a
 * surplus, missing or misplaced row fails the case, not just a wrong value.
 */
import type {Withdrawal} from '@/api/distribute/withdraw'
import {t} from '@/services/intl'
import {getFacts} from './facts'

/**
 * The time has no zone, so it is read as local time, and the expected text holds in whichever zone
 * the tests run.
 */
const applyAt = new Date('2026-06-14T09:30:00').getTime()
const at = '2026-06-14 09:30:00'
const toBank = {bankName: '松果银行', bankBranchName: '滨江支行', account: '6222000012346688', holderName: '周青禾'}

test.each<{why: string; payout: Partial<Withdrawal>; facts: string[]}>([
  {
    why: 'a waiting payout, without the day of payment that the backend names',
    payout: {status: 'TO_AUDIT', withdrawAt: applyAt, receiverInfo: {holderName: '周青禾'}},
    facts: [`申请时间 ${at}`, '发放方式 工资发放', '户名 周青禾'],
  },
  {
    why: 'a payout to a bank',
    payout: {status: 'SUCCESS', withdrawAt: applyAt, receiverType: 'BANK', receiverInfo: toBank},
    facts: [
      `申请时间 ${at}`,
      `发放时间 ${at}`,
      '发放方式 银行卡',
      '银行名称 松果银行',
      '开户支行 滨江支行',
      '银行卡号 6222000012346688',
      '户名 周青禾',
    ],
  },
  {
    why: 'a payout to Alipay, without a bank',
    payout: {status: 'SUCCESS', receiverType: 'ALIPAY', receiverInfo: toBank},
    facts: [`申请时间 ${at}`, '发放方式 支付宝', '发放账号 6222000012346688', '姓名 周青禾'],
  },
  {
    why: 'a refused payout, with a row for the reason even if that is empty',
    payout: {status: 'DISAPPROVE', remark: '', receiverInfo: null},
    facts: [`申请时间 ${at}`, '发放方式 工资发放', '拒绝原因 '],
  },
])('the page shows the details of $why', ({payout, facts}) =>
  expect(getFacts({id: 1, applyAt, ...payout}).map(([name, value]) => `${t(name)} ${value}`)).toEqual(facts),
)
