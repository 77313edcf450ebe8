import {getApiDistributeConfigDetailAll} from '@/api/distribute/distributor'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Skeleton} from '@/components/common/skeleton'
import {DISTRIBUTOR_APPLY_STATUS} from '@/constants/distribution'
import {useDesign} from '@/design/engine/use-design'
import {useAnswer} from '@/hooks/use-answer'
import {useHasBeen} from '@/hooks/use-has-been'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
import {scopeOfHost} from '@/hooks/use-site'
import {useCommonData} from '@/services/common-data'
import {reloadDistributor} from '@/services/distribution'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {Application} from './application'
import {useRecruitHost} from './recruit-page'

declare module '@/services/navigation/types' {
  interface RouteParams {
    DistributionApply: {
      distributorId?: number | string | undefined
      /** The text of a scanned code: "dId" and the distributor's id. It takes precedence over `distributorId`. */
      scene?: string
    }
  }
}

const {audit, frozen} = DISTRIBUTOR_APPLY_STATUS

/**
 * The application to become a distributor, who sells for a commission. Distributors are sent on to their own page.
 * Applicants who wait for an answer, and frozen distributors, are sent to the page that says so.
 */
export default function ApplyPage() {
  const config = useAnswer(getApiDistributeConfigDetailAll, undefined, {once: true})
  const host = useRecruitHost()
  const {page} = useDesign().getPageData(scopeOfHost(host), config.data?.recruitUrl ?? '') ?? {}

  const {user, distributorInfo} = useCommonData()
  // The app may remember an application that was refused since. Such a user applies again here, because only this page
  // knows who has invited them this time. So only the backend's answer counts.
  const standing = useAnswer(user.id && config.data ? reloadDistributor : null, undefined, {once: true})
  const isAnswered = !!config.data && !standing.isPending
  const isHeldUp = standing.data?.status === audit || distributorInfo.status === frozen
  const mustLeave = isAnswered && (isHeldUp || !!distributorInfo.id)
  useLeaveEmptyPage(mustLeave, () => NavigationService.replace(isHeldUp ? 'DistributionAudit' : 'DistributionProfile'))
  // Once the form shows, it stays, even if the backend is asked again: the user may have typed something.
  const showsForm = useHasBeen(isAnswered) && !mustLeave

  return (
    <PageContainer title={page?.title || page?.name || t('distribution.apply.distributorApply')}>
      <Answered
        answer={config}
        skeleton={<Skeleton kind="detail" />}
        empty={<NoData text={t('distribution.apply.closed')} hasLink />}
      >
        {(terms) => (showsForm ? <Application config={terms} host={host} /> : <Skeleton kind="detail" />)}
      </Answered>
    </PageContainer>
  )
}
