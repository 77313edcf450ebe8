import {ID_CARD_REG} from '@/constants/patterns'
import type {TextField} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {toIdNumber} from '@/utils/identity-card'
import {matches, required} from './rules'

interface IdNumber<Name> extends Pick<TextField<Name>, 'name' | 'label' | 'styles'> {
  /** The messages for an empty field and for an invalid number. */
  missing: MessageId
  wrong: MessageId
  placeholder?: MessageId
  pattern?: RegExp
  disabled?: boolean
  onNumber?: (number: string) => void
}

/** A field for the number of an identity card. The form holds the number without spaces and with a capital X. */
export const idNumberField = <Name extends string>({
  missing,
  wrong,
  placeholder = missing,
  pattern = ID_CARD_REG,
  disabled = false,
  onNumber,
  ...field
}: IdNumber<Name>): TextField<Name> => ({
  ...field,
  normalize: toIdNumber,
  fieldProps: {
    placeholder: t(placeholder),
    disabled,
    autoComplete: 'off',
    autoCapitalize: 'characters',
    onChange: (typed: string) => onNumber?.(toIdNumber(typed)),
  },
  rules: [required(missing), matches(pattern, wrong)],
})
