/*
 * Draws a count as a bubble, placed absolutely in its cell.
 */
import {Badge} from '@/kit/badge'
import {styles} from './style'

/**
 * A missing count becomes 0, and the comparison then yields `false` rather than a bare 0, which
 * React Native can't draw outside a text.
 */
export const CountBadge = ({count = 0}: {count?: number}) =>
  count > 0 && <Badge text={count} style={styles.badge} containerStyle={styles.badgeBubble} />
