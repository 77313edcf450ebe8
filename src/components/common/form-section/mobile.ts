import {MOBILE_NUMBER_REG} from '@/constants/patterns'
import type {TextField} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {toMobile} from '@/utils/mobile'
import {matches, required} from './rules'

interface Mobile<Name> extends Pick<TextField<Name>, 'name' | 'label' | 'styles'> {
  /** The messages for an empty field and for an invalid number. */
  missing: MessageId
  wrong: MessageId
  placeholder?: MessageId
  pattern?: RegExp
  /** The number may be another person's, so the phone doesn't offer its owner's. */
  isForOthers?: boolean
}

export const mobileField = <Name extends string>({
  missing,
  wrong,
  placeholder = missing,
  pattern = MOBILE_NUMBER_REG,
  isForOthers,
  ...field
}: Mobile<Name>): TextField<Name> => ({
  ...field,
  normalize: toMobile,
  fieldProps: {placeholder: t(placeholder), keyboardType: 'number-pad', autoComplete: isForOthers ? 'off' : 'tel'},
  rules: [required(missing), matches(pattern, wrong)],
})
