/*
 * Shows the start of an item's evaluations as a section of its page. Both the title and the button
 * below the entries call `onPress`, which leads to the full list.
 */
import {View} from 'react-native'
import {Section} from '@/components/common/section'
import {EvaluationAuthor} from '@/components/evaluation/author'
import {EvaluationContent} from '@/components/evaluation/content'
import {Button} from '@/kit/button'
import {t} from '@/services/intl'
import {formatDate} from '@/utils/date'
import {useItemDetail} from '../data/context'
import {styles} from './style'

interface Props {
  onPress: () => void
}

export function EvaluationBar({onPress}: Props) {
  const {evaluations} = useItemDetail()
  // Undefined evaluations give a title without a number. An answer of null gives the title with 0.
  const {total: num, data} = evaluations ?? {}
  // A total of 25 shows the first two entries. A total of 0 or none shows no entries, and then the
  // button is left out too.
  const latest = num ? (data ?? []).slice(0, 2) : []
  return (
    <Section
      title={
        evaluations === undefined ? t('trade.itemDetail.comments') : t('trade.itemDetail.UserComments', {num: num ?? 0})
      }
      onTitlePress={onPress}
    >
      {latest.map((evaluation) => (
        <View key={evaluation.id} style={styles.evaluation}>
          <EvaluationAuthor evaluation={evaluation} date={formatDate(evaluation.createdAt, 'day')} />
          <EvaluationContent entry={evaluation} />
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
