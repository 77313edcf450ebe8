// People prove that a phone number is theirs by copying letters from a picture, then by the code of a text message.
import {randomUUID} from 'node:crypto'
import {isMobile} from './accounts'
import {picture} from './pictures'
import {SMS_CODE} from './sample/accounts'
import {fail} from './service'
import type {Session} from './session'
import {MINUTE} from './time'

const VALID_FOR = 10 * MINUTE
/** Letters and digits that nobody mistakes for one another. */
const LETTERS = 'ACDEFHKLMNPRTUWXY34789'

/** The token begins with the picture's letters, so the sandbox needn't store them. */
export function newCaptcha() {
  const letters = Array.from({length: 5}, () => LETTERS[Math.floor(Math.random() * LETTERS.length)]).join('')
  return {token: letters + randomUUID(), imageUrl: picture.captcha(letters)}
}

export interface CopiedLetters {
  token?: string
  captcha?: string
}

export function checkCaptcha({token, captcha}: CopiedLetters) {
  if (!token || captcha?.toUpperCase() !== token.slice(0, 5)) fail('uc.captcha.error', '图形验证码错误，请重新输入')
}

export function sendCode({now, sentCodes}: Session, mobile: string | undefined, letters: CopiedLetters) {
  if (!isMobile(mobile)) fail('uc.mobile.error', '请输入正确的手机号')
  checkCaptcha(letters)
  sentCodes[mobile] = now
  return true
}

export function checkCode({now, sentCodes}: Session, mobile: string | undefined, code?: string): asserts mobile {
  const sentAt = mobile && sentCodes[mobile]
  if (!sentAt || now - sentAt > VALID_FOR) fail('uc.sms.expired', '请先获取短信验证码')
  if (code !== SMS_CODE) fail('uc.sms.error', `短信验证码错误（示例验证码是 ${SMS_CODE}）`)
  delete sentCodes[mobile]
}
