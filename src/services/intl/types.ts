import type {IntlShape} from 'react-intl'
import type {MessageId} from '@/locales/zh-cn'
import type {PriceOptions} from '@/utils/price'

declare global {
  namespace FormatjsIntl {
    /** An id that the tables lack doesn't compile. */
    interface Message {
      ids: MessageId
    }
  }
}

type Amount = PriceOptions['price'] | null | undefined

export interface Intl extends IntlShape {
  /** The sign in front of amounts, for screens that draw it apart. */
  getCurrency(): string
  /** "¥1,234.50". An amount that the backend left out reads "-". */
  formatPriceNumber(options: Omit<PriceOptions, 'price'> & {price: Amount; isPrefix?: boolean}): string
}

/** One language: its texts, and the code under which the kit knows it. */
export interface LanguagePackage {
  locale: Locale
  fenwa: 'zh-cn' | 'en-us'
  messages: Record<string, string>
}

export type Locale = 'zh-CN' | 'en-US'
