import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {ArticleComment} from '@/api/item/comment'
import {Avatar} from '@/components/common/avatar'
import {ReadMoreText} from '@/components/common/read-more-text'
import {nameAsLink} from '@/components/common/touchable/card'
import {Text} from '@/kit/text'
import {formatTimeAgo} from '@/services/intl/time-ago'
import {t} from '@/services/intl'
import {nameOf} from '../name-of'
import {CommentPicture} from './picture'
import {styles} from './style'

/** Anything else was deleted: others may have answered it, so it keeps its place. */
export const isPublished = ({statusDict}: ArticleComment) => statusDict === 'PUBLISHED'

interface Props {
  comment: ArticleComment
  /** It stands among the answers to another one. */
  isSmall?: boolean
  /** It lies on a card to press. */
  isOnCard?: boolean
  style?: StyleProp<ViewStyle>
}

/** Who says what, and when. */
export const CommentFace = ({comment, isSmall, isOnCard, style}: Props) => (
  <View style={[styles.face, style]}>
    <Avatar size={isSmall ? 24 : 36} resizeMode="cover" src={comment.commentator?.avatar} />
    <View style={styles.words}>
      <Text {...(isOnCard && nameAsLink)} numberOfLines={1} style={styles.name}>
        {nameOf(comment.commentator)}
      </Text>
      {isPublished(comment) ? <Said comment={comment} /> : <Deleted />}
    </View>
  </View>
)

/** So many letters leave room for the link to the picture beside them. */
const ONE_LINE = 20

function Said({comment}: {comment: ArticleComment}) {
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
  return t('article.articleComment.answer', {name: nameOf(commentRecipient), content})
}

const Deleted = () => (
  <View style={styles.deleted}>
    <Text style={styles.deletedText}>{t('common.comment.deleted')}</Text>
  </View>
)
