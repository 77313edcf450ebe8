import {MOBILE_NUMBER_REG} from '@/constants/patterns'
import type {FieldDeclaration} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'

/** Who sends or brings an order. */
export const nameField = (name: string, label: MessageId): FieldDeclaration => ({
  name,
  label: t(label),
  rules: [
    {required: true, message: t('needRegister.nameMissing')},
    {max: 20, message: t('distribution.withdraw.nameLimit')},
  ],
  fieldProps: {placeholder: t('needRegister.nameMissing')},
})

export const mobileField = (name: string): FieldDeclaration => ({
  name,
  label: t('needRegister.mobile'),
  rules: [
    {required: true, message: t('needRegister.mobileMissing')},
    {pattern: MOBILE_NUMBER_REG, message: t('needRegister.mobileWrong')},
  ],
  fieldProps: {placeholder: t('needRegister.mobileMissing'), keyboardType: 'number-pad'},
})
