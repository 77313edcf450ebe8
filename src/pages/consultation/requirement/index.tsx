/*
 * Leads the buyer through two steps in one form: who the patient is, then questions about their
 * health. `verified` from `usePatient` is the switch between them; it decides the cards, the
 * button's text and what the button does. After the second step the answers and the verified
 * person go to the doctor together with the goods from the common data. Those goods have to be
 * stored there before the request is sent.
 */
import {useRef} from 'react'
import type {PatientRecord} from '@/api/item/purchase'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSections} from '@/components/common/form-section'
import {OtherPapers} from '@/components/common/form-section/other-papers'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {explainGuardian, guardianFields} from '@/components/pharmacy/controls/guardian'
import {RefusedName} from '@/components/pharmacy/refused-name'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {useSheet} from '@/hooks/use-sheet'
import {useForm, useWatch} from '@/kit/field-form'
import type {FormHandle} from '@/kit/form-builder'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {Steps} from '@/kit/steps'
import {useSettled} from '@/kit/use-settled'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {isUnderEighteen} from '@/utils/identity-card'
import {useDoctor} from '../shared/use-doctor'
import {getPersonFields, getQuestions} from './fields'
import {readIdNumber, toPatientRecord} from './patient'
import type {Patient} from './patient'
import {PersonSheet} from './person-sheet'
import {styles} from './style'
import {usePatient} from './use-patient'

/**
 * Adds this page's parameters to the shared list of routes, which is where
 * `useRouteParams<'RequirementCreate'>` finds their types. It has no effect at run time.
 */
declare module '@/services/navigation/types' {
  interface RouteParams {
    /** `type` is "internal" for goods from the staff's mall. */
    RequirementCreate: {type?: string; askedFor?: PatientRecord | undefined}
  }
}

/** The form in which a buyer describes the patient before a doctor prescribes the medicines. */
export default function Requirement() {
  const {type, askedFor} = useRouteParams<'RequirementCreate'>({askedFor: 'object'})
  const form = useRef<FormHandle<Patient>>(null)
  const [store] = useForm<Patient>()
  // Watched and not read once, so that the guardian's fields come and go while the number is being
  // edited.
  const isMinor = !!isUnderEighteen(useWatch('id_no', store))
  const {people, verified, isRefused, ...patient} = usePatient(form, askedFor)
  const {key, open, ...sheet} = useSheet()
  const consult = useDoctor(type)
  // The back key leads to `goBack` on the second step, where there is a verified person to go back
  // from.
  useBackKey(patient.goBack, !!verified)

  function onNumber(number: string) {
    // Sets just the fields that `readIdNumber` returns, so a name that was already typed stays.
    store.setFieldsValue(readIdNumber(number))
    if (isUnderEighteen(number)) explainGuardian()
  }

  async function askDoctor() {
    // The `!` holds because `FormSections` is rendered on both steps, and this runs from a press
    // on the button.
    const {values} = await form.current!.submitFields()
    // Without values there is nothing to send, and the buyer stays on the questions.
    if (!values) return
    // The second step shows just the questions, so the person comes from `verified`. It is spread
    // last and wins wherever `values` has the same key.
    await consult({
      purchaseOrderLineList: getCommonData().purchaseOrderLineList,
      baseData: {patientInfo: toPatientRecord({...values, ...verified})},
    })
  }
  // The same button asks for the answers and then the doctor, so it ignores the second tap of a double tap.
  const isSettled = useSettled(!!verified)
  // Without a verified person a press runs `goOn`. Once there is one, presses do nothing until
  // `isSettled` is true as well, and after that they ask the doctor.
  const [goOn, isBusy] = useSendOnce(async () => {
    if (!verified) await patient.goOn()
    else if (isSettled) await askDoctor()
  })

  // The guardian's card stays in the list for a grown-up, but with no fields. `Steps` gets 0 or 1,
  // as the third step begins when the request has been sent.
  return (
    <PageContainer title={t('prescription.requirement.title')}>
      <Sections>
        <Section style={styles.steps}>
          <Steps current={verified ? 1 : 0}>
            <Steps.Step title={t('prescription.requirement.steps.person')} />
            <Steps.Step title={t('prescription.requirement.answers')} />
            <Steps.Step title={t('prescription.requirement.steps.start')} />
          </Steps>
        </Section>
        {isRefused && <RefusedName />}
        <FormSections<Patient>
          ref={form}
          form={store}
          cards={
            verified
              ? [{title: t('prescription.requirement.answers'), fields: getQuestions()}]
              : [
                  {
                    title: t('prescription.requirement.person'),
                    extra: t('prescription.requirement.otherPerson'),
                    onTitlePress: open,
                    fields: getPersonFields(onNumber),
                  },
                  {title: t('patient.form.guardian'), fields: isMinor ? guardianFields() : []},
                ]
          }
        />
        {!verified && <OtherPapers />}
      </Sections>
      <BottomBar>
        <BarButton loading={isBusy} onPress={goOn}>
          {t(verified ? 'prescription.requirement.start' : 'prescription.requirement.next')}
        </BarButton>
      </BottomBar>
      {key > 0 && (
        <PersonSheet
          {...sheet}
          people={people}
          onChoose={(person) => {
            patient.startWith(person)
            sheet.onClose()
          }}
          onRemoved={async (person) => {
            // The sheet waits until the page has dealt with the deletion. If that fails, `onClose`
            // isn't reached and the sheet stays open.
            await patient.followDeletion(person)
            sheet.onClose()
          }}
        />
      )}
    </PageContainer>
  )
}
