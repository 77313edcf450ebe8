import {dravel} from '@/services/container'
import {getCurrentLocale, getLangPackage, saveLocale} from './locale'
import type {LanguagePackage} from './types'

declare module '@/services/container' {
  interface PluginHooks {
    changeLanguage: LanguagePackage
  }
}

let changes = 0

/** Draws the whole app in another language; without one that we have, in the saved one or the phone's. */
export async function changeLanguage(tag?: string) {
  const change = ++changes
  const language = await getLangPackage(await getCurrentLocale(tag))
  // English is loaded when first needed: the person may have chosen again meanwhile.
  if (change === changes) await dravel.trigger('changeLanguage', () => language)
}

/** A person's choice lasts, and requests carry it too. Without a tag the phone decides again. */
export async function chooseLanguage(tag: string) {
  await saveLocale(tag)
  await changeLanguage(tag)
}
