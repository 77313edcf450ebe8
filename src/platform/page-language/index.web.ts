import {messages as chinese} from '@/locales/zh-cn'
import type {MessageId} from '@/locales/zh-cn'
import type {SetPageLanguage} from './types'

let texts: Record<MessageId, string> = chinese

export const setPageLanguage: SetPageLanguage = ({locale, messages}) => {
  texts = messages
  document.documentElement.lang = locale
  // On a wide window the app stands in a frame of its own page.
  window.frameElement?.ownerDocument.documentElement.setAttribute('lang', locale)
}

/** What `t` is to other rooms, for what the browser shows in the place of a phone. */
export const say = (id: MessageId) => texts[id]
