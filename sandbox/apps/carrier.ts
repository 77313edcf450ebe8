import {mobiles, PASSWORD, SMS_CODE} from '../sample/accounts'
import type {OtherApp} from './types'

/** Vouches for the phone's own number. Here the person says which one that is, and the number itself is the proof. */
export const carrier: OtherApp<void> = {
  question: () => ({
    title: '本机号码一键登录',
    text: [
      '登录即表示同意用户协议和隐私政策',
      '',
      '这里是演示环境，其他号码登录即为新账号',
      `密码 ${PASSWORD}，短信验证码 ${SMS_CODE}`,
      '名称或标题含“驳回”的申请不会通过审核',
    ].join('\n'),
    choices: [
      {value: mobiles.shopper, label: `顾客小满 ${mobiles.shopper}`},
      {value: mobiles.employee, label: `员工青禾 ${mobiles.employee}`},
      {value: 'other', label: '其他登录方式'},
    ],
  }),
  answer: (_, reply) => (!reply || reply.choice === 'other' ? {error: 'cancelled'} : {result: reply.choice}),
}
