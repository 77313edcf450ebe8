/*
 * Shows how many pieces of a kind are complete and how many still wait, in a bar that folds the
 * card when pressed. The card owns the counts and the folded state.
 */
import {View} from 'react-native'
import {Icon} from '@/components/common/icon'
import {Touchable} from '@/components/common/touchable'
import {Text} from '@/kit/text'
import {t} from '@/services/intl'
import {styles} from './style'

interface Props {
  total: number
  /**
   * Must lie between 0 and `total`, since the waiting count is the difference: with 5 pieces and 2
   * complete, 3 wait.
   */
  complete: number
  isFolded: boolean
  onPress: () => void
}

export function Progress({total, complete, isFolded, onPress}: Props) {
  // The count is an element and not a number, so that it can have its own colour within the
  // translated sentence.
  const checked = t('orderManagement.review.checked', {count: <Text style={styles.checked}>{complete}</Text>})
  const waiting = t('orderManagement.review.waiting', {count: <Text style={styles.waiting}>{total - complete}</Text>})
  return (
    <Touchable aria-expanded={!isFolded} style={styles.progress} onPress={onPress}>
      <View style={styles.counts}>
        <Text style={styles.text}>{complete === total ? t('orderManagement.review.complete') : waiting}</Text>
        {complete > 0 && <Text style={styles.text}>{checked}</Text>}
      </View>
      <Text style={styles.fold}>{t(isFolded ? 'common.replyList.expand' : 'common.replyList.packUp')}</Text>
      <Icon type={isFolded ? 'zhankai' : 'shouqi'} size={12} style={styles.foldIcon} />
    </Touchable>
  )
}
