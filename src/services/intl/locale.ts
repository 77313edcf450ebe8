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

/**
 * Phones also name a region and a script, such as "en-GB" or "zh-Hant-TW". Cantonese ("yue") is written in Chinese,
 * too.
 */
function findLocale(tag = ''): Locale | undefined {
  if (/^en\b/i.test(tag)) return 'en-US'
  return /^(zh|yue)\b/i.test(tag) ? 'zh-CN' : undefined
}

/**
 * The language of texts and requests: the given one, else the saved one, else the first of the phone's languages that
 * the app has.
 */
export async function getCurrentLocale(preferred?: string): Promise<Locale> {
  const tags = [preferred, (await storage.get(STORED_CHOICE)) ?? '', ...system.getLocales()]
  return tags.map(findLocale).find(Boolean) ?? DEFAULT_LANGUAGE
}

export const getLangPackage = (locale: Locale) => LANGUAGE_PACKAGES_MAP[locale]()

/** Undefined if the phone's language counts. */
export const getSavedLocale = async () => findLocale((await storage.get(STORED_CHOICE)) ?? '')

/** Without a tag, the phone's language counts again. */
export const saveLocale = (tag?: string) => (tag ? storage.set(STORED_CHOICE, tag) : storage.remove(STORED_CHOICE))
