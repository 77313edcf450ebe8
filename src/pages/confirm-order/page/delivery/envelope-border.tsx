/*
 * Draws a strip of slanted stripes in two alternating colours along the bottom edge of a card.
 */
import {range} from 'es-toolkit/math/range'
import {View} from 'react-native'
import {themes} from '@/constants/themes'
import {Vector} from '@/platform/vector'
import {BORDER_HEIGHT, BORDER_WIDTH, styles} from './style'

const STEP = 32

/**
 * Each colour repeats every 64 units: the first starts at 0, 64, 128, the second at 32, 96, 160.
 */
const stripes = (from: number) =>
  range(from, BORDER_WIDTH, 2 * STEP)
    .map((x) => `M${x} ${BORDER_HEIGHT}l4-${BORDER_HEIGHT}h20l-4 ${BORDER_HEIGHT}z`)
    .join('')

const paths = [
  {d: stripes(0), fill: themes.$primaryColor},
  {d: stripes(STEP), fill: themes.$yellow},
]

export const EnvelopeBorder = () => (
  <View style={styles.border}>
    <Vector viewBox={`0 0 ${BORDER_WIDTH} ${BORDER_HEIGHT}`} paths={paths} style={styles.stripes} />
  </View>
)
