/*
 * Builds the fields of the form in which staff enter a paper prescription. The labels are looked
 * up on each call and not once at import.
 */
import type {OfflineAudit} from '@/api/order-management/orders'
import {placeholder} from '@/components/common/form-section/rules'
import type {FieldDeclaration, TextField} from '@/kit/form-builder'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'

/** The details that staff copy from a prescription on paper. */
export type Paper = Pick<OfflineAudit, 'prescriptionCode' | 'doctorAccount' | 'hospitalName' | 'doctorName'>

/**
 * One flag sets both the required mark and the hint, so doctorAccount, the one optional field, has
 * a hint that says so.
 */
const field = <Name extends string>(name: Name, label: MessageId, required = true): TextField<Name> => ({
  name,
  label: t(label),
  required,
  fieldProps: placeholder(required ? 'trade.afterSales.pleaseInput' : 'orderManagement.audit.optional'),
})

export const getPaperFields = (): FieldDeclaration<Paper>[] => [
  field('prescriptionCode', 'orderManagement.prescription.code'),
  field('doctorAccount', 'orderManagement.audit.account', false),
  field('hospitalName', 'orderManagement.audit.hospital'),
  field('doctorName', 'orderManagement.prescription.doctor'),
]
