/*
 * Gives kit components their texts in the chosen language. The provider puts a whole table into
 * the context, and components read their own part of it by name.
 */
import {createContext, use} from 'react'
import type {PropsWithChildren} from 'react'
import {enUS} from './en-us'
import {zhCN} from './zh-cn'
import type {KitTexts} from './zh-cn'

export type {KitTexts}

/**
 * Without a provider, components get the Chinese texts.
 */
export const LocaleContext = createContext<KitTexts>(zhCN)

export function LocaleProvider({locale = 'zh-cn', children}: PropsWithChildren<{locale?: 'zh-cn' | 'en-us'}>) {
  return <LocaleContext value={locale === 'zh-cn' ? zhCN : enUS}>{children}</LocaleContext>
}

/** Like a hook, this only works while a component is drawn. */
export function getComponentLocale<Name extends keyof KitTexts>(
  props: {locale?: Partial<KitTexts[Name]>},
  name: Name,
): KitTexts[Name] {
  // The caller's texts win one by one. A key given as `undefined` also replaces the default.
  return {...use(LocaleContext)[name], ...props.locale}
}
