import type {SetPageLanguage} from './types'

// Only a browser needs to be told the language.
export const setPageLanguage: SetPageLanguage = () => {}
