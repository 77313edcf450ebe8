/*
 * Provides the form fields for a patient's guardian, and the dialog that asks for one. The fields
 * take their messages as ids, and the pattern for the number is made from the stored number, if
 * there is one.
 */
import {idNumberField, newNumberOr} from '@/components/common/form-section/id-number'
import {personNameField} from '@/components/common/form-section/person-name'
import type {TextField} from '@/kit/form-builder'
import {t} from '@/services/intl'
import {showConfirmDialog} from '@/utils/dialogs'

/**
 * The keys are the names of the form's fields. `guardianFields` is typed by them, so renaming one
 * here makes the compiler point out the field that has to follow. Both are optional, as a form may
 * not have them filled in yet.
 */
export interface Guardian {
  guardianName?: string | undefined
  guardianCertificateNumber?: string | undefined
}

/** `saved` is the guardian's stored number. */
export const guardianFields = (saved?: string | null): TextField<keyof Guardian>[] => [
  personNameField({
    name: 'guardianName',
    label: t('patient.form.name'),
    missing: 'patient.form.guardianNamePlaceholder',
    wrong: 'patient.form.guardianNameWrong',
    isForOthers: true,
  }),
  idNumberField({
    name: 'guardianCertificateNumber',
    label: t('patient.form.guardianNumber'),
    missing: 'patient.form.guardianNumberPlaceholder',
    wrong: 'patient.form.guardianNumberWrong',
    tooYoung: 'patient.form.guardianTooYoung',
    pattern: newNumberOr(saved),
  }),
]

/** Tells the user that a patient under 18 needs a guardian. `onAdd` leads to the guardian's fields. */
export const explainGuardian = (onAdd?: () => void) =>
  showConfirmDialog(undefined, t('patient.form.minor'), onAdd, {okText: t('patient.form.addGuardian')})
