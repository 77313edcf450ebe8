/*
 * One row to tick, without state of its own: a press calls `onPress`, and the parent answers with
 * a new `isTicked`.
 */
import {Checkbox} from '@/kit/checkbox'
import {styles} from './style'

interface Props {
  isTicked: boolean
  onPress: () => void
  children: string
}

export const TickRow = ({isTicked, onPress, children}: Props) => (
  <Checkbox checked={isTicked} style={styles.option} onChange={() => onPress()}>
    {children}
  </Checkbox>
)
