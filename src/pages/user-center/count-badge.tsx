import {Badge} from '@/kit/badge'
import {styles} from './style'

/** At the upper right of a cell's icon. Nothing for a count of 0. */
export const CountBadge = ({count = 0}: {count?: number}) =>
  count > 0 && <Badge text={count} style={styles.badge} containerStyle={styles.badgeBubble} />
