import type {MessageId} from '@/locales/zh-cn'

/** Tells the browser the page's language, which screen readers and fonts depend on, and gives `say` its texts. */
export type SetPageLanguage = (language: {locale: string; messages: Record<MessageId, string>}) => void
