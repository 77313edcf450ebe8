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

/** Shows new buyers what the paid membership brings, and everybody who has or had it the rights of their level. */
export function PayingRights({isEffective}: {isEffective: boolean}) {
  const {id, retailFormatId = 1, currentLevel, paidServiceRecord} = useCommonData().memberInfo
  const isNew = paidServiceRecord?.paidServiceRecordStatusDict === 'DISABLED'
  const levelId = isNew ? undefined : currentLevel?.id
  const ownerId = isNew ? id : levelId
  const rights = useAnswer(
    ownerId ? postApiMemberWebLevelBenefitQuery : null,
    {retailFormatId, ownerId, ownerTypeDict: isNew ? 'PAID_SERVICE' : 'LEVEL'},
    {once: true},
  )
  if (!ownerId) return null
  const open = (index?: number) => NavigationService.navigate('RightsDetailPage', {levelId, index})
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
