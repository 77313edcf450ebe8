import type {MessageId} from '@/locales/zh-cn'

/** Tells the browser which language the page speaks, for its screen readers and fonts, and its stand-ins what to say. */
export type SetPageLanguage = (language: {locale: string; messages: Record<MessageId, string>}) => void
