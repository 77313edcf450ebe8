/*
 * Builds a title as an array of children, with keyed elements because React needs keys there.
 */
import {Text} from '@/kit/text'
import {styles} from './style'

export const heading = (title: string, {isRequired = false, remark = ''}) => [
  title,
  isRequired && (
    <Text key="mark" style={styles.mark}>
      *
    </Text>
  ),
  remark && (
    <Text key="remark" style={styles.remark}>
      {remark}
    </Text>
  ),
]
