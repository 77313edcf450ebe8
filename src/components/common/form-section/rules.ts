import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'

export const required = (message: MessageId) => ({required: true, message: t(message)})
export const matches = (pattern: RegExp, message: MessageId) => ({pattern, message: t(message)})
export const atMost = (max: number, message: MessageId) => ({max, message: t(message)})
export const hint = (message: MessageId) => ({placeholder: t(message)})
