import {useRef} from 'react'
import {getApiBasicUserCertificationList} from '@/api/basic/certification'
import {getApiItemPurchaseInquiries} from '@/api/item/purchase'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {FormSection} from '@/components/common/form-section'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {useMembersOnly} from '@/hooks/use-members-only'
import {useRouteParams} from '@/hooks/use-route-params'
import {useSendOnce} from '@/hooks/use-send-once'
import {useSheet} from '@/hooks/use-sheet'
import {useStillShown} from '@/hooks/use-still-shown'
import type {FormHandle} from '@/kit/form-builder'
import {useBackKey} from '@/kit/overlay/use-back-key'
import {Steps} from '@/kit/steps'
import {Text} from '@/kit/text'
import {getCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useShoppingMode} from '@/services/shopping-mode'
import {getPersonFields, getQuestions} from './fields'
import {describe, readNumber, suggest, toRecord} from './patient'
import type {Patient} from './patient'
import {PersonSheet} from './person-sheet'
import {styles} from './style'
import {usePatient} from './use-patient'

declare module '@/services/navigation/types' {
  interface RouteParams {
    /** "internal": bought in the staff's own mall. */
    RequirementCreate: {type?: string}
  }
}

/** Where the doctor's page leads back to: the demands of whoever buys. */
function getBackUrl(type: string | undefined, isForCustomer: boolean) {
  if (isForCustomer) return 'navigateto://customer-market?tabIndex=1'
  return type === 'internal' ? 'navigateto://internal-purchase?tabIndex=1' : 'navigateto://buyer/prescription-list'
}

/** Asks who needs a medicine on prescription and how they are, and then leads to a doctor. */
export default function Requirement() {
  const {type} = useRouteParams<'RequirementCreate'>()
  const {customerId} = useShoppingMode()
  useMembersOnly()
  const form = useRef<FormHandle<Patient>>(null)
  const {people, last, proved, isRefused, fillIn, ...patient} = usePatient(form)
  const {key, open, ...sheet} = useSheet()
  const isStillShown = useStillShown()
  useBackKey(patient.goBack, !!proved)

  async function askDoctor() {
    const {values} = await form.current!.submitFields()
    if (!values) return
    const answer = await getApiItemPurchaseInquiries({
      purchaseOrder: {
        purchaseOrderLineList: getCommonData().purchaseOrderLineList,
        baseData: {patientInfo: toRecord({...values, ...proved})},
      },
      backUrl: getBackUrl(type, !!customerId),
    })
    const link = answer?.link
    if (!link || !(await isStillShown())) return
    const title = t('prescription.requirement.consultation')
    NavigationService.push('WebPage', {
      uri: link.includes('http') ? link : `https://${link}`,
      title,
      options: {usePageTitle: true, useDefaultTitle: title},
    })
  }
  const [goOn, isBusy] = useSendOnce(() => (proved ? askDoctor() : patient.goOn()))

  return (
    <PageContainer title={t('prescription.requirement.title')} onLeftClick={proved && patient.goBack}>
      <Sections>
        <Section style={styles.steps}>
          <Steps current={proved ? 1 : 0}>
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
          {...(proved
            ? {title: t('prescription.requirement.answers'), fields: getQuestions()}
            : {
                title: t('prescription.requirement.person'),
                extra: t('prescription.requirement.otherPerson'),
                onTitlePress: open,
                fields: getPersonFields((number) => form.current!.setFieldsValue(readNumber(number))),
              })}
        />
      </Sections>
      <BottomBar>
        <BarButton loading={isBusy} disabled={isBusy} onPress={goOn}>
          {t(proved ? 'prescription.requirement.start' : 'prescription.requirement.next')}
        </BarButton>
      </BottomBar>
      {key > 0 && (
        <PersonSheet
          {...sheet}
          people={people}
          onChoose={(person) => {
            fillIn(describe(person, last))
            sheet.onClose()
          }}
          onChanged={async () => {
            const now = await getApiBasicUserCertificationList() // if this fails, the form stays as it is
            fillIn(suggest(now ?? [], last))
            sheet.onClose()
            void people.refetch()
          }}
        />
      )}
    </PageContainer>
  )
}
