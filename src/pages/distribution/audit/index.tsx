/*
 * Shows how a user's application to become a distributor stands. The status is read from the
 * common data, while the state of the request made here only matters as long as no status is
 * known. An approved user gets a button to the distribution home, a rejected one may apply again,
 * and a user without a status is offered the application.
 */
import {View} from 'react-native'
import {getApiDistributeConfigDetailAll} from '@/api/distribute/distributor'
import type {Distributor} from '@/api/distribute/distributor'
import {BarButton, BottomBar} from '@/components/common/bottom-bar'
import {Icon} from '@/components/common/icon'
import type {IconType} from '@/components/common/icon'
import {LoadFailed} from '@/components/common/load-failed'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Section} from '@/components/common/section'
import {Skeleton} from '@/components/common/skeleton'
import {DISTRIBUTOR_APPLY_STATUS} from '@/constants/distribution'
import {themes} from '@/constants/themes'
import {useAnswer} from '@/hooks/use-answer'
import {Text} from '@/kit/text'
import type {MessageId} from '@/locales/zh-cn'
import {useCommonData} from '@/services/common-data'
import {reloadDistributor} from '@/services/distribution'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {useDistributionHome} from '../shared/use-distribution-home'
import {styles} from './style'

/**
 * How one status looks. With a title, the title is the main line and the tip goes below it as the
 * hint; without one, the tip itself becomes the main line.
 */
interface Face {
  icon: IconType
  colour: string
  title?: MessageId
  tip?: MessageId
}

const {audit, hasAudited, auditFail, frozen} = DISTRIBUTOR_APPLY_STATUS

/**
 * The `Record` type demands an entry for each status, so a new status doesn't compile until it has
 * a face. The rejected one has no tip because its hint is the reason, if there is one.
 */
const faces: Record<Distributor['status'], Face> = {
  [audit]: {
    icon: 'one-hour',
    colour: themes.$colorTextAmber,
    title: 'distribution.apply.isAuditing',
    tip: 'distribution.apply.pleaseBePatientWhileYourApplicationIsBeingAudited',
  },
  [hasAudited]: {
    icon: 'checkmark',
    colour: themes.$primaryFill,
    tip: 'distribution.apply.PleaseClickTheButtonToEnterTheHomepageOfDistribution',
  },
  [auditFail]: {icon: 'close', colour: themes.$colorTextRed, title: 'distribution.apply.auditFailure'},
  [frozen]: {icon: 'warning', colour: themes.$colorTextRed, tip: 'distribution.distributor.privilegesHaveBeenFrozen'},
}

export default function AuditPage() {
  const {status, reason, parentId} = useCommonData().distributorInfo
  const {isError, error, isPending, refetch} = useAnswer(reloadDistributor, undefined, {isLive: true})
  const {data: config} = useAnswer(getApiDistributeConfigDetailAll)

  const [enter, isEntering] = useDistributionHome(config)
  // Replaces this page, so that going back from the form doesn't lead to an outdated result. A
  // null `parentId` becomes undefined and so counts as a parameter that wasn't given.
  const apply = () => NavigationService.replace('DistributionApply', {distributorId: parentId ?? undefined})

  // The order of the checks matters. A known status wins over a pending or failed request, so
  // reloading never swaps the result for a skeleton or an error. The offer to apply comes last,
  // when the request has succeeded and there is still no status.
  function draw() {
    // The reason is passed on for a rejection only; one that comes along with another status stays
    // hidden.
    if (status) return <Result {...faces[status]} reason={status === auditFail && reason} />
    if (isPending) return <Skeleton kind="detail" />
    if (isError) return <LoadFailed error={error} onRetry={refetch} />
    const actions = [{text: t('distribution.apply.distributorApply'), onPress: apply}]
    return <NoData text={t('distribution.apply.notYet')} actions={actions} />
  }

  return (
    <PageContainer title={t('distribution.apply.applicationDetails')}>
      {draw()}
      {status === hasAudited && (
        <BottomBar>
          <BarButton loading={isEntering} onPress={enter}>
            {t('distribution.apply.EnterTheHomepageOfDistribution')}
          </BarButton>
        </BottomBar>
      )}
      {status === auditFail && (
        <BottomBar>
          <BarButton onPress={apply}>{t('distribution.apply.applyAgain')}</BarButton>
        </BottomBar>
      )}
    </PageContainer>
  )
}

/**
 * Appending `1F` to the colour gives it an alpha of 31 of 255, about 12%, so the colours in
 * `faces` have to be written as six hex digits. The tip is used as the hint only if a title took
 * the main line, so it never shows twice.
 */
const Result = ({icon, colour, title, tip, reason}: Face & {reason: Distributor['reason'] | false}) => (
  <Section>
    <NoData
      picture={
        <View style={[styles.halo, {backgroundColor: `${colour}1F`}]}>
          <View style={[styles.disc, {backgroundColor: colour}]}>
            <Icon type={icon} size={44} color="#FFFFFF" />
          </View>
        </View>
      }
      text={title ? <Text style={styles.title}>{t(title)}</Text> : tip && t(tip)}
      hint={reason ? <Text style={styles.reason}>{reason}</Text> : title && tip && t(tip)}
    />
  </Section>
)
