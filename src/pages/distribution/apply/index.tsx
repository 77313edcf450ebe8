import {getApiDistributeConfigDetailAll} from '@/api/distribute/distributor'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {PageContainer} from '@/components/common/page-container'
import {Skeleton} from '@/components/common/skeleton'
import {useDesign} from '@/design/engine/use-design'
import {useAnswer} from '@/hooks/use-answer'
import {useLeaveEmptyPage} from '@/hooks/use-leave-empty-page'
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

/** The application to become a distributor, who sells for a commission. Distributors are sent on to their own page. */
export default function ApplyPage() {
  const config = useAnswer(getApiDistributeConfigDetailAll, undefined, {once: true})
  const host = useRecruitHost()
  const {page} = useDesign().getPageData(host, config.data?.recruitUrl ?? '') ?? {}

  const {user, distributorInfo} = useCommonData()
  // If the app started without a network, it doesn't know yet whether the user is a distributor. The form shows
  // meanwhile.
  useAnswer(user.id && config.data ? reloadDistributor : null, undefined, {once: true})
  const isDistributor = !!distributorInfo.id
  useLeaveEmptyPage(isDistributor, () => NavigationService.replace('DistributionProfile'))

  return (
    <PageContainer title={page?.title || page?.name || t('distribution.apply.distributorApply')}>
      {isDistributor ? (
        <Skeleton kind="detail" />
      ) : (
        <Answered
          answer={config}
          skeleton={<Skeleton kind="detail" />}
          empty={<NoData text={t('distribution.apply.closed')} hasLink />}
        >
          {(known) => <Application config={known} host={host} />}
        </Answered>
      )}
    </PageContainer>
  )
}
