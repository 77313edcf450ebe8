/*
 * Loads the enabled levels of the member's level template and hands them to Levels, or says that
 * there are no rights. The template comes from the member's current level in the common data, so a
 * visitor without a level sees the empty view and no levels are requested.
 */
import {postApiMemberWebLevelPaging} from '@/api/member/levels'
import {Answered} from '@/components/common/answered'
import {NoData} from '@/components/common/no-data'
import {useAnswer} from '@/hooks/use-answer'
import {DarkPage} from '@/pages/member/shared/rights/dark-page'
import {withPageViewTracking} from '@/pages/member/shared/rights/page-view'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {loginIntercept} from '@/services/login'
import {Levels} from './levels'
import {LevelsSkeleton} from './levels-skeleton'

// oxfmt-ignore
const FIELDS = [
  'id', 'levelName', 'levelDesc', 'levelTemplate', 'firstUpCondition', 'benefitVOS', 'couponRelationVOS', 'weight',
  'customerNum', 'levelStatusDict', 'upCondition', 'levelIcon', 'levelBackDict', 'levelCard', 'levelBackColour',
]
/**
 * The names in FIELDS become objects such as {name: 'id'}. A component that reads another field of
 * a level needs it in FIELDS too.
 */
const queryParams = {
  order: {field: 'updatedAt', fields: ['updatedAt', 'id'], asc: false},
  page: {no: 1, size: 20},
  select: {fields: FIELDS.map((name) => ({name}))},
}

/**
 * As disabled levels are left out, the member's own level may be missing from the rows. A missing
 * answer counts as no levels.
 */
async function getLevels(levelTemplateId: number) {
  const ofTemplate = {levelTemplateId: {value: levelTemplateId}, levelStatusDict: {value: 'ENABLED'} as const}
  return (await postApiMemberWebLevelPaging({...ofTemplate, queryParams}))?.data ?? []
}

/**
 * Levels gets the id of the own level as its key. When that id changes, Levels mounts anew and
 * starts at the new level's card; otherwise its index would stay where it was.
 */
function MemberLevels() {
  const {user, memberInfo} = useCommonData()
  const {id, levelTemplate} = memberInfo.currentLevel ?? {}
  // Null in place of the function means that there is nothing to ask, and the 0 merely fills the
  // argument then.
  const levels = useAnswer(levelTemplate ? getLevels : null, levelTemplate?.id ?? 0, {once: true})
  const login = !user.id && {text: t('user.common.login'), onPress: () => void loginIntercept()}
  const none = <NoData kind="cards" text={t('user.member.noEntitlementRights')} actions={[login]} hasLink />
  return (
    <DarkPage title={t('user.member.membershipLevelRights')}>
      {levelTemplate ? (
        <Answered answer={levels} empty={none} skeleton={<LevelsSkeleton />}>
          {(rows) => <Levels key={id} levels={rows} ownId={id} />}
        </Answered>
      ) : (
        none
      )}
    </DarkPage>
  )
}

export default withPageViewTracking(MemberLevels)
