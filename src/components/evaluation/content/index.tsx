/*
 * Draws the text and the pictures of one entry, where a shop's reply keeps its heading even
 * without a text, and any other entry without one shows just its pictures.
 */
import {View} from 'react-native'
import type {CommentRecord} from '@/api/item/comment'
import {ReadMoreText} from '@/components/common/read-more-text'
import {t} from '@/services/intl'
import {EvaluationPictures} from './pictures'
import {styles} from './style'

interface Props {
  entry: CommentRecord
  /** The text is the shop's reply. */
  isAnswer?: boolean
}

export function EvaluationContent({entry, isAnswer}: Props) {
  const {content, images} = entry
  // A file without an address becomes an empty list, which flatMap drops, so three files of which
  // one has no address give two pictures.
  const urls = (images?.files ?? []).flatMap(({url}) => url || [])
  return (
    <View style={[styles.content, isAnswer && styles.answer]}>
      {(!!content || isAnswer) && (
        <ReadMoreText numberOfLines={3} style={[styles.text, isAnswer && styles.answerText]}>
          {isAnswer && t('common.replyList.sellerReply')}
          {content}
        </ReadMoreText>
      )}
      {urls.length > 0 && <EvaluationPictures urls={urls} size={isAnswer ? 48 : 96} description={content} />}
    </View>
  )
}
