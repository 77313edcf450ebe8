import {memo} from 'react'
import {View} from 'react-native'
import type {CommentRecord} from '@/api/item/comment'
import type {EvaluatedLine} from '@/api/trade/evaluation'
import {Section} from '@/components/common/section'
import {CommentAuthor, nicknameOf} from '@/components/evaluation/comment-author'
import {CommentContent} from '@/components/evaluation/comment-content'
import {CommentProduct} from '@/components/evaluation/comment-product'
import {USER_TYPE_DICT} from '@/constants/content'
import {Button} from '@/kit/button'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import {formatDate} from '@/utils/date'
import {followUpsOf} from './follow-ups'
import {styles} from './style'

interface Props {
  comment: CommentRecord
  /**
   * The user's own purchase. Without it the comment is by somebody else, so the name is masked and nothing can be
   * added.
   */
  line?: EvaluatedLine
  /** Shows only the shop's replies, not the buyer's additions. */
  answersOnly?: boolean
}

export const CommentCard = memo(function CommentCard({comment, line, answersOnly}: Props) {
  const canAdd = line && !comment.reviewComments?.length
  const addMore = () => NavigationService.navigate('CreateComment', {commentId: comment.id, from: 'comment-center'})
  return (
    <Section>
      <CommentAuthor comment={comment} isOwn={!!line} date={formatDate(comment.updatedAt)} />
      {/* When the list reuses a card for another comment, the key folds up the text again. */}
      <CommentContent key={comment.id} comment={comment} />
      {line && <CommentProduct sku={line.sku ?? {}} quantity={line.tradeQty} style={styles.product} />}
      {followUpsOf(comment).map((entry) => {
        if (typeOf(entry) === USER_TYPE_DICT.SELLER) return <CommentContent key={entry.id} isAnswer comment={entry} />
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
      <CommentContent comment={entry} />
    </View>
  )
}
