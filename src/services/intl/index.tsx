import type {PropsWithChildren} from 'react'
import {useStore} from 'zustand'
import {LocaleProvider} from '@/kit/locale'
import {getCurrentLocale, getLangPackage, saveLocale} from './locale'
import {setTextLanguage, spoken} from './texts'

export {discountFigure} from './discount'
export * from './locale'
export {t} from './texts'
export type {Locale} from './types'

/**
 * The language that the app speaks. `t` alone redraws nothing, so screens and the tab bar have this as their key, and are
 * built anew when it changes.
 */
export const useLocale = () => useStore(spoken, ({locale}) => locale)

/** The kit's own texts, such as "Cancel", follow the app's language inside of this. */
export function KitLanguage({children}: PropsWithChildren) {
  return <LocaleProvider locale={useStore(spoken, ({fenwa}) => fenwa)}>{children}</LocaleProvider>
}

let changes = 0

/** Redraws the whole app. If the app lacks the language, or none is given, the saved one counts, and then the phone's. */
export async function changeLanguage(tag?: string) {
  const change = ++changes
  const language = await getLangPackage(await getCurrentLocale(tag))
  // English loads when it is first needed, and the person may have chosen again meanwhile.
  if (change === changes) setTextLanguage(language)
}

/** Keeps the person's choice for the next start and for requests. An empty tag leaves the language to the phone again. */
export async function saveAndChangeLanguage(tag: string) {
  await saveLocale(tag)
  await changeLanguage(tag)
}
