import {useState} from 'react'
import {getPatientListApi} from '@/api/basic/patient'
import type {Patient} from '@/api/basic/patient'
import {askNewest} from '@/api/changes'
import type {ConsultationParams} from '@/components/pharmacy/process-description'
import {isVerified} from '@/components/pharmacy/real-name-tag'
import {useAnswer} from '@/hooks/use-answer'
import {useStillShown} from '@/hooks/use-still-shown'
import {isSameIdNumber} from '@/utils/identity-card'
import {toName} from '@/utils/name'
import {nameHealth} from './health'
import {askToCheckHealth} from './patients'

type Asked = ConsultationParams['askedFor']

/**
 * Loads the patients, and remembers for whom the doctor is asked. That is the default patient, unless the buyer has
 * named another one. If the one they named was deleted or isn't verified, it is nobody.
 */
export function usePatients(askedFor: Asked) {
  const patients = useAnswer(getPatientListApi)
  const [{asked, since}, setAsked] = useState({asked: askedFor, since: askedFor})
  const choose = ({id}: {id: number}) => setAsked({asked: {id}, since})
  // Whoever was added after the last press is meant now. A link to this form names nobody, so it changes nothing.
  if (askedFor && askedFor !== since) setAsked({asked: askedFor, since: askedFor})

  const initial = patients.data?.find(({isDefault}) => isDefault)
  if (!asked && initial && isVerified(initial)) choose(initial)

  function findIn(all: Patient[] | null | undefined) {
    const named =
      asked &&
      all?.find(({id, name, certificateNumber}) =>
        asked.id
          ? id === asked.id
          : isSameIdNumber(certificateNumber, asked.certificateNumber) && (!asked.name || toName(name) === asked.name),
      )
    return named && isVerified(named) ? named : undefined
  }
  const patient = findIn(patients.data)
  const isStillShown = useStillShown()

  /**
   * Asks the buyer to check answers about the patient's health that this page hasn't shown yet: another phone may have
   * changed them or made the record somebody else's, or the patient has just been added.
   */
  async function confirmHealth(newest: Patient) {
    const isSamePerson = patient?.name === newest.name && patient.certificateNumber === newest.certificateNumber
    if (isSamePerson && nameHealth(newest) === nameHealth(patient)) return true
    void patients.refetch()
    if (!(await isStillShown())) return false
    return askToCheckHealth(newest)
  }

  return {
    patients,
    patient,
    confirmHealth,
    findNewest: async () => findIn(await askNewest('patients', getPatientListApi)),
    choose,
  }
}
