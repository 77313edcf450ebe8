import {ID_CARD_REG, NEW_ID_CARD_REG} from '@/constants/patterns'
import type {TextField} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {timeInChina} from '@/utils/clock'
import {getBirthday, isUnderEighteen, toIdNumber} from '@/utils/identity-card'
import {matches, required} from './rules'

interface IdNumber<Name> extends Pick<TextField<Name>, 'name' | 'label' | 'styles'> {
  /** The messages for an empty field and for an invalid number. */
  missing: MessageId
  wrong: MessageId
  /** The message if the person is under 18. Without it they may have any age. */
  tooYoung?: MessageId
  placeholder?: MessageId
  pattern?: RegExp
  disabled?: boolean
  onNumber?: (number: string) => void
}

/** Accepts only today's numbers of 18 characters, and the stored number, which may be that of an old card. */
export const newNumberOr = (saved: string | null | undefined) =>
  /^\d{15}$/.test(saved ?? '') ? new RegExp(`^${saved}$|${NEW_ID_CARD_REG.source}`) : NEW_ID_CARD_REG

/** With a mistyped year, somebody can seem to be born in the future. */
const isUnborn = (idNumber: string | undefined) => (getBirthday(idNumber) ?? '') > timeInChina()

const refuse = (isRefused: (idNumber: string | undefined) => boolean | undefined, message: MessageId) => ({
  async validator(_: unknown, idNumber: string | undefined) {
    if (isRefused(idNumber)) throw new Error(t(message))
  },
})

/** A field for the number of an identity card. `submitFields` returns the number without blanks and with a capital X. */
export const idNumberField = <Name extends string>({
  missing,
  wrong,
  tooYoung,
  placeholder = missing,
  pattern = ID_CARD_REG,
  disabled = false,
  onNumber,
  ...field
}: IdNumber<Name>): TextField<Name> => ({
  ...field,
  normalize: (typed) => typed.replace(/\s/g, ''),
  // Chinese input methods compose a letter in the field. If `normalize` changed the letter meanwhile, it would appear
  // twice.
  tidy: toIdNumber,
  fieldProps: {
    placeholder: t(placeholder),
    disabled,
    autoComplete: 'off',
    autoCapitalize: 'characters',
    onChange: (typed: string) => onNumber?.(toIdNumber(typed)),
  },
  rules: [
    required(missing),
    matches(pattern, wrong),
    refuse(isUnborn, wrong),
    ...(tooYoung ? [refuse(isUnderEighteen, tooYoung)] : []),
  ],
})
