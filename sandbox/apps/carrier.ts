/*
 * Lets the person pick the phone's number instead of asking a carrier. `question` offers two
 * sample numbers and a way out, and `answer` hands back the value of the choice, so these values
 * must be whole mobile numbers.
 */
import {mobiles, PASSWORD, SMS_CODE} from '../sample/accounts'
import type {OtherApp} from './types'

const texts = {
  'zh-CN': {
    title: '本机号码一键登录',
    text: `登录即表示同意用户协议和隐私政策

这里是演示环境，其他号码登录即为新账号
密码 ${PASSWORD}，短信验证码 ${SMS_CODE}
名称或标题含“驳回”的申请不会通过审核`,
    shopper: '顾客小满',
    employee: '员工青禾',
    other: '其他登录方式',
  },
  'en-US': {
    title: "Log in with this phone's number",
    text: `By logging in you agree to the User Agreement and the Privacy Policy

This is a demo: any other number gets a new account
Password ${PASSWORD}, text message code ${SMS_CODE}
An application whose name or title says 驳回 is refused`,
    shopper: 'A shopper',
    employee: 'An employee',
    other: 'Other ways to log in',
  },
}

/**
 * The phone's carrier confirms the number of the phone. In the sandbox, the person chooses a number, which is also the
 * proof.
 */
export const carrier: OtherApp<void> = {
  question({locale}) {
    // Whatever remains after the title and the text is a label, so a new key in `texts` lands in
    // `names`.
    const {title, text, ...names} = texts[locale]
    return {
      title,
      text,
      choices: [
        {value: mobiles.shopper, label: `${names.shopper} ${mobiles.shopper}`},
        {value: mobiles.employee, label: `${names.employee} ${mobiles.employee}`},
        {value: 'other', label: names.other},
      ],
    }
  },
  // Closing the screen and choosing another way to log in both count as cancelled.
  answer: (_, reply) => (!reply || reply.choice === 'other' ? {error: 'cancelled'} : {result: reply.choice}),
}
