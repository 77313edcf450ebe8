import type {MessageId} from '@/locales/zh-cn'

/** The texts of one language. `fenwa` is the kit's code for it. */
export interface LanguagePackage {
  locale: Locale
  fenwa: 'zh-cn' | 'en-us'
  messages: Record<MessageId, string>
}

export type Locale = 'zh-CN' | 'en-US'
