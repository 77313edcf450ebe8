import {memo} from 'react'
import {View} from 'react-native'
import type {CommentRecord} from '@/api/item/comment'
import type {EvaluatedLine} from '@/api/trade/evaluation'
import {Section} from '@/components/common/section'
import {EvaluationAuthor, nicknameOf} from '@/components/evaluation/author'
import {EvaluationContent} from '@/components/evaluation/content'
import {EvaluatedProduct} from '@/components/evaluation/product'
import {USER_TYPE_DICT} from '@/constants/content'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDate} from '@/utils/date'
import {followUpsOf} from './follow-ups'
import {styles} from './style'

interface Props {
  evaluation: CommentRecord
  /**
   * The user's own purchase. Without it the evaluation is by somebody else, so the name is masked and nothing can be
   * added.
   */
  line?: EvaluatedLine
  /** Shows only the shop's replies, not the buyer's additions. */
  answersOnly?: boolean
}

export const EvaluationCard = memo(function EvaluationCard({evaluation, line, answersOnly}: Props) {
  const canAdd = line && !evaluation.reviewComments?.length
  const addMore = () => NavigationService.navigate('CreateComment', {commentId: evaluation.id, from: 'comment-center'})
  return (
    <Section>
      <EvaluationAuthor evaluation={evaluation} isOwn={!!line} date={formatDate(evaluation.updatedAt)} />
      {/* When the list reuses a card for another evaluation, the key folds up the text again. */}
      <EvaluationContent key={evaluation.id} entry={evaluation} />
      {line && <EvaluatedProduct sku={line.sku ?? {}} quantity={line.tradeQty} style={styles.product} />}
      {followUpsOf(evaluation).map((entry) => {
        if (typeOf(entry) === USER_TYPE_DICT.SELLER) return <EvaluationContent key={entry.id} isAnswer entry={entry} />
        return !answersOnly && <Addition key={entry.id} entry={entry} isOwn={!!line} />
      })}
      {canAdd && (
        <Button type="secondary" size="small" capsule style={styles.addMore} onPress={addMore}>
          {t('common.comment.addComment')}
        </Button>
      )}
    </Section>
  )
})

const typeOf = ({commentatorTypeDict, commentatorType}: CommentRecord) => commentatorTypeDict || commentatorType

/** A later addition by the buyer, or a reply by anybody but the shop. */
function Addition({entry, isOwn}: {entry: CommentRecord; isOwn: boolean}) {
  const title =
    typeOf(entry) === USER_TYPE_DICT.BUYER
      ? t('common.replyList.addComment')
      : `${nicknameOf(entry.commentRecipient ?? entry.commentator, isOwn)} ${t('common.replyList.reply')}`
  return (
    <View style={styles.addition}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.date}>{formatDate(entry.createdAt)}</Text>
      </View>
      <EvaluationContent entry={entry} />
    </View>
  )
}
