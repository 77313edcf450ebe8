import {useRef} from 'react'
import {
  getApiBasicUserCertificationList,
  postApiBasicUserCertificationSave,
  postApiBasicUserCertificationUpdate,
} from '@/api/basic/certification'
import type {CertifiedPerson, NewCertification} from '@/api/basic/certification'
import {changing, forSamePerson, meanwhile} from '@/api/changes'
import type {RequestOptions} from '@/api/types'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection} from '@/components/common/form-section'
import {idNumberField} from '@/components/common/form-section/id-number'
import {OtherPapers} from '@/components/common/form-section/other-papers'
import {personNameField} from '@/components/common/form-section/person-name'
import {Sections} from '@/components/common/section'
import {genderField, readGender} from '@/components/pharmacy/controls/gender'
import {RefusedName} from '@/components/pharmacy/refused-name'
import {REAL_USER_NAME_REG} from '@/constants/patterns'
import {useOwnChanges} from '@/hooks/use-own-changes'
import {useSafeRetry} from '@/hooks/use-safe-retry'
import {useSendOnce} from '@/hooks/use-send-once'
import type {FieldDeclaration, FormHandle} from '@/kit/form-builder'
import {Toast} from '@/kit/toast'
import {findKnownPerson, isVerifiedAs} from '@/services/certification/known-person'
import {refuse} from '@/services/failures'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {backendNow} from '@/utils/clock'
import {isSameIdNumber, isUnderEighteen, toIdNumber} from '@/utils/identity-card'
import {toName} from '@/utils/name'

interface Values {
  name: string
  certificateNumber: string
  gender?: string[]
}

/** A saved person as the form shows them. */
const read = ({name, certificateNumber, gender}: CertifiedPerson) => ({
  name: toName(name),
  certificateNumber: toIdNumber(certificateNumber),
  gender: readGender(gender, certificateNumber),
})

/** A backend may answer the other people too. */
export const findPerson = async (id: number, options?: RequestOptions) =>
  (await getApiBasicUserCertificationList({id}, options))?.find((person) => String(person.id) === String(id))

/** Finds the person whom an unanswered request may have saved. A record that is still refused proves nothing. */
async function findSaved(sent: NewCertification) {
  const {own} = await findKnownPerson(sent, meanwhile)
  return own && isVerifiedAs(own, sent) && own
}

/** A corrected number belongs to somebody else, who is saved as a person of their own. */
const isOther = (known: CertifiedPerson, {certificateNumber}: NewCertification) =>
  !isSameIdNumber(known.certificateNumber, certificateNumber)

/** Medicine is sold only if the default person is a verified adult. */
async function makeDefault(buyer: CertifiedPerson | undefined) {
  // The backend can also save a person whose name it refuses.
  if (buyer?.realVerified === '0') refuse(t('user.certification.refused'))
  if (buyer && !buyer.isDefault) await postApiBasicUserCertificationSave({id: buyer.id, isDefault: true})
}

interface Props {
  person?: CertifiedPerson | undefined
  isBuyer?: boolean | undefined
  afterCreate?: (() => unknown) | undefined
}

export function PersonForm({person, isBuyer, afterCreate}: Props) {
  const form = useRef<FormHandle<Values>>(null)

  // The gender follows the number, but can also be corrected alone.
  const addOwnChanges = useOwnChanges<Values>(['name', 'certificateNumber'], ['name', 'certificateNumber', 'gender'])
  const createOnce = useSafeRetry(findSaved, isOther)
  const [save, isSaving, isStillShown] = useSendOnce(async () => {
    const {values} = await form.current!.submitFields()
    if (!values) return
    const find = async () => (await forSamePerson(findKnownPerson(values, meanwhile))).own
    const isRefusedDefault = person?.isDefault && person.realVerified === '0'
    const isAdultBuyer = isBuyer && !isUnderEighteen(values.certificateNumber, backendNow())
    // Without a verified default person nobody can buy medicine.
    const becomesDefault = isRefusedDefault || isAdultBuyer
    await changing('certifiedPeople', async () => {
      // Two records can't have the same number. If another one has it already, the form changes that one.
      const known = !person || isRefusedDefault ? await find() : undefined
      const isVerified = known && isVerifiedAs(known, values)
      if (isVerified && afterCreate) return
      if (isVerified && becomesDefault) return makeDefault(known)
      // Whoever was deleted on another phone is saved anew.
      const newest = person && (await forSamePerson(findPerson(person.id, meanwhile)))
      const changedId = known?.realVerified === '0' ? known.id : newest?.id
      const {gender, ...given} =
        person && newest ? addOwnChanges(values, {opened: read(person), newest: read(newest)}) : values
      const saved = {...given, gender: gender?.[0]}
      function send(knownId = changedId) {
        // This is a child who was verified before. Adults have become the default person by now, and if the answer to a
        // child's first save got lost, `createOnce` has found the child and doesn't send again.
        if (isVerified && isBuyer) refuse(t('user.certification.tooYoung'))
        return knownId
          ? postApiBasicUserCertificationUpdate({...saved, id: knownId})
          : postApiBasicUserCertificationSave(saved)
      }
      await (newest ? send() : createOnce((made) => send(made?.id), saved))
      if (becomesDefault) await makeDefault(await find())
    })
    if (afterCreate) return afterCreate()
    Toast.info(t(person ? 'order.create.successfullyEdit' : 'order.create.successfullyCreate'))
    if (await isStillShown()) NavigationService.goBack()
  })

  function onNumber(number: string) {
    const gender = readGender(undefined, number)
    if (gender) form.current!.setFieldsValue({gender})
  }

  return (
    <>
      <Sections>
        {person?.realVerified === '0' && <RefusedName />}
        <FormSection<Values>
          ref={form}
          errorNoticeType="inline-text"
          initialValues={person && read(person)}
          fields={getFields(onNumber)}
        />
        <OtherPapers />
      </Sections>
      <BottomBar>
        <BarButton loading={isSaving} onPress={save}>
          {t('common.action.confirm')}
        </BarButton>
      </BottomBar>
    </>
  )
}

const getFields = (onNumber: (number: string) => void): FieldDeclaration<Values>[] => [
  personNameField({
    name: 'name',
    label: t('user.certification.realName'),
    missing: 'user.certification.pleaseInputRealName',
    wrong: 'user.certification.pleaseInputRightRealName',
    pattern: REAL_USER_NAME_REG,
  }),
  idNumberField({
    name: 'certificateNumber',
    label: t('user.certification.idNumber'),
    missing: 'user.certification.pleaseInputIDNumber',
    wrong: 'user.certification.pleaseInputRightIDNumber',
    onNumber,
  }),
  genderField(),
]
