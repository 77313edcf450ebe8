import {memo} from 'react'
import {View} from 'react-native'
import type {ArticleComment} from '@/api/item/comment'
import {Touchable} from '@/components/common/touchable'
import {cardToPress} from '@/components/common/touchable/card'
import {themes} from '@/constants/themes'
import {KitIcon} from '@/kit/icon'
import {Text} from '@/kit/text'
import {refresh, useCommonData} from '@/services/common-data'
import {t} from '@/services/intl'
import {NavigationService} from '@/services/navigation'
import type {Answered} from '../writing/use-draft'
import {CommentFace, isPublished} from './face'
import {styles} from './style'

declare module '@/services/common-data/types' {
  interface CommonData {
    /** Passes a comment to the page with its replies. */
    ugcStagedComment?: ArticleComment
  }
}

interface Actions {
  onReply: (answered: Answered) => void
  onDelete: (comment: ArticleComment) => void
}

interface Props extends Actions {
  comment: ArticleComment
  /** The id of the comment on the article to which this reply belongs. Undefined if this is such a comment itself. */
  topId?: number | string
}

const SHOWN_REPLIES = 3

/** One reply more than the page shows, to find out whether there are others. */
export const REPLY_SIZE = SHOWN_REPLIES + 1

/**
 * A comment with its first replies. A press on one of them answers it, and a long press deletes it if it is the user's
 * own.
 */
export const Comment = memo(function Comment({comment, topId = comment.id, ...actions}: Props) {
  const replies = comment.replyComments ?? []
  async function openThread() {
    await refresh('ugcStagedComment', comment)
    NavigationService.navigate('UGCCommentDetail', {commentId: comment.id, articleId: comment.targetId})
  }
  return (
    <View style={styles.comment}>
      <Entry comment={comment} topId={topId} {...actions} />
      <View style={styles.replies}>
        {replies.slice(0, SHOWN_REPLIES).map((reply) => (
          <Entry key={reply.id} isReply comment={reply} topId={topId} {...actions} />
        ))}
        {replies.length > SHOWN_REPLIES && (
          <Touchable role="link" style={styles.more} onPress={() => void openThread()}>
            <Text style={styles.link}>{t('article.articleComment.moreReplies')}</Text>
            <KitIcon name="right" size={14} color={themes.$primaryDeep} />
          </Touchable>
        )}
      </View>
    </View>
  )
})

function Entry({comment, topId, isReply, onReply, onDelete}: Required<Props> & {isReply?: boolean}) {
  const {user} = useCommonData()
  const isOwn = !!user.id && comment.commentator?.id === user.id
  const isOnCard = isReply || isPublished(comment)
  const style = isReply ? styles.reply : styles.first
  const face = <CommentFace comment={comment} isSmall={isReply} isOnCard={isOnCard} style={style} />
  if (!isOnCard) return face
  return (
    <Touchable
      {...cardToPress}
      onPress={() => onReply({id: comment.id, commentator: comment.commentator, topId})}
      // Without this function, a long press would count as a press and open the reply.
      onLongPress={() => isOwn && isPublished(comment) && onDelete(comment)}
    >
      {face}
    </Touchable>
  )
}
