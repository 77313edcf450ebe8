import type {SetPageLanguage} from './types'

// A phone needs no telling.
export const setPageLanguage: SetPageLanguage = () => {}
