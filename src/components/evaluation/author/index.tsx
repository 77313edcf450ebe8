/*
 * Shows the head of an evaluation: the avatar, the name above the stars, and at the side the date,
 * with a badge if the evaluation is featured. The name goes through `nicknameOf`, which shows it
 * in full only for the user's own evaluation.
 */
import {View} from 'react-native'
import type {CommentRecord} from '@/api/item/comment'
import {Avatar} from '@/components/common/avatar'
import {GradientWrapper} from '@/components/common/gradient-wrapper'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {maskEvaluator} from '@/utils/mask'
import {Stars} from './stars'
import {styles} from './style'

/** The names of other users are masked. */
export const nicknameOf = (author: CommentRecord['commentator'], isOwn?: boolean) =>
  isOwn ? (author?.nickname ?? '') : maskEvaluator(author?.nickname)

/**
 * `date` is shown exactly as given, so the caller formats it. Without `isOwn` the name is masked.
 */
interface Props {
  evaluation: CommentRecord
  isOwn?: boolean
  date: string
}

/**
 * A missing rating becomes `NaN` in `Number`, and `Stars` then draws nothing.
 */
export const EvaluationAuthor = ({evaluation, isOwn, date}: Props) => (
  <View style={styles.row}>
    <Avatar size={36} resizeMode="cover" src={evaluation.commentator?.avatar} />
    <View style={styles.names}>
      <Text numberOfLines={1} style={styles.name}>
        {nicknameOf(evaluation.commentator, isOwn)}
      </Text>
      <Stars count={Number(evaluation.rateDict)} />
    </View>
    <View style={styles.side}>
      <Text style={styles.date}>{date}</Text>
      {evaluation.isFeature && (
        <GradientWrapper start="#FFE1A2" end="#FFF2CF" style={styles.featured}>
          <Text style={styles.featuredText}>{t('common.comment.featureComment')}</Text>
        </GradientWrapper>
      )}
    </View>
  </View>
)
