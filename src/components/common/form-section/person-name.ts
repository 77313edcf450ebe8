import type {TextField} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {toName} from '@/utils/name'
import {matches, placeholder, required} from './rules'

interface PersonName<Name> extends Pick<TextField<Name>, 'name' | 'label' | 'styles'> {
  /** The message for an empty field. */
  missing: MessageId
  /** The message for a name that doesn't match `pattern`. Without it every name is accepted. */
  wrong?: MessageId
  placeholder?: MessageId
  pattern?: RegExp
  disabled?: boolean
  /** The name may be another person's, so the phone doesn't offer its owner's. */
  isForOthers?: boolean
}

const NO_DIGITS = /^\D*$/

export const personNameField = <Name extends string>({
  missing,
  wrong,
  placeholder: hint = missing,
  pattern = NO_DIGITS,
  disabled = false,
  isForOthers,
  ...field
}: PersonName<Name>): TextField<Name> => ({
  ...field,
  tidy: disabled ? undefined : toName,
  fieldProps: {...placeholder(hint), disabled, autoComplete: isForOthers ? 'off' : 'name'},
  rules: [required(missing), ...(wrong ? [matches(pattern, wrong)] : [])],
})
