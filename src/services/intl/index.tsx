import {memo} from 'react'
import type {PropsWithChildren, ReactNode} from 'react'
import {IntlProvider, ReactIntlErrorCode, useIntl as useNativeIntl} from 'react-intl'
import type {IntlShape, MessageDescriptor} from 'react-intl'
import {LocaleProvider} from '@/kit/locale'
import {Text} from '@/kit/text'
import type {TextProps} from '@/kit/text'
import type {DravelPlugin} from '@/services/container'
import {formatPrice} from '@/utils/price'
import {DEFAULT_LANGUAGE, getCurrentLocale, getLangPackage} from './locale'
import type {Intl, LanguagePackage} from './types'

export {defineMessage, defineMessages} from 'react-intl'
export type {MessageDescriptor} from 'react-intl'
export {changeLanguage} from './change-language'
export * from './locale'
export type {Intl, LanguagePackage, Locale} from './types'

// Every amount is in yuan, whatever the language.
const CURRENCY = '¥'

const formatPriceNumber: Intl['formatPriceNumber'] = ({price, isPrefix = true, ...options}) =>
  price == null ? '-' : `${isPrefix ? CURRENCY : ''}${formatPrice({price, ...options})}`

const extended = new WeakMap<IntlShape, Intl>()

/** Texts and amounts in the language that the person reads. */
export function useIntl(): Intl {
  const intl = useNativeIntl()
  let known = extended.get(intl)
  if (!known) {
    known = {
      ...intl,
      getCurrency: () => CURRENCY,
      formatPriceNumber,
    }
    extended.set(intl, known)
  }
  return known
}

type Values = Record<string, ReactNode>

type FormattedMessageProps = Omit<TextProps, 'id' | 'children'> &
  MessageDescriptor & {
    values?: Values
    /** Puts ": " behind the text. */
    hasColon?: boolean
    /** Draws something else than a text. */
    children?: (text: ReactNode) => ReactNode
  }

export const FormattedMessage = memo(function FormattedMessage(props: FormattedMessageProps) {
  const {id, defaultMessage, description, values, hasColon, children, ...textProps} = props
  const text: ReactNode = useNativeIntl().formatMessage({id, defaultMessage, description}, values)
  if (children) return children(text)
  return (
    <Text {...textProps}>
      {text}
      {hasColon && ': '}
    </Text>
  )
})

// Without a table, as in tests, the texts of the call sites show: that is no mistake.
function reportError(error: {code: string}) {
  if (error.code !== ReactIntlErrorCode.MISSING_TRANSLATION) console.error(error)
}

export function LocaleCombineProvider({locale, fenwa, messages, children}: PropsWithChildren<LanguagePackage>) {
  return (
    <LocaleProvider locale={fenwa}>
      <IntlProvider locale={locale} messages={messages} defaultLocale={DEFAULT_LANGUAGE} onError={reportError}>
        {children}
      </IntlProvider>
    </LocaleProvider>
  )
}

/** Gives the whole app its language, and listens to `changeLanguage`. */
export const i18nPlugin = async (): Promise<DravelPlugin<LanguagePackage>> => ({
  component: LocaleCombineProvider,
  props: await getLangPackage(await getCurrentLocale()),
  subscribes: {changeLanguage: (language) => language},
})
