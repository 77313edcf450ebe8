/*
 * Declares the fields of the payout form with their labels, messages and patterns. The names are
 * checked against Values, which is the parameter of the request that creates a payout method, so
 * the submitted values can be sent without being mapped. The list is built on each call, so the
 * labels are translated then and not when the module loads.
 */
import type {postApiDistributeWithdrawAddressCreate} from '@/api/distribute/withdraw'
import {idNumberField} from '@/components/common/form-section/id-number'
import {mobileField} from '@/components/common/form-section/mobile'
import {personNameField} from '@/components/common/form-section/person-name'
import type {FieldDeclaration} from '@/kit/form-builder'
import {t} from '@/services/intl'

/** Checks only the shape. The payer checks whether the number belongs to the person. */
const ID_NUMBER = /^(\d{15}|\d{17}[\dXx])$/

export type Values = Parameters<typeof postApiDistributeWithdrawAddressCreate>[0]

/**
 * With the u flag, a rare character made of two UTF-16 units counts as one of the 20 allowed in a
 * name. That pattern also matches an empty text, so it can't replace the check for a missing name.
 */
export const getFields = (): FieldDeclaration<Values>[] => [
  personNameField({
    name: 'holderName',
    label: t('distribution.withdraw.detail.name'),
    missing: 'distribution.withdraw.pleaseName',
    wrong: 'distribution.withdraw.nameLimit',
    pattern: /^.{0,20}$/u,
  }),
  idNumberField({
    name: 'idNumber',
    label: t('user.certification.idNumber'),
    missing: 'distribution.withdraw.pleaseIdNumber',
    wrong: 'distribution.withdraw.wrongIdNumber',
    pattern: ID_NUMBER,
  }),
  mobileField({
    name: 'mobile',
    label: t('shop.info.contact'),
    missing: 'trade.address.pleaseEnterContactInformation',
    wrong: 'trade.address.pleaseEnterTheRightContactInformation',
  }),
]
