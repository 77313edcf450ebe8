import {dravel} from '@/services/container'
import {getCurrentLocale, getLangPackage} from './locale'
import type {LanguagePackage} from './types'

declare module '@/services/container' {
  interface PluginHooks {
    changeLanguage: LanguagePackage
  }
}

let changes = 0

/**
 * Draws the whole app in another language; without one that we have, in the saved one or the phone's.
 * Call `saveLocale` first for a choice that lasts and that requests carry too.
 */
export async function changeLanguage(tag?: string) {
  const change = ++changes
  const language = await getLangPackage(await getCurrentLocale(tag))
  // English is loaded when first needed: the person may have chosen again meanwhile.
  if (change === changes) await dravel.trigger('changeLanguage', () => language)
}
