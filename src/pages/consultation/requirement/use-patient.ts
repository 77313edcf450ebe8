import {useEffect, useRef, useState} from 'react'
import type {RefObject} from 'react'
import {
  getApiBasicUserCertificationList,
  postApiBasicUserCertificationSave,
  postApiBasicUserCertificationUpdate,
} from '@/api/basic/certification'
import type {CertifiedPerson} from '@/api/basic/certification'
import type {PatientRecord} from '@/api/item/purchase'
import {useAnswer} from '@/hooks/use-answer'
import {usePersistFn} from '@/hooks/use-persist-fn'
import type {FormHandle} from '@/kit/form-builder'
import {findKnownPerson, isVerifiedAs} from '@/services/certification/known-person'
import {t} from '@/services/intl'
import {createStillShown} from '@/services/navigation'
import {askYesNo} from '@/utils/dialogs'
import {isSameIdNumber} from '@/utils/identity-card'
import {recallAnswers, suggestPatient, toFormValues} from './patient'
import type {Patient} from './patient'
import {useKnownHealth} from './use-known-health'

/**
 * Fills the form with what is known about the patient, and has their name verified before the doctor's questions.
 * `askedFor` counts as if the user had chosen that patient.
 */
export function usePatient(form: RefObject<FormHandle<Patient> | null>, askedFor: PatientRecord | undefined) {
  const people = useAnswer(getApiBasicUserCertificationList)
  const {known, askAgainIfFailed} = useKnownHealth()
  const {last, patients} = known
  /** The patient whose name is verified. While there is none, the form asks who they are. */
  const [verified, setVerified] = useState<Patient>()
  const [isRefused, setRefused] = useState(false)
  /** The identity number of the patient whose answers are in the form. */
  const answersOf = useRef<string>(undefined)

  const suggest = (all: CertifiedPerson[] | null | undefined) =>
    form.current!.fillIn(suggestPatient(all ?? [], last), ['name', 'id_no'])

  useEffect(() => {
    if (askedFor) form.current!.setFieldsValue(suggestPatient([], askedFor))
  }, [])

  const isLoaded = people.data !== undefined
  useEffect(() => {
    // The answers may come after the user has gone on to the questions, or back to the name.
    const {fillIn, getFieldsValue} = form.current!
    if (answersOf.current) fillIn(recallAnswers(answersOf.current, known, getFieldsValue(true)))
  }, [last, patients])
  useEffect(() => {
    if (isLoaded && !verified) suggest(people.data)
  }, [isLoaded, last])

  function startWith(person: CertifiedPerson) {
    form.current!.resetFields()
    form.current!.setFieldsValue(toFormValues(person, last))
    answersOf.current = undefined
    returnToPerson()
  }

  function returnToPerson() {
    setRefused(false)
    setVerified(undefined)
  }

  /** After a deletion, whoever the user has typed or chosen stays in the form, except for the deleted person. */
  async function followDeletion({certificateNumber}: CertifiedPerson) {
    const now = await people.refetch()
    if (!form.current) return // The user has left the page.
    if (isSameIdNumber(certificateNumber, form.current.getFieldsValue(true).id_no)) form.current.remember()
    if (suggest(now)) returnToPerson()
  }

  /**
   * Makes sure that the patient's name and number are verified. If they aren't yet, the user is asked whether to do so.
   */
  async function verify({name = '', id_no: certificateNumber = '', gender, mobile}: Patient) {
    const person = {name, certificateNumber, gender: gender?.[0], mobile}
    const isStillShown = createStillShown()
    /** Meanwhile the user may have chosen another patient, or left the page. */
    const isReplaced = () => form.current?.getFieldsValue(true).id_no !== certificateNumber
    const {own, isVerifiedElsewhere} = await findKnownPerson(person)
    if (isReplaced()) return false
    // Parents can have an account of their own. A record with a masked number may then be a namesake's, and stays as it is.
    if (isVerifiedElsewhere) return true
    if (own && isVerifiedAs(own, person)) {
      const isComplete = own.gender && own.mobile
      if (!isComplete) postApiBasicUserCertificationSave({...person, id: own.id}).catch(() => {})
      return true
    }
    if (!(await isStillShown())) return false
    const agrees = await askYesNo(
      t('prescription.requirement.certify.title'),
      t('prescription.requirement.certify.text'),
      {
        okText: t('prescription.requirement.certify.agree'),
        isOkFilled: true,
      },
    )
    if (!agrees) return false
    try {
      await (own?.realVerified === '0'
        ? postApiBasicUserCertificationUpdate({...person, id: own.id})
        : postApiBasicUserCertificationSave(person))
    } catch (error) {
      setRefused(true)
      throw error
    }
    void people.refetch() // Otherwise the user could choose the person as they were before the correction.
    // The backend can also save a person whose name it refuses.
    const {own: saved} = await findKnownPerson(person)
    const isStillRefused = !!saved && !isVerifiedAs(saved, person)
    if (isReplaced()) return false
    setRefused(isStillRefused)
    return !isStillRefused
  }

  /** Some answers may have arrived only while the name was verified, and others may still come. */
  const recall = usePersistFn((number?: string) => {
    const answers = recallAnswers(number, known)
    form.current!.setFieldsValue(answers)
    form.current!.remember(Object.keys(answers) as (keyof Patient)[])
  })

  /** Leads from the patient's name to the questions. Another patient starts with empty answers. */
  async function goOn() {
    askAgainIfFailed()
    const {values} = await form.current!.submitFields()
    if (!values || !(await verify(values))) return
    if (!isSameIdNumber(answersOf.current, values.id_no)) recall(values.id_no)
    answersOf.current = values.id_no
    setRefused(false)
    setVerified(values)
  }

  return {people, verified, isRefused, startWith, followDeletion, goOn, goBack: () => setVerified(undefined)}
}
