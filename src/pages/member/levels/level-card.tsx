/*
 * Draws one card of the levels' carousel: the name, a tag on the member's own level and the
 * member's standing. The condition belongs to the level being looked at, but the needed amount is
 * read from the card's own level, so neighbouring cards show one current value against different
 * goals.
 */
import {View} from 'react-native'
import type {MemberLevel} from '@/api/member/levels'
import {Progress} from '@/kit/progress'
import {Text} from '@/kit/text'
import {CardGround} from '@/pages/member/shared/card/ground'
import {t} from '@/services/intl'
import {add} from '@/utils/arithmetic'
import type {Condition} from './conditions'
import {styles} from './style'

interface Props {
  level: MemberLevel
  /** The condition of the level that the user looks at. Every card shows the member's progress by that condition. */
  condition: Condition | undefined
  isOwn: boolean
  /** The member has this level or a higher one. */
  isReached: boolean
}

/**
 * The standing is left out while the condition is unknown, and on a level without an upCondition.
 */
export const LevelCard = ({level, condition, isOwn, isReached}: Props) => (
  <CardGround style={styles.card}>
    <View style={styles.cardHead}>
      <Text numberOfLines={1} style={styles.name}>
        {level.levelName}
      </Text>
      {isOwn && <Text style={styles.tag}>{t('user.member.currentLevel')}</Text>}
    </View>
    {condition && level.upCondition && <Standing {...condition} {...{level, isReached}} />}
  </CardGround>
)

/**
 * These measures get a progress bar with "current / needed". Others, such as TRADE_TIMES, get two
 * lines of text.
 */
const GROWING = ['SUM_EXPERIENCE', 'SUM_AMOUNT']

function Standing({measure, label, target, difference, ...card}: Condition & Pick<Props, 'level' | 'isReached'>) {
  // A target of 1000 with a difference of -300 gives 700. If the difference is unknown, the
  // member's amount counts as 0.
  const current = difference === undefined ? 0 : add(target, difference)
  // A missing amount becomes 0, and the percentage is then 0 too instead of a division by zero.
  // With 700 of 1000 the bar gets 70; on a lower level the value passed on may exceed 100.
  const needed = card.level.upCondition?.right?.value ?? 0
  const say = (amount: number | string) => t('user.member.measured', {measure: label, amount})
  if (GROWING.includes(measure)) {
    return (
      <View style={styles.standing}>
        <Text style={styles.cardText}>{say(`${current} / ${needed}`)}</Text>
        <Progress
          aria-label={label}
          percent={needed && (current / needed) * 100}
          height={6}
          style={styles.track}
          barStyle={styles.bar}
        />
      </View>
    )
  }
  return (
    <View style={styles.standing}>
      <Text style={styles.cardText}>
        {t('user.member.required')}
        {say(needed)}
      </Text>
      <Text style={styles.cardText}>
        {card.isReached ? t('user.member.reached') : `${t('user.member.currentMine')}${say(current)}`}
      </Text>
    </View>
  )
}
