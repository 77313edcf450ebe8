import {messages as chinese} from '@/locales/zh-cn'
import type {MessageId} from '@/locales/zh-cn'
import type {SetPageLanguage} from './types'

let texts: Record<MessageId, string> = chinese

export const setPageLanguage: SetPageLanguage = ({locale, messages}) => {
  texts = messages
  document.documentElement.lang = locale
  // On a wide window the app stands in a frame, and the page around it needs the language too.
  window.frameElement?.ownerDocument.documentElement.setAttribute('lang', locale)
}

/**
 * A text in the app's language, for the questions that stand in for a phone's facilities. This room can't import `t`.
 */
export const say = (id: MessageId) => texts[id]
