/*
 * Lists the benefits of the paid membership as tiles that lead to their details. The member's id
 * and retail format form the query, and isEffective changes nothing but the title and the link
 * beside it. A tile passes on its position in the answer, so the details page has to count the
 * benefits in the same order.
 */
import {View} from 'react-native'
import {postApiMemberWebLevelBenefitQuery} from '@/api/member/levels'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {Section} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {RightTile, rightsSkeleton} from '@/pages/member/shared/rights/right-tile'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

/** Shows what the paid membership brings, both to those who have it and to those who may buy it. */
export function PayingRights({isEffective}: {isEffective: boolean}) {
  // Format 1 is also the default of the purchase, so the rights shown and the membership sold
  // belong to the same format.
  const {id: ownerId, retailFormatId = 1} = useCommonData().memberInfo
  const rights = useAnswer(
    ownerId ? postApiMemberWebLevelBenefitQuery : null,
    {retailFormatId, ownerId, ownerTypeDict: 'PAID_SERVICE'},
    {once: true},
  )
  // This return has to stay below useAnswer, since React needs the same hooks on each render.
  // Until the member is known, null replaces the request.
  if (!ownerId) return null
  // The title calls this without an index, a tile with its own.
  const open = (index?: number) => NavigationService.navigate('RightsDetailPage', {index})
  const none = <NoData kind="cards" size="small" text={t('user.member.noEntitlementRights')} />
  return (
    <Section
      title={t(isEffective ? 'user.member.rights.introduction' : 'user.member.selected.rights')}
      {...(isEffective && {extra: t('user.member.paying.rights'), onTitlePress: () => open()})}
    >
      <Answered answer={rights} size="small" empty={none} skeleton={rightsSkeleton}>
        {(rows) => (
          <View style={styles.rights}>
            {rows.map(({benefitName}, index) => (
              <RightTile key={index} name={benefitName ?? ''} style={styles.right} onPress={() => open(index)} />
            ))}
          </View>
        )}
      </Answered>
    </Section>
  )
}
