import {Text} from '@/kit/text'
import {styles} from './style'

/** A section's title. What must be filled in has a red mark; a remark is smaller. */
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
