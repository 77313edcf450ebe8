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
    /** Hands a comment to the page of its replies. */
    ugcStagedComment?: ArticleComment
  }
}

interface Actions {
  onReply: (answered: Answered) => void
  onDelete: (comment: ArticleComment) => void
}

interface Props extends Actions {
  comment: ArticleComment
  /** The comment on the article below which it stands. None: it is one itself. */
  topId?: number | string
}

const SHOWN_REPLIES = 3

/** One more reply than is shown tells that there are others. */
export const REPLY_SIZE = SHOWN_REPLIES + 1

/** A comment with its first replies. A press answers one of them; a long press deletes one's own. */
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
      // Without one, a long press would answer.
      onLongPress={() => isOwn && isPublished(comment) && onDelete(comment)}
    >
      {face}
    </Touchable>
  )
}
