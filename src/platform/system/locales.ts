import {getLocales} from 'expo-localization'

// Chinese tags of phones name the script too: "zh-Hans-CN".
export const getLanguageTags = () => getLocales().map(({languageTag}) => languageTag.replace(/-[A-Z][a-z]{3}(?=-)/, ''))
