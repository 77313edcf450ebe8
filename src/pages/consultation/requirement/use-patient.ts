import {useEffect, useRef, useState} from 'react'
import type {RefObject} from 'react'
import {delay} from 'es-toolkit/promise/delay'
import {
  getApiBasicUserCertificationList,
  getApiBasicUserCertificationQuery,
  postApiBasicUserCertificationSave,
} from '@/api/basic/certification'
import {getApiItemPurchaseLastInfo} from '@/api/item/purchase'
import {useAnswer} from '@/hooks/use-answer'
import {DOUBLE_TAP_MS} from '@/kit/use-settled'
import type {FormHandle} from '@/kit/form-builder'
import {t} from '@/services/intl'
import {createStillShown} from '@/services/navigation'
import {askYesNo} from '@/utils/dialogs'
import {isSameIdNumber} from '@/utils/identity-card'
import {fillGaps, recallAnswers, suggest} from './patient'
import type {Patient} from './patient'

const LAST = {type: 1} as const

/** Fills the form with what is known of the patient, and has their name proved before the doctor's questions. */
export function usePatient(form: RefObject<FormHandle<Patient> | null>) {
  const people = useAnswer(getApiBasicUserCertificationList, undefined, {once: true})
  const last = useAnswer(getApiItemPurchaseLastInfo, LAST, {once: true}).data?.purchaseOrder?.baseData?.patientInfo
  /** Whose name is proved. */
  const [proved, setProved] = useState<Patient>()
  const [isRefused, setRefused] = useState(false)
  /** Whose answers the form holds: an identity number. */
  const answersOf = useRef<string>(undefined)

  const isLoaded = people.data !== undefined
  useEffect(() => {
    if (!isLoaded) return
    const known = proved ? recallAnswers(proved.id_no, last) : suggest(people.data ?? [], last)
    form.current!.setFieldsValue(fillGaps(form.current!.getFieldsValue(true), known))
  }, [isLoaded, last])

  /** In place of all that the form holds. */
  function fillIn(patient: Patient) {
    form.current!.resetFields()
    form.current!.setFieldsValue(patient)
    answersOf.current = undefined
    setRefused(false)
    setProved(undefined)
  }

  /** Whoever isn't known by this name and number is certified now, if the user agrees. */
  async function prove({name = '', id_no: certificateNumber = '', gender, mobile}: Patient) {
    const person = {name, certificateNumber, gender: gender?.[0], mobile}
    const isStillShown = createStillShown()
    const known = await getApiBasicUserCertificationQuery(certificateNumber)
    if (form.current?.getFieldsValue(true).id_no !== certificateNumber) return false // somebody else was chosen meanwhile
    if (known?.name === name && isSameIdNumber(known.certificateNumber, certificateNumber)) {
      const isComplete = known.gender && known.mobile
      if (!isComplete) postApiBasicUserCertificationSave({...person, id: known.id}).catch(() => {}) // nobody waits for it
      return true
    }
    if (!(await isStillShown())) return false
    const agrees = await askYesNo(
      t('prescription.requirement.certify.title'),
      t('prescription.requirement.certify.text'),
      {
        okText: t('prescription.requirement.certify.agree'),
        activeOk: true,
      },
    )
    if (!agrees) return false
    try {
      await postApiBasicUserCertificationSave(person)
    } catch (error) {
      setRefused(true)
      throw error
    }
    return true
  }

  /** Leads on to the questions. Another patient begins them anew. */
  async function goOn() {
    const {values} = await form.current!.submitFields()
    if (!values || !(await prove(values))) return
    if (answersOf.current !== values.id_no) form.current!.setFieldsValue(recallAnswers(values.id_no, last))
    answersOf.current = values.id_no
    setRefused(false)
    setProved(values)
    await delay(DOUBLE_TAP_MS) // the same button now asks the doctor
  }

  return {people, last, proved, isRefused, fillIn, goOn, goBack: () => setProved(undefined)}
}
