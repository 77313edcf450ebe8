import {atMost, matches, placeholder, required} from '@/components/common/form-section/rules'
import {MOBILE_NUMBER_REG} from '@/constants/patterns'
import type {TextField} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'

export const nameField = <Name extends string>(name: Name, label: MessageId): TextField<Name> => ({
  name,
  label: t(label),
  rules: [required('needRegister.nameMissing'), atMost(20, 'distribution.withdraw.nameLimit')],
  fieldProps: placeholder('needRegister.nameMissing'),
})

export const mobileField = <Name extends string>(name: Name): TextField<Name> => ({
  name,
  label: t('needRegister.mobile'),
  rules: [required('needRegister.mobileMissing'), matches(MOBILE_NUMBER_REG, 'needRegister.mobileWrong')],
  fieldProps: {...placeholder('needRegister.mobileMissing'), keyboardType: 'number-pad'},
})
