import {MALL_NAME} from '@/constants/names'
import type {Authorisations, SocialChannel} from '@/platform/social/types'
import type {OtherApp} from './types'

const names: Record<SocialChannel, string> = {
  qq: 'QQ',
  wechat: '微信',
  alipay: '支付宝',
  sina: '新浪微博',
  apple: 'Apple',
}

/** The phone's owner has one account with each app. These texts are its proof. */
export const authorisations: Authorisations = {
  qq: {accessToken: 'qq-token', openId: 'qq-person'},
  wechat: {code: 'wechat-code'},
  alipay: {result_code: 'SUCCESS', auth_code: 'alipay-code'},
  sina: {accessToken: 'sina-token'},
  apple: {code: 'apple-code', accessToken: 'apple-token', openId: 'apple-person'},
}

/** The apps in which people have accounts. */
export const social: OtherApp<{channel: SocialChannel}> = {
  question: ({payload: {channel}}) => ({
    title: `${names[channel]}登录`,
    text: `${MALL_NAME}申请使用你的${names[channel]}账号登录`,
    choices: [
      {value: 'allow', label: '允许'},
      {value: 'refuse', label: '拒绝'},
    ],
  }),
  answer({payload: {channel}}, reply) {
    if (reply?.choice === 'allow') return {result: authorisations[channel]}
    if (channel === 'alipay') return {result: {result_code: 'USER_CANCELLED'}} // it says so in an answer like any other
    return {error: 'cancelled'}
  },
}
