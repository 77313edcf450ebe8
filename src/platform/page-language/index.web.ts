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

/** A text of the app's language. This room can't import `t`, yet it speaks where the browser stands in for a phone. */
export const say = (id: MessageId) => texts[id]
