/*
 * Lets the member turn through the levels and shows the rights, conditions and description of the
 * chosen one. The index is the state behind it all: the carousel sets it, and everything below the
 * cards follows from it. Above the first level the backend is asked how far the member is, and
 * conditionsOf turns that into one condition for the cards or several for a list.
 */
import {useState} from 'react'
import {postApiMemberWebLevelDifferenceQuery} from '@/api/member/levels'
import type {MemberLevel} from '@/api/member/levels'
import {InfoRow} from '@/components/common/info-row'
import {Section} from '@/components/common/section'
import {useAnswer} from '@/hooks/use-answer'
import {Carousel} from '@/kit/carousel'
import {Text} from '@/kit/text'
import {DarkBand} from '@/pages/member/shared/rights/dark-page'
import {useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {add} from '@/utils/arithmetic'
import {conditionsOf} from './conditions'
import {LevelCard} from './level-card'
import {LevelRights} from './level-rights'
import {CARD_HEIGHT, styles} from './style'

interface Props {
  /** From the lowest to the highest level. */
  levels: MemberLevel[]
  ownId: number | undefined
}

export function Levels({levels, ownId}: Props) {
  const {id: ownerId} = useCommonData().memberInfo
  // This is -1 if the member's level isn't in the list. The first card is then selected, but no
  // card is own or reached, since rank <= -1 is false for all of them.
  const own = levels.findIndex(({id}) => id === ownId)
  const [index, setIndex] = useState(Math.max(own, 0))
  // Needs at least one level; with an empty list the next lines would throw.
  const level = levels[index]!

  // Every member has the first level, so nothing is missing for it.
  const missing = useAnswer(index > 0 ? postApiMemberWebLevelDifferenceQuery : null, {
    ownerType: 'Member',
    ownerId,
    levelTemplateId: level.levelTemplate?.id,
    levelId: level.id,
  })
  // Until the answer is there, conditionsOf gets null and no condition is drawn, so the level's
  // plain condition doesn't appear first without the member's progress. An answer without a
  // difference falls back to that plain condition.
  const isKnown = !index || missing.data !== undefined
  const {single, several} = conditionsOf(isKnown ? (missing.data?.nextLevelDifference ?? level.upCondition) : null)

  // In the list, an unknown difference on a level above the own one is written as "-". A
  // difference of -200 to a target of 500 gives a current amount of 300. The rest, 0 included,
  // counts as reached. The row is part of the key because one measure can occur twice in a tree.
  return (
    <>
      <DarkBand>
        <Carousel
          cellSpacing={20}
          style={styles.cards}
          itemHeight={CARD_HEIGHT}
          selectedIndex={index}
          afterChange={setIndex}
        >
          {levels.map((one, rank) => (
            <LevelCard key={one.id} level={one} condition={single} isOwn={rank === own} isReached={rank <= own} />
          ))}
        </Carousel>
      </DarkBand>
      <LevelRights level={level} />
      {several.length > 0 && (
        <Section title={t('user.member.upCondition')}>
          {several.map(({measure, label, target, difference}, row) => (
            <InfoRow
              key={`${measure} ${row}`}
              label={t('user.member.measured', {measure: label, amount: target})}
              value={
                difference === undefined && index > own
                  ? '-'
                  : difference && difference < 0
                    ? `${t('user.member.current')} ${add(target, difference)}`
                    : t('user.member.reached')
              }
            />
          ))}
        </Section>
      )}
      {!!level.levelDesc && (
        <Section title={t('user.member.rights')}>
          <Text style={styles.description}>{level.levelDesc}</Text>
        </Section>
      )}
    </>
  )
}
