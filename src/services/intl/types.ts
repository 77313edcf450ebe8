import type {MessageId} from '@/locales/zh-cn'

/** One language: its texts, and the code under which the kit knows it. */
export interface LanguagePackage {
  locale: Locale
  fenwa: 'zh-cn' | 'en-us'
  messages: Record<MessageId, string>
}

export type Locale = 'zh-CN' | 'en-US'
