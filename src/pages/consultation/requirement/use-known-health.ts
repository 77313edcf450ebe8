import {getPatientListApi} from '@/api/basic/patient'
import type {Patient} from '@/api/basic/patient'
import {getApiItemPurchaseLastInfo} from '@/api/item/purchase'
import type {PatientRecord} from '@/api/item/purchase'
import {useAnswer} from '@/hooks/use-answer'

/** Each field is undefined until its answer has come. */
export interface KnownHealth {
  /** The patient of the last purchase. */
  last?: PatientRecord | null | undefined
  patients?: readonly Patient[] | null | undefined
}

// These requests fail without a message, because people can answer the questions themselves.
const getLast = () => getApiItemPurchaseLastInfo({type: 1}, {quiet: true})
const getPatients = () => getPatientListApi(undefined, {quiet: true})

/** Asks for the patient of the last purchase and for all saved patients. */
export function useKnownHealth() {
  const last = useAnswer(getLast, undefined, {once: true})
  const patients = useAnswer(getPatients) // Another phone may save a new allergy while the form is open.
  const known: KnownHealth = {last: last.data?.purchaseOrder?.baseData?.patientInfo, patients: patients.data}
  function askAgainIfFailed() {
    for (const answer of [last, patients]) if (answer.isError) void answer.refetch()
  }
  return {known, askAgainIfFailed}
}
