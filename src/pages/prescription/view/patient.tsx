/*
 * Shows the patient's card of a prescription demand: number, name, age, sex, department, phone and
 * diagnosis. Age and sex have no fields of their own here; both are worked out from the identity
 * number. The demand's nested data may be missing, and the rows are drawn all the same.
 */
import type {PrescriptionDemand} from '@/api/item/purchase'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {nameGender} from '@/components/pharmacy/controls/gender'
import {t} from '@/services/intl'
import {getAge} from '@/utils/identity-card'

interface Props {
  demand: PrescriptionDemand
  /** Opens the doctor's original prescription. */
  onOpen: (() => void) | undefined
}

export function Patient({demand: {prescriptionRequest, baseData}, onOpen}: Props) {
  // The empty object keeps the destructuring from throwing when the demand has no prescription
  // request.
  const {jlCode: number, departName, diagnose} = prescriptionRequest ?? {}
  const {name, id_no, mobile} = baseData?.patientInfo ?? {}
  // The extra text and the press handler both depend on `onOpen`, so the section gets both or
  // neither.
  return (
    <Section
      title={t('trade.prescription.patient.title')}
      extra={onOpen && t('prescription.view.original')}
      onTitlePress={onOpen}
    >
      <InfoRow label={t('prescription.view.number')} value={number} />
      <InfoRow label={t('prescription.view.patient')} value={name} />
      <InfoRow label={t('prescription.view.age')} value={getAge(id_no)} />
      <InfoRow label={t('prescription.view.sex')} value={nameGender(id_no)} />
      <InfoRow label={t('prescription.view.department')} value={departName || '-'} />
      <InfoRow label={t('prescription.view.phone')} value={mobile} />
      <InfoRow label={t('prescription.view.diagnosis')} value={diagnose} />
    </Section>
  )
}
