import {dravel} from '@/services/container'
import {getCurrentLocale, getLangPackage} from './locale'
import type {LanguagePackage, Locale} from './types'

declare module '@/services/container' {
  interface PluginHooks {
    changeLanguage: LanguagePackage
  }
}

/** Draws the whole app in another language; without one, in that which the person chose. `saveLocale` makes it last. */
export const changeLanguage = (locale?: Locale) =>
  dravel.trigger('changeLanguage', async () => getLangPackage(await getCurrentLocale(locale)))
