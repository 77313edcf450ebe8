/*
 * Answers waiting merchant applications once ANSWERED_AFTER has passed, and sends the user a
 * letter with the result. The letter is dated when the answer fell due, not when this ran.
 */
import type {Data} from '../records'
import {sendLetter} from './letters'
import {ANSWERED_AFTER, isRefused} from './review'

/** An accepted application stays a draft, so that the user's own page still leads to the answer. */
export function answerMerchants(data: Data, now: number) {
  for (const user of Object.values(data.users)) {
    // Without a time of application, Infinity keeps the answer from ever falling due.
    const {merchantApplication: application, merchantAppliedAt = Infinity} = user
    const at = merchantAppliedAt + ANSWERED_AFTER
    if (now < at || application?.authentication?.auditStatus !== 'WAITING') continue
    const reason = isRefused(application.name ?? '') ? '企业名称与营业执照不一致' : undefined
    Object.assign(application.authentication, {
      auditStatus: reason ? 'AUDIT_FAILED' : 'AUDIT_PASS',
      rejectReason: reason,
    })
    // The wait is over, so its start is dropped; auditStatus keeps the result.
    delete user.merchantAppliedAt
    const letter = reason
      ? {title: '商家入驻审核未通过', text: `${reason}，修改后可以重新提交。`}
      : {title: '商家入驻审核通过', text: '恭喜入驻！您可以登录商家后台开设店铺了。'}
    sendLetter(user, {...letter, targetUrl: '/merchant/audit', at})
  }
}
