import {askPerson} from '../ask-person'
import {GOT_TOKEN, NO_TOKEN, PAGE_CLOSED, READY} from './types'
import type {LoginEvent, OneClickLogin} from './types'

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
  isAvailable: async () => true,
  listen(listener) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
  setPage() {},
  async openPage(closesItself) {
    isOpen = true
    const reply = await askPerson({
      title: '本机号码一键登录',
      text: '登录即表示同意用户协议和隐私政策',
      fields: [{name: 'mobile', label: '手机号码', value: '19900001234'}],
      choices: [
        {value: 'login', label: '同意并登录'},
        {value: 'other', label: '其他登录方式'},
      ],
    })
    if (reply?.choice !== 'login') return closePage()
    const mobile = reply.fields.mobile.trim()
    // The sandbox takes the number itself for its proof.
    if (/^1\d{10}$/.test(mobile)) emit({code: GOT_TOKEN, content: mobile, operator: 'CM'})
    else emit({code: NO_TOKEN, content: '手机号码无效', operator: 'CM'})
    if (closesItself) closePage()
  },
  closePage,
}
