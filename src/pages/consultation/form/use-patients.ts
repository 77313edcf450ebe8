import {useState} from 'react'
import {getPatientListApi} from '@/api/basic/patient'
import type {ConsultationParams} from '@/components/pharmacy/process-description'
import {isVerified} from '@/components/pharmacy/real-name-tag'
import {useAnswer} from '@/hooks/use-answer'
import {isSameIdNumber} from '@/utils/identity-card'

type Asked = ConsultationParams['askedFor']

/**
 * Loads the patients, and remembers for whom the doctor is asked. That is the default patient, unless the buyer has
 * named another one. If the one they named was deleted or isn't verified, it is nobody.
 */
export function usePatients(askedFor: Asked) {
  const patients = useAnswer(getPatientListApi)
  const [pressed, setPressed] = useState<{asked: Asked; since: Asked}>()
  // Whoever was added after the last press is meant now.
  const asked = pressed?.since === askedFor ? pressed?.asked : askedFor
  const choose = ({id}: {id: number}) => setPressed({asked: {id}, since: askedFor})

  const initial = patients.data?.find(({isDefault}) => isDefault)
  if (!asked && initial && isVerified(initial)) choose(initial)

  const named =
    asked &&
    patients.data?.find(({id, certificateNumber}) =>
      asked.id ? id === asked.id : isSameIdNumber(certificateNumber, asked.certificateNumber),
    )
  return {patients, patient: named && isVerified(named) ? named : undefined, choose}
}
