import type {PropsWithChildren} from 'react'
import {useStore} from 'zustand'
import {LocaleProvider} from '@/kit/locale'
import {Toast} from '@/kit/toast'
import {getCurrentLocale, getLangPackage, saveLocale} from './locale'
import {setTextLanguage, spoken, t} from './texts'

export {discountFigure} from './discount'
export * from './locale'
export {t} from './texts'
export type {Locale} from './types'

/**
 * The app's language. `t` alone redraws nothing, so screens and the tab bar have this as their key, and are built again
 * when it changes.
 */
export const useLocale = () => useStore(spoken, ({locale}) => locale)

export function KitLanguage({children}: PropsWithChildren) {
  return <LocaleProvider locale={useStore(spoken, ({fenwa}) => fenwa)}>{children}</LocaleProvider>
}

let changes = 0

/**
 * Redraws the whole app in another language. Without a tag that the app supports, this is the saved language, or else
 * the phone's.
 */
export async function changeLanguage(tag?: string) {
  const change = ++changes
  const language = await getLangPackage(await getCurrentLocale(tag))
  // English loads when it is first needed, and the person may have chosen another language meanwhile.
  if (change === changes) setTextLanguage(language)
}

/**
 * Saves the person's choice for the next start and for requests. With an empty tag, the phone's language counts again.
 */
export async function saveAndChangeLanguage(tag: string) {
  await saveLocale(tag)
  await changeLanguage(tag).catch(() => Toast.fail(t('common.loadFailed.text')))
}
