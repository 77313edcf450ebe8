import {useCallback, useState} from 'react'
import {postApiMemberWebLevelBenefitQuery} from '@/api/member/levels'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {useAnswer} from '@/hooks/use-answer'
import {useRouteParams} from '@/hooks/use-route-params'
import {DarkPage} from '@/pages/member/shared/rights/dark-page'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {useScreenFocusEffect} from '@/services/navigation'
import {Rights, rightsSkeleton} from './rights'

declare module '@/services/navigation/types' {
  interface RouteParams {
    RightsDetailPage: {
      /** Without a level, the page shows the rights of the paid membership. */
      levelId?: number | undefined
      /** The position of the right that shows first. */
      index?: number | undefined
    }
  }
}

export default function MemberRights() {
  const {levelId, index = 0} = useRouteParams<'RightsDetailPage'>({levelId: 'number', index: 'number'})
  const {id, retailFormatId} = useCommonData().memberInfo
  const ownerId = levelId ?? id
  const rights = useAnswer(ownerId ? postApiMemberWebLevelBenefitQuery : null, {
    retailFormatId,
    ownerId,
    ownerTypeDict: levelId ? 'LEVEL' : 'PAID_SERVICE',
  })
  // The page may stay open in the background. Each visit begins again with the right that was asked for.
  const [visits, setVisits] = useState(0)
  useScreenFocusEffect(useCallback(() => setVisits((count) => count + 1), []))
  const none = <NoData kind="cards" text={t('user.member.noEntitlementRights')} hasLink />
  return (
    <DarkPage title={t('user.member.rightsDetail')}>
      {ownerId ? (
        <Answered answer={rights} empty={none} skeleton={rightsSkeleton}>
          {(rows) => <Rights key={`${visits} ${index}`} rights={rows} firstIndex={index} />}
        </Answered>
      ) : (
        none
      )}
    </DarkPage>
  )
}
