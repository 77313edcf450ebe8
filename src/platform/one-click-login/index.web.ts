import {askPerson} from '../ask-person'
import {getServedEnvironment} from '../environment-name'
import {GOT_TOKEN, PAGE_CLOSED, READY} from './types'
import type {LoginEvent, OneClickLogin} from './types'

// A browser has no carrier. The sandbox takes a number itself for its proof; no real backend would.

const ACCOUNTS = [
  {value: '19900001234', label: '顾客小满 19900001234'},
  {value: '19900005678', label: '员工青禾 19900005678'},
]

const HINTS = [
  '登录即表示同意用户协议和隐私政策',
  '',
  '这里是演示环境，其他号码登录即为新账号',
  '密码 sandbox123，短信验证码 123456',
  '名称或标题含“驳回”的申请不会通过审核',
]

const listeners = new Set<(event: LoginEvent) => void>()
const emit = (event: LoginEvent) => listeners.forEach((listener) => listener(event))

let isOpen = false

function closePage() {
  if (!isOpen) return
  isOpen = false
  emit({code: PAGE_CLOSED})
}

export const oneClickLogin: OneClickLogin = {
  init: async () => ({code: READY}),
  preLogin: async () => {},
  isAvailable: async () => getServedEnvironment()?.name === 'sandbox',
  listen(listener) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
  setPage() {},
  async openPage(closesItself) {
    isOpen = true
    const reply = await askPerson({
      title: '本机号码一键登录',
      text: HINTS.join('\n'),
      choices: [...ACCOUNTS, {value: 'other', label: '其他登录方式'}],
    })
    if (!reply || reply.choice === 'other') return closePage()
    emit({code: GOT_TOKEN, content: reply.choice, operator: 'CM'})
    if (closesItself) closePage()
  },
  closePage,
}
