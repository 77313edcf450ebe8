import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'

export const required = (message: MessageId) => ({required: true, message: t(message)})
export const matches = (pattern: RegExp, message: MessageId) => ({pattern, message: t(message)})
export const atMost = (max: number, message: MessageId) => ({max, message: t(message)})
export const placeholder = (message: MessageId) => ({placeholder: t(message)})

/** The `tidy` of a field for a company's number. People often paste such numbers with blanks. */
export const withoutBlanks = (typed: string) => typed.replace(/\s/g, '')

/** A text that can be long stands below its label, in a field that grows with it. */
export const longText = {inline: false, autoHeight: true}
