/*
 * Shows the rights of one level as tiles in a row that scrolls sideways. The section's title, a
 * tile and the note for an empty list all lead to the details page of the same level, and differ
 * in the index they pass.
 */
import {postApiMemberWebLevelBenefitQuery} from '@/api/member/levels'
import type {MemberLevel} from '@/api/member/levels'
import {Answered} from '@/components/common/answered'
import {Section} from '@/components/common/section'
import {SideScroller} from '@/components/common/side-scroller'
import {Touchable} from '@/components/common/touchable'
import {useAnswer} from '@/hooks/use-answer'
import {Text} from '@/kit/text'
import {RightTile, rightsSkeleton} from '@/pages/member/shared/rights/right-tile'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {styles} from './style'

export function LevelRights({level: {id: levelId, levelName}}: {level: MemberLevel}) {
  const {retailFormatId} = useCommonData().memberInfo
  // Levels renders this component without a key, so turning to another card changes ownerId here
  // instead of mounting it anew.
  const rights = useAnswer(
    postApiMemberWebLevelBenefitQuery,
    {retailFormatId, ownerId: levelId, ownerTypeDict: 'LEVEL'},
    {once: true},
  )
  // The index is the position in the loaded rows, so the third tile passes 2 and the title passes
  // 0. The empty note passes none, as there is no right to point at. Handlers must call this
  // inside a function of their own, or the press event would arrive as the index.
  const open = (index?: number) => NavigationService.navigate('RightsDetailPage', {levelId, index})
  const none = (
    <Touchable role="link" style={styles.noRights} onPress={() => open()}>
      <Text style={styles.description}>{t('user.member.noEntitlementRights')}</Text>
    </Touchable>
  )
  return (
    <Section
      title={t('user.member.rightsOf', {level: levelName ?? ''})}
      extra={t('user.member.allLevelRights')}
      onTitlePress={() => open(0)}
    >
      <Answered answer={rights} size="small" empty={none} skeleton={rightsSkeleton}>
        {(rows) => (
          <SideScroller style={styles.rights} contentContainerStyle={styles.tiles}>
            {rows.map(({benefitName}, index) => (
              <RightTile key={index} name={benefitName ?? ''} onPress={() => open(index)} />
            ))}
          </SideScroller>
        )}
      </Answered>
    </Section>
  )
}
