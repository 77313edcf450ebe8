import {MOBILE_NUMBER_REG} from '@/constants/patterns'
import type {FieldDeclaration} from '@/kit/form-builder'
import {t} from '@/services/intl'
import {toMobile} from '@/utils/mobile'

/** Only the shape: whose number it is, the payer finds out. */
const ID_NUMBER = /^(\d{15}|\d{17}[\dXx])$/

export const getFields = (): FieldDeclaration[] => [
  {
    name: 'holderName',
    label: t('distribution.withdraw.detail.name'),
    fieldProps: {placeholder: t('distribution.withdraw.pleaseName'), autoComplete: 'name'},
    rules: [
      {required: true, message: t('distribution.withdraw.pleaseName')},
      {max: 20, message: t('distribution.withdraw.nameLimit')},
    ],
  },
  {
    name: 'idNumber',
    label: t('user.certification.idNumber'),
    fieldProps: {placeholder: t('distribution.withdraw.pleaseIdNumber'), autoCapitalize: 'characters'},
    rules: [
      {required: true, message: t('distribution.withdraw.pleaseIdNumber')},
      {pattern: ID_NUMBER, message: t('distribution.withdraw.wrongIdNumber')},
    ],
  },
  {
    name: 'mobile',
    label: t('shop.info.contact'),
    normalize: toMobile,
    fieldProps: {
      placeholder: t('trade.address.pleaseEnterContactInformation'),
      keyboardType: 'number-pad',
      autoComplete: 'tel',
    },
    rules: [
      {required: true, message: t('trade.address.pleaseEnterContactInformation')},
      {pattern: MOBILE_NUMBER_REG, message: t('trade.address.pleaseEnterTheRightContactInformation')},
    ],
  },
]
