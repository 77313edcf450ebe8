import {createContext, use} from 'react'
import type {PropsWithChildren} from 'react'
import {LocaleProvider} from '@/kit/locale'
import type {DravelPlugin} from '@/services/container'
import {DEFAULT_LANGUAGE, getCurrentLocale, getLangPackage} from './locale'
import {speak} from './texts'
import type {LanguagePackage, Locale} from './types'

export {changeLanguage, chooseLanguage} from './change-language'
export {discountFigure} from './discount'
export * from './locale'
export {t} from './texts'
export type {LanguagePackage, Locale} from './types'

const LocaleContext = createContext<Locale>(DEFAULT_LANGUAGE)

/** The language that the person reads. Screens and the tab bar have it as their key: so all that `t` said is said anew. */
export const useLocale = () => use(LocaleContext)

function Language({locale, fenwa, children}: PropsWithChildren<LanguagePackage>) {
  return (
    <LocaleProvider locale={fenwa}>
      <LocaleContext value={locale}>{children}</LocaleContext>
    </LocaleProvider>
  )
}

/** Gives the whole app its language, and listens to `changeLanguage`. */
export const i18nPlugin = async (): Promise<DravelPlugin<LanguagePackage>> => ({
  component: Language,
  props: speak(await getLangPackage(await getCurrentLocale())),
  subscribes: {changeLanguage: speak},
})
