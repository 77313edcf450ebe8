import {messages} from '@/locales/zh-cn'
import {storage} from '@/platform/storage'
import {system} from '@/platform/system'
import type {LanguagePackage, Locale} from './types'

export const DEFAULT_LANGUAGE: Locale = 'zh-CN'

const STORED_CHOICE = 'language'

export const chinese: LanguagePackage = {locale: 'zh-CN', fenwa: 'zh-cn', messages}

export const LANGUAGE_PACKAGES_MAP: Record<Locale, () => Promise<LanguagePackage>> = {
  'zh-CN': async () => chinese,
  'en-US': async () => ({locale: 'en-US', fenwa: 'en-us', messages: (await import('@/locales/en-us')).messages}),
}

const isUsefulLocale = (tag: string | null | undefined): tag is Locale =>
  !!tag && Object.hasOwn(LANGUAGE_PACKAGES_MAP, tag)

/** The language of texts and requests: the given one, else the chosen one, else the phone's, else Chinese. */
export async function getCurrentLocale(preferred?: string): Promise<Locale> {
  if (isUsefulLocale(preferred)) return preferred
  const choices = [await storage.get(STORED_CHOICE), system.getLocales()[0]]
  return choices.find(isUsefulLocale) ?? DEFAULT_LANGUAGE
}

export const getLangPackage = (locale: Locale) => LANGUAGE_PACKAGES_MAP[locale]()

/** Null while the phone decides. */
export const getSavedLocale = () => storage.get(STORED_CHOICE)

/** Without a tag the phone decides again. */
export const saveLocale = (tag?: string) => (tag ? storage.set(STORED_CHOICE, tag) : storage.remove(STORED_CHOICE))
