import type {postApiDistributeWithdrawAddressCreate} from '@/api/distribute/withdraw'
import {idNumberField} from '@/components/common/form-section/id-number'
import {atMost, matches, placeholder, required} from '@/components/common/form-section/rules'
import {MOBILE_NUMBER_REG} from '@/constants/patterns'
import type {FieldDeclaration} from '@/kit/form-builder'
import {t} from '@/services/intl'
import {toMobile} from '@/utils/mobile'
import {toName} from '@/utils/name'

/** Checks only the shape. The payer checks whether the number belongs to the person. */
const ID_NUMBER = /^(\d{15}|\d{17}[\dX])$/

export type Values = Parameters<typeof postApiDistributeWithdrawAddressCreate>[0]

export const getFields = (): FieldDeclaration<Values>[] => [
  {
    name: 'holderName',
    label: t('distribution.withdraw.detail.name'),
    tidy: toName,
    fieldProps: {...placeholder('distribution.withdraw.pleaseName'), autoComplete: 'name'},
    rules: [required('distribution.withdraw.pleaseName'), atMost(20, 'distribution.withdraw.nameLimit')],
  },
  idNumberField({
    name: 'idNumber',
    label: t('user.certification.idNumber'),
    missing: 'distribution.withdraw.pleaseIdNumber',
    wrong: 'distribution.withdraw.wrongIdNumber',
    pattern: ID_NUMBER,
  }),
  {
    name: 'mobile',
    label: t('shop.info.contact'),
    normalize: toMobile,
    fieldProps: {
      ...placeholder('trade.address.pleaseEnterContactInformation'),
      keyboardType: 'number-pad',
      autoComplete: 'tel',
    },
    rules: [
      required('trade.address.pleaseEnterContactInformation'),
      matches(MOBILE_NUMBER_REG, 'trade.address.pleaseEnterTheRightContactInformation'),
    ],
  },
]
