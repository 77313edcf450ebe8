/*
 * Shows the number of comments on an item and a preview of up to two of them. The section's title
 * and the button below the preview both call `onPress`.
 */
import {View} from 'react-native'
import {Section} from '@/components/common/section'
import {CommentAuthor} from '@/components/evaluation/comment-author'
import {CommentContent} from '@/components/evaluation/comment-content'
import {Button} from '@/kit/button'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {useItemDetail} from '../data/context'
import {styles} from './style'

interface Props {
  onPress: () => void
}

export function CommentBar({onPress}: Props) {
  const {total: num, data} = useItemDetail().staticData.commentData
  // With a total of 25, the first two entries of `data` show. A total of 0 gives an empty preview
  // whatever `data` holds, and missing `data` counts as empty; the button is then left out, but
  // the title can still be pressed.
  const latest = num ? (data ?? []).slice(0, 2) : []
  return (
    <Section title={t('trade.itemDetail.UserComments', {num})} onTitlePress={onPress}>
      {latest.map((comment) => (
        <View key={comment.id} style={styles.comment}>
          <CommentAuthor comment={comment} date={formatDate(comment.createdAt, 'day')} />
          <CommentContent comment={comment} />
        </View>
      ))}
      {latest.length > 0 && (
        <Button type="secondary" size="small" capsule style={styles.all} onPress={onPress}>
          {t('common.action.viewAll')}
        </Button>
      )}
    </Section>
  )
}
