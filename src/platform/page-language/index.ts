/*
 * Ignores the language, since a phone has no document that could carry it.
 */
import type {SetPageLanguage} from './types'

export const setPageLanguage: SetPageLanguage = () => {}
