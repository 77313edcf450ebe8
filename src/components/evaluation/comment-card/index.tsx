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
  /** The user's own purchase, which can be evaluated further. Without it somebody else has written, whose name is hidden. */
  line?: EvaluatedLine
  /** Of what has followed, only what the shop says. */
  answersOnly?: boolean
}

/** An evaluation in a list, with all that has followed. */
export const CommentCard = memo(function CommentCard({comment, line, answersOnly}: Props) {
  const canAdd = line && !comment.reviewComments?.length
  const addMore = () => NavigationService.navigate('CreateComment', {commentId: comment.id, from: 'comment-center'})
  return (
    <Section>
      <CommentAuthor comment={comment} isOwn={!!line} date={formatDate(comment.updatedAt)} />
      {/* Of a row that the list uses again, nothing unfolded or measured may stay. */}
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

/** Of the buyer, or of anyone who has replied. */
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
