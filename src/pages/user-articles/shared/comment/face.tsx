import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {ArticleComment} from '@/api/item/comment'
import {Avatar} from '@/components/common/avatar'
import {ReadMoreText} from '@/components/common/read-more-text'
import {nameAsLink} from '@/components/common/touchable/card'
import {Text} from '@/kit/text'
import {formatTimeAgo} from '@/services/intl/time-ago'
import {t} from '@/services/intl'
import {writerNameOf} from '../writer-name'
import {CommentPicture} from './picture'
import {styles} from './style'

/**
 * Comments in any other state were deleted. They keep their place in the list, because others may have answered them.
 */
export const isPublished = ({statusDict}: ArticleComment) => statusDict === 'PUBLISHED'

interface Props {
  comment: ArticleComment
  /** Draws the comment smaller, as a reply to another one. */
  isSmall?: boolean
  /** The comment is part of a card that can be pressed. */
  isOnCard?: boolean
  style?: StyleProp<ViewStyle>
}

export const CommentFace = ({comment, isSmall, isOnCard, style}: Props) => (
  <View style={[styles.face, style]}>
    <Avatar size={isSmall ? 24 : 36} resizeMode="cover" src={comment.commentator?.avatar} />
    <View style={styles.words}>
      <Text {...(isOnCard && nameAsLink)} numberOfLines={1} style={styles.name}>
        {writerNameOf(comment.commentator)}
      </Text>
      {isPublished(comment) ? <Published comment={comment} /> : <Deleted />}
    </View>
  </View>
)

/** Up to this many characters leave room for the picture's link on the same line. */
const ONE_LINE = 20

function Published({comment}: {comment: ArticleComment}) {
  const text = textOf(comment)
  const picture = comment.images?.files?.[0]
  return (
    <>
      <View style={styles.line}>
        {!!text && text.length <= ONE_LINE && <Text style={styles.text}>{text}</Text>}
        {!!text && text.length > ONE_LINE && (
          <View style={styles.long}>
            <ReadMoreText numberOfLines={5} style={styles.text}>
              {text}
            </ReadMoreText>
          </View>
        )}
        {!!picture?.url && <CommentPicture url={picture.url} />}
      </View>
      <Text style={styles.time}>{formatTimeAgo(comment.createdAt)}</Text>
    </>
  )
}

function textOf({parentId, commentRecipient, commentator, content}: ArticleComment) {
  const isAnswer = parentId !== -1 && commentRecipient?.id && commentRecipient.id !== commentator?.id
  if (!content || !isAnswer) return content
  return t('article.articleComment.answer', {name: writerNameOf(commentRecipient), content})
}

const Deleted = () => (
  <View style={styles.deleted}>
    <Text style={styles.deletedText}>{t('common.comment.deleted')}</Text>
  </View>
)
