import {useRef, useState} from 'react'
import {getApiBasicUserCertificationDefault} from '@/api/basic/certification'
import {
  deletePatientApi,
  getPatientListApi,
  queryPatientApi,
  savePatientApi,
  updatePatientApi,
} from '@/api/basic/patient'
import type {NewPatient, Patient} from '@/api/basic/patient'
import {changing, forSamePerson, meanwhile} from '@/api/changes'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection, FormSections} from '@/components/common/form-section'
import {InfoRow} from '@/components/common/info-row'
import {Section, Sections} from '@/components/common/section'
import {explainGuardian} from '@/components/pharmacy/controls/guardian'
import type {Guardian} from '@/components/pharmacy/controls/guardian'
import {isVerified} from '@/components/pharmacy/real-name-tag'
import {NEW_ID_CARD_REG} from '@/constants/patterns'
import {useOwnChanges} from '@/hooks/use-own-changes'
import {useSafeRetry} from '@/hooks/use-safe-retry'
import {useSendOnce} from '@/hooks/use-send-once'
import type {FormHandle} from '@/kit/form-builder'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {PlatformError} from '@/platform/error'
import {getCommonData, shopperMobileOf} from '@/services/common-data'
import {t} from '@/services/intl'
import {errorModal, showConfirmDialog} from '@/utils/dialogs'
import {isSameIdNumber, isUnderEighteen, toIdNumber} from '@/utils/identity-card'
import {toName} from '@/utils/name'
import {getGuardianFields, getHealthFields, getPersonFields, nameMerged} from './fields'
import {describe, healthy, nameOfType, readGuardian, readHealth, readPatient, readPerson, toRecord} from './record'
import type {Health, Person, Values} from './record'
import {styles} from './style'

const READING_MS = 1000

type Named = Pick<NewPatient, 'name' | 'certificateNumber'>

interface Props {
  patient?: Patient
  /** Called before the first request for the patient is sent. */
  onSend: (person: Named) => void
  /** Called only if this page still shows when the answer arrives. */
  onSaved: (person: Named) => void
  onRemoved: () => void
  /** Called if the patient to be added is on the list already. */
  onKnown: (id: number) => void
}

async function findSaved({certificateNumber}: NewPatient) {
  const all = (await getPatientListApi(undefined, meanwhile)) ?? []
  const saved = all.find((one) => isSameIdNumber(one.certificateNumber, certificateNumber))
  return saved && {...saved, syncUserCert: null}
}

export function PatientForm({patient, onSend, onSaved, onRemoved, onKnown}: Props) {
  const person = useRef<FormHandle<Person>>(null)
  const guardian = useRef<FormHandle<Guardian>>(null)
  const health = useRef<FormHandle<Health>>(null)
  const [isDefault, setDefault] = useState(!!patient?.isDefault)
  const [isMinor, setMinor] = useState(() => !!isUnderEighteen(patient?.certificateNumber))
  /** What the user's own identity has replaced in the form. Another relation brings it back. */
  const replaced = useRef<Person>(undefined)

  function onNumber(number: string) {
    if (number && !NEW_ID_CARD_REG.test(number)) return // The user is still typing.
    person.current!.setFieldsValue(describe(number))
    if (!number) return
    const isChild = !!isUnderEighteen(number)
    setMinor(isChild)
    if (isChild) explainGuardian()
  }

  async function onRelation(relation: string) {
    if (patient) return
    const form = person.current!
    if (relation === '1') {
      form.remember()
      // The request layer has shown the message.
      const self = await getApiBasicUserCertificationDefault().catch(() => null)
      if (!self) return
      const before = form.getFieldsValue()
      // The kind of certificate stays an identity card, even if the user was verified with another one: its number can
      // still be typed.
      const own = readPerson({...self, mobile: self.mobile || shopperMobileOf(getCommonData())})
      if (!form.fillIn({relation, ...own}, ['relation', 'name', 'certificateNumber'])) return
      replaced.current ??= before
    } else if (replaced.current) {
      const {name, certificateNumber, mobile} = replaced.current
      replaced.current = undefined
      const isBack = form.fillIn({name, certificateNumber}, ['name', 'certificateNumber'])
      // If the buyer has typed somebody else over the user's name or number, this removes the rest of the user's data.
      // The person from before doesn't come back either.
      form.fillIn(isBack ? {mobile} : {name: '', certificateNumber: '', mobile: ''})
    }
    const number = form.getFieldValue('certificateNumber')
    form.setFieldsValue(describe(number))
    if (!NEW_ID_CARD_REG.test(number)) return
    const isChild = !!isUnderEighteen(number)
    setMinor(isChild)
    if (!isChild || !(await isStillShown())) return
    const {guardianName, guardianCertificateNumber} = guardian.current!.getFieldsValue(true)
    if (!(guardianName && guardianCertificateNumber)) explainGuardian()
  }

  // Saving and deleting exclude each other, so both run through the same `useSendOnce`.
  const [send, isSending, isStillShown] = useSendOnce((action: () => Promise<unknown>) => action())

  const saveOnce = useSafeRetry(findSaved)
  /** The patient on the list who has this number is the one in this form. */
  const ownNumber = useRef(patient && toIdNumber(patient.certificateNumber))
  const addOwnChanges = useOwnChanges<Values>(
    ['name', 'certificateNumber'],
    ['guardianName', 'guardianCertificateNumber'],
  )
  async function merge(typed: Values, opened: Patient) {
    const newest = await forSamePerson(queryPatientApi(opened, meanwhile))
    return toRecord(addOwnChanges(typed, {opened: readPatient(opened), newest: newest && readPatient(newest)}))
  }

  /** Answers with the patient on the list who has this number, if that is somebody else. Then nothing is saved. */
  async function saveUnlessKnown(typed: Values) {
    const record = toRecord(typed)
    const mayBeKnown = ownNumber.current !== record.certificateNumber
    const known = mayBeKnown ? await forSamePerson(findSaved(record)) : undefined
    if (known && known.id !== patient?.id) {
      if (await isStillShown()) return {known}
      // The buyer thinks that the patient is saved. If they are already asking a doctor about the patient, that ends too.
      Toast.info(`${t('patient.form.known')}\n${t('patient.form.knownText')}`)
      throw new PlatformError('cancelled')
    }
    ownNumber.current = record.certificateNumber
    const write = (saved?: {id: number}) =>
      saved ? updatePatientApi({...record, id: saved.id}) : savePatientApi(record)
    const saved = patient ? await merge(typed, patient) : record
    const answer = await (patient ? updatePatientApi({...saved, id: patient.id}) : saveOnce(write, saved))
    return {saved, answer}
  }

  async function save() {
    const {values: personValues} = await person.current!.submitFields()
    if (!personValues) return
    const {values: guardianValues} = await guardian.current!.submitFields()
    if (!guardianValues) return
    const {values: healthValues} = await health.current!.submitFields()
    if (!healthValues) return
    const typed = {...personValues, ...guardianValues, ...healthValues, isDefault}
    const {name, certificateNumber} = typed
    onSend({name, certificateNumber})
    const {known, answer, saved} = await changing('patients', () => saveUnlessKnown(typed))
    if (known) {
      if (!(await isStillShown())) return
      // Somebody has typed their own number, for instance, where their grandchild's belongs.
      if (isVerified(known) && toName(known.name) !== name) {
        return errorModal(t('patient.form.othersNumber', {name: known.name}), t('patient.form.othersNumberText'))
      }
      // The form fills unanswered questions about health with "none". Saving it would overwrite the answers that are
      // stored for this patient.
      const correct = () => onKnown(known.id)
      return void showConfirmDialog(t('patient.form.known'), t('patient.form.knownText'), correct, {
        okText: t('patient.form.correct'),
      })
    }
    const done = t(String(answer?.syncUserCert) === '1' ? 'patient.form.savedAndVerified' : 'patient.form.saved')
    const merged = nameMerged(typed, saved)
    // The dialog stays open while this page closes.
    if (merged.length) errorModal(done, merged.join('\n'), undefined, {about: saved.name, ofApp: true})
    else Toast.info(done)
    if (await isStillShown(READING_MS)) onSaved({name: saved.name, certificateNumber: saved.certificateNumber})
  }

  async function remove({id}: Patient) {
    await deletePatientApi({id})
    Toast.info(t('patient.form.removed'))
    if (await isStillShown(READING_MS)) onRemoved()
  }

  return (
    <>
      {patient && !isVerified(patient) && <Text style={styles.note}>{t('patient.form.unverified')}</Text>}
      <Sections>
        <FormSection<Person>
          ref={person}
          initialValues={{
            certificateType: nameOfType(patient?.certificateType),
            ...(patient && {relation: patient.relation?.toString(), ...readPerson(patient)}),
          }}
          fields={getPersonFields({patient, onNumber, onRelation})}
        />
        <Text style={styles.note}>{t('patient.form.note')}</Text>
        {/* The guardian's fields stay mounted while they are hidden, so that they keep what was typed. */}
        <FormSections<Guardian>
          ref={guardian}
          initialValues={readGuardian(patient)}
          cards={[
            {
              title: t('patient.form.guardian'),
              fields: isMinor ? getGuardianFields(patient?.guardianCertificateNumber) : [],
            },
          ]}
        />
        <FormSection<Health>
          ref={health}
          title={t('patient.form.health')}
          initialValues={patient ? readHealth(patient) : healthy}
          fields={getHealthFields()}
        />
        <Section>
          <InfoRow label={t('patient.form.default')} toggle={{value: isDefault, onChange: setDefault}} />
        </Section>
        <Text style={styles.note}>
          {(['title', '1', '2', '3'] as const).map((line) => t(`patient.form.why.${line}`)).join('\n')}
        </Text>
      </Sections>
      <BottomBar>
        {patient && (
          <BarButton
            type="default"
            disabled={isSending}
            onPress={() =>
              showConfirmDialog(t('patient.form.remove'), undefined, () => void send(() => remove(patient)), {
                about: patient.name,
                okText: t('common.action.delete'),
              })
            }
          >
            {t('common.action.delete')}
          </BarButton>
        )}
        <BarButton loading={isSending} onPress={() => send(save)}>
          {t(patient ? 'patient.form.save' : 'patient.form.create')}
        </BarButton>
      </BottomBar>
    </>
  )
}
