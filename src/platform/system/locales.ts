/*
 * Lists the phone's language tags in the person's order of preference.
 */
import {getLocales} from 'expo-localization'

export const getLanguageTags = () => getLocales().map(({languageTag}) => languageTag)
