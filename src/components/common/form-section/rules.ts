import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'

// What a form's row says: while it is empty and must not be, of what doesn't fit, and before anything is typed.

export const required = (message: MessageId) => ({required: true, message: t(message)})
export const matches = (pattern: RegExp, message: MessageId) => ({pattern, message: t(message)})
export const atMost = (max: number, message: MessageId) => ({max, message: t(message)})
export const hint = (message: MessageId) => ({placeholder: t(message)})
