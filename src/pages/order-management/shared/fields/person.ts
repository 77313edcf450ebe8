/*
 * Builds the fields for a person's name and mobile number, with tidying and validation included,
 * so that forms only choose the field's name.
 */
import {mobileField} from '@/components/common/form-section/mobile'
import {atMost, placeholder, required} from '@/components/common/form-section/rules'
import type {TextField} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'
import {toName} from '@/utils/name'

/**
 * A name may have 20 characters but not 21. The type parameter keeps the literal field name for
 * the form's types.
 */
export const nameField = <Name extends string>(name: Name, label: MessageId): TextField<Name> => ({
  name,
  label: t(label),
  tidy: toName,
  rules: [required('needRegister.nameMissing'), atMost(20, 'distribution.withdraw.nameLimit')],
  fieldProps: placeholder('needRegister.nameMissing'),
})

export const staffMobileField = <Name extends string>(name: Name) =>
  mobileField({
    name,
    label: t('needRegister.mobile'),
    missing: 'needRegister.mobileMissing',
    wrong: 'needRegister.mobileWrong',
    isForOthers: true,
  })
