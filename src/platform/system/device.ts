import {getLocales} from 'expo-localization'

export const getLanguageTags = () => getLocales().map(({languageTag}) => languageTag)

/** On phones the app never turns. */
export const getWidthLimit = () => Infinity
