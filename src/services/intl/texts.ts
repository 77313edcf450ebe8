import {createElement, Fragment} from 'react'
import type {ReactNode} from 'react'
import {IntlMessageFormat} from 'intl-messageformat'
import {createStore} from 'zustand/vanilla'
import {mapValues} from 'es-toolkit/object/mapValues'
import {MALL_NAME} from '@/constants/names'
import {tidy} from '@/kit/text/tidy'
import type {MessageId} from '@/locales/zh-cn'
import {setPageLanguage} from '@/platform/page-language'
import {chinese} from './locale'
import type {LanguagePackage} from './types'

export const spoken = createStore(() => chinese)
const formats = new Map<MessageId, IntlMessageFormat>()

export function setTextLanguage(language: LanguagePackage) {
  formats.clear()
  setPageLanguage(language)
  spoken.setState(language, true)
}

/**
 * The language of `t`, for figures that differ between languages. Reading it doesn't redraw a component when the
 * language changes.
 */
export const getTextLocale = () => spoken.getState().locale

/**
 * A text in the app's language, inside of components and outside. Don't call this while a module loads, or the text
 * stays in that language: tables hold ids instead. If one of the values is an element, the result belongs inside a
 * `Text`. "{mall}" in a text stands for the shop's name, and needs no value.
 */
export function t(id: MessageId, values?: Record<string, string | number | null | undefined>): string
export function t(id: MessageId, values: Record<string, ReactNode>): ReactNode
export function t(id: MessageId, values?: Record<string, ReactNode>): ReactNode {
  const {messages, locale} = spoken.getState()
  // An id that was built from an answer may have no text.
  const text = messages[id]?.replace('{mall}', MALL_NAME)
  if (!values) return text
  if (!formats.has(id)) formats.set(id, new IntlMessageFormat(text, locale))
  try {
    const tidied = mapValues(values, (value) => (typeof value === 'string' ? tidy(value) : value))
    const parts = formats.get(id)!.format<ReactNode>(tidied)
    return Array.isArray(parts) ? createElement(Fragment, null, ...parts) : parts
  } catch (error) {
    console.error(error) // A forgotten value must not take the page down.
    return text
  }
}
