import {useRef} from 'react'
import {getApiBasicUserCertificationList} from '@/api/basic/certification'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection} from '@/components/common/form-section'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {useRequireLogin} from '@/hooks/use-require-login'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {useSheet} from '@/hooks/use-sheet'
import type {FormHandle} from '@/kit/form-builder'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {Steps} from '@/kit/steps'
import {Text} from '@/kit/text'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {useDoctor} from '../shared/use-doctor'
import {getPersonFields, getQuestions} from './fields'
import {readIdNumber, suggestPatient, toFormValues, toPatientRecord} from './patient'
import type {Patient} from './patient'
import {PersonSheet} from './person-sheet'
import {styles} from './style'
import {usePatient} from './use-patient'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** `type` is "internal" for goods from the staff's mall. */
    RequirementCreate: {type?: string}
  }
}

/** The form in which a buyer describes the patient before a doctor prescribes the medicines. */
export default function Requirement() {
  const {type} = useRouteParams<'RequirementCreate'>()
  useRequireLogin()
  const form = useRef<FormHandle<Patient>>(null)
  const {people, last, verified, isRefused, fillIn, ...patient} = usePatient(form)
  const {key, open, ...sheet} = useSheet()
  const consult = useDoctor(type)
  useBackKey(patient.goBack, !!verified)

  async function askDoctor() {
    const {values} = await form.current!.submitFields()
    if (!values) return
    await consult({
      purchaseOrderLineList: getCommonData().purchaseOrderLineList,
      baseData: {patientInfo: toPatientRecord({...values, ...verified})},
    })
  }
  const [goOn, isBusy] = useSendOnce(() => (verified ? askDoctor() : patient.goOn()))

  return (
    <PageContainer title={t('prescription.requirement.title')} onLeftClick={verified && patient.goBack}>
      <Sections>
        <Section style={styles.steps}>
          <Steps current={verified ? 1 : 0}>
            <Steps.Step title={t('prescription.requirement.steps.person')} />
            <Steps.Step title={t('prescription.requirement.answers')} />
            <Steps.Step title={t('prescription.requirement.steps.start')} />
          </Steps>
        </Section>
        {isRefused && (
          <Text role="alert" style={styles.refused}>
            {t('prescription.requirement.refused')}
          </Text>
        )}
        <FormSection<Patient>
          ref={form}
          {...(verified
            ? {title: t('prescription.requirement.answers'), fields: getQuestions()}
            : {
                title: t('prescription.requirement.person'),
                extra: t('prescription.requirement.otherPerson'),
                onTitlePress: open,
                fields: getPersonFields((number) => form.current!.setFieldsValue(readIdNumber(number))),
              })}
        />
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
            fillIn(toFormValues(person, last))
            sheet.onClose()
          }}
          onChanged={async () => {
            const now = await getApiBasicUserCertificationList() // If this request fails, the form stays as it is.
            fillIn(suggestPatient(now ?? [], last))
            sheet.onClose()
            void people.refetch()
          }}
        />
      )}
    </PageContainer>
  )
}
