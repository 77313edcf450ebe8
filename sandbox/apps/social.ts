/*
 * Asks whether the shop may log the person in with another app. If the person agrees, the answer
 * is the fixed authorisation of that channel, the same in each session. A refusal and a closed app
 * get the same answer, whose form depends on the channel.
 */
import {MALL_NAME} from '@/constants/names'
import type {Authorisations, SocialChannel} from '@/platform/social/types'
import type {Locale} from '@/services/intl/types'
import type {OtherApp} from './types'

/**
 * The type demands a name for each channel in each language, so a new channel can't be forgotten
 * here.
 */
const names: Record<Locale, Record<SocialChannel, string>> = {
  'zh-CN': {qq: 'QQ', wechat: '微信', alipay: '支付宝', sina: '新浪微博', apple: 'Apple'},
  'en-US': {qq: 'QQ', wechat: 'WeChat', alipay: 'Alipay', sina: 'Weibo', apple: 'Apple'},
}

/** The phone's owner has one account with each app. */
export const authorisations: Authorisations = {
  qq: {accessToken: 'qq-token', openId: 'qq-person'},
  wechat: {code: 'wechat-code'},
  alipay: {result_code: 'SUCCESS', auth_code: 'alipay-code'},
  sina: {accessToken: 'sina-token'},
  apple: {code: 'apple-code', accessToken: 'apple-token', openId: 'apple-person'},
}

export const social: OtherApp<{channel: SocialChannel}> = {
  question({payload: {channel}, locale}) {
    const name = names[locale][channel]
    const isEnglish = locale === 'en-US'
    return {
      title: isEnglish ? `Log in with ${name}` : `${name}登录`,
      text: isEnglish
        ? `${MALL_NAME} would like to log you in with your ${name} account`
        : `${MALL_NAME}申请使用你的${name}账号登录`,
      choices: [
        {value: 'allow', label: isEnglish ? 'Allow' : '允许'},
        {value: 'refuse', label: isEnglish ? 'Refuse' : '拒绝'},
      ],
    }
  },
  answer({payload: {channel}}, reply) {
    // Each channel has its own fields, so the result goes back as it stands.
    if (reply?.choice === 'allow') return {result: authorisations[channel]}
    // Alipay reports this in an ordinary answer, not as an error.
    if (channel === 'alipay') return {result: {result_code: 'USER_CANCELLED'}}
    // For the other channels, a cancelled login has no result at all.
    return {error: 'cancelled'}
  },
}
