/*
 * Lets staff prove with their phone number that they work for the company. The page first queries
 * the current status: certified staff see their job number, name and time, others get a button
 * that sends the number. The outcome appears in a dialog from the `result` module, and after a
 * success the status is fetched again, which brings in the details and removes the button. The
 * help article opens both from the link above the button and from the failure dialog.
 */
import {View} from 'react-native'
import {getApiEmployeeCertification, getApiQueryEmployeeCertification} from '@/api/trade/employee-certification'
import {Answered} from '@/components/common/answered'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Icon} from '@/components/common/icon'
import {InfoRow} from '@/components/common/info-row'
import {PageContainer} from '@/components/common/page-container'
import {Section, Sections} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {Touchable} from '@/components/common/touchable'
import {themes} from '@/constants/themes'
import {useAnswer} from '@/hooks/use-answer'
import {useSendOnce} from '@/hooks/use-send-once'
import {Text} from '@/kit/text'
import {Toast} from '@/kit/toast'
import {useAppConfig, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {navigateToArticle} from '@/services/links/navigate-to-article'
import {formatDate} from '@/utils/date'
import {showFailure, showSuccess} from './result'
import {styles} from './style'

/** Verifies that the user works for the company, which knows its employees' phone numbers. */
export default function StaffCertification() {
  const {user, merchantInfo} = useCommonData()
  const {employeeCertificationFailSolution: article = 14001} = useAppConfig()
  const status = useAnswer(getApiQueryEmployeeCertification)
  // Undefined both before the status has loaded and when the answer is empty. That is why the
  // bottom bar also checks `status.data !== undefined`: the button must not flash up for certified
  // staff while the query runs, yet an empty answer still has to offer it.
  const isCertified = status.data?.isEmployeeCertification

  // Shared by the link on the page and the failure dialog, so both lead to the same article under
  // the same title.
  const openHelp = () => navigateToArticle(article, t('employee.certification.help.title'))
  // `isStillShown` comes from the very call that receives this function. That works because the
  // function runs only on a press, when the names have long been set.
  const [certify, isBusy, isStillShown] = useSendOnce(async () => {
    const answer = await getApiEmployeeCertification({phone: user.mobile, merchantId: merchantInfo.merchantId ?? ''})
    // No answer is neither a success nor a refusal, so it gets a short message; no dialog opens
    // and the status isn't fetched again.
    if (!answer) return Toast.info(t('trade.order.operationFailed'))
    const {certificationSuccess: isProved} = answer
    // The user may leave while the request runs, and a dialog would then pop up over some other
    // page.
    if (await isStillShown()) {
      if (isProved) showSuccess(answer)
      else showFailure(openHelp)
    }
    // Outside the check above, since the certification holds even if the user has left the page. A
    // refusal changes nothing that would need fetching.
    if (isProved) await status.refetch()
  })

  return (
    <PageContainer title={t('employee.certification')}>
      <Sections>
        <Section style={styles.head}>
          <View style={styles.halo}>
            <View style={styles.disc}>
              <Icon type="yuangongrenzheng" size={64} color={themes.$white} />
            </View>
          </View>
          <Text style={styles.label}>{t('employee.certification.mobile')}</Text>
          <Text style={styles.mobile}>{user.mobile}</Text>
        </Section>
        <Answered answer={status} size="small" skeleton={<Skeleton fits />} empty={null}>
          {({isEmployeeCertification, emplid, name, authenticationTime}) =>
            isEmployeeCertification && (
              <Section>
                <InfoRow label={t('employee.certification.jobNumber')} value={emplid} />
                <InfoRow label={t('employee.certification.name')} value={name} />
                <InfoRow label={t('employee.certification.time')} value={formatDate(authenticationTime)} />
              </Section>
            )
          }
        </Answered>
      </Sections>
      {status.data !== undefined && !isCertified && (
        <BottomBar
          above={
            <Touchable role="link" style={styles.help} onPress={openHelp}>
              <Text style={styles.helpText}>{t('employee.certification.help')}</Text>
            </Touchable>
          }
        >
          <BarButton loading={isBusy} onPress={certify}>
            {t('employee.certification.start')}
          </BarButton>
        </BottomBar>
      )}
    </PageContainer>
  )
}
