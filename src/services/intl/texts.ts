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

/** The language of `t`, for figures that differ between languages. A component that reads it isn't drawn anew with it. */
export const getTextLocale = () => spoken.getState().locale

/**
 * A text in the language that the person reads, inside components and outside. Not while a module loads: it would stay
 * in that language. A table holds ids instead. With an element among the values, the answer belongs inside a `Text`.
 * "{mall}" in a text stands for the shop's name, and needs no value.
 */
export function t(id: MessageId, values?: Record<string, string | number | null | undefined>): string
export function t(id: MessageId, values: Record<string, ReactNode>): ReactNode
export function t(id: MessageId, values?: Record<string, ReactNode>): ReactNode {
  const {messages, locale} = spoken.getState()
  // An id that was made of an answer may have no text.
  const text = messages[id]?.replace('{mall}', MALL_NAME)
  if (!values) return text
  if (!formats.has(id)) formats.set(id, new IntlMessageFormat(text, locale))
  try {
    const tidied = mapValues(values, (value) => (typeof value === 'string' ? tidy(value) : value))
    const parts = formats.get(id)!.format<ReactNode>(tidied)
    return Array.isArray(parts) ? createElement(Fragment, null, ...parts) : parts
  } catch (error) {
    console.error(error) // a value that was forgotten must not take the page down
    return text
  }
}
