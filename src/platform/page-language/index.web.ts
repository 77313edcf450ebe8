import type {SetPageLanguage} from './types'

export const setPageLanguage: SetPageLanguage = (tag) => {
  document.documentElement.lang = tag
  // On a wide window the app stands in a frame of its own page.
  window.frameElement?.ownerDocument.documentElement.setAttribute('lang', tag)
}
