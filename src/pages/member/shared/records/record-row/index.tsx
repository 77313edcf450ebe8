/*
 * Draws one record in two lines: the reason and the amount above, the time and an optional note
 * below.
 */
import {View} from 'react-native'
import {Text} from '@/kit/text'
import {styles} from './style'

interface Props {
  reason: string | null | undefined
  /** Includes the sign. */
  amount: number | string
  /**
   * The colour of the amount. It isn't derived from the sign: a caller that shows a deduction has
   * to pass the tone itself.
   */
  tone?: 'green' | 'red' | 'grey'
  time: string
  note?: string | undefined
}

export const RecordRow = ({reason, amount, tone = 'green', time, note}: Props) => (
  <View style={styles.row}>
    <View style={styles.line}>
      <Text style={styles.reason} numberOfLines={1}>
        {reason}
      </Text>
      <Text style={[styles.amount, styles[tone]]}>{amount}</Text>
    </View>
    <View style={styles.line}>
      <Text style={styles.detail}>{time}</Text>
      {!!note && <Text style={styles.detail}>{note}</Text>}
    </View>
  </View>
)
