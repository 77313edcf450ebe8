import type {Patient} from '@/api/basic/patient'
import type {PatientRecord} from '@/api/item/purchase'
import {findingsOf, healthOptionNameOf} from '@/components/pharmacy/controls/health-lists'
import type {MessageId} from '@/locales/zh-cn'
import {t} from '@/services/intl'

/** The questions about a patient's health, by the fields that hold the answers. */
const questions = {
  allergy: 'prescription.health.allergies',
  pre_medical: 'prescription.health.illnesses',
  family_medical: 'prescription.health.family',
  special: 'prescription.health.special',
  liver_function: 'patient.form.liver',
  renal_function: 'patient.form.kidneys',
} satisfies Partial<Record<keyof Patient & keyof PatientRecord, MessageId>>

const fields = Object.keys(questions) as (keyof typeof questions)[]

/** The code of an organ that doesn't work as it should. 在线问诊 also stores it in place of "妊娠期" and the like. */
const YES = '1'

/** Names the saved answers that the doctor will read, each on a line. */
export function nameHealth(patient: Patient) {
  const lines = fields.flatMap((field) => {
    const findings = findingsOf(patient[field]).map((one) =>
      one === YES ? t('patient.form.abnormal') : healthOptionNameOf(one),
    )
    if ((patient[field] ?? '') === '') findings.push(t('consultation.health.missing'))
    if (!findings.length) return []
    return t('user.invoice.fact', {label: t(questions[field]), value: findings.join(t('common.separator'))})
  })
  return lines.join('\n') || t('consultation.health.none')
}

/** Whether a doctor who has read the record `written` knows all that is saved about the patient's health now. */
export const isKnownIn = (written: PatientRecord, patient: Patient) =>
  fields.every((field) => {
    const known = findingsOf(written[field])
    return findingsOf(patient[field]).every((one) => known.includes(one) || known.includes(YES))
  })
