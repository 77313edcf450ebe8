/*
 * Draws grey rows, each a picture beside three lines, while a list is loading. The caller gives
 * the size of the picture and the style of the real rows, so that little moves when these arrive.
 */
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import {range} from 'es-toolkit/math/range'
import {Skeleton, SkeletonBlock} from '@/components/common/skeleton'
import {createStyle} from '@/utils/style'

interface Props {
  count: number
  picture: {width: number; height: number}
  /** The margins, padding and height of the real rows. */
  rowStyle: StyleProp<ViewStyle>
}

/** More rows would lie below any screen. */
const MAX_ROWS = 10

/**
 * A count of 30 draws 10 rows, and 0 draws none. `rowStyle` comes after the row's own style and
 * can override it.
 */
export const RowSkeletons = ({count, picture, rowStyle}: Props) => (
  <Skeleton fits>
    {range(Math.min(count, MAX_ROWS)).map((index) => (
      <View key={index} style={[styles.row, rowStyle]}>
        <SkeletonBlock {...picture} />
        <View style={styles.lines}>
          <SkeletonBlock />
          <SkeletonBlock width="56%" />
          <SkeletonBlock width="32%" />
        </View>
      </View>
    ))}
  </Skeleton>
)

const styles = createStyle({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8, borderRadius: '$radius_common', backgroundColor: '$white'},
  lines: {flex: 1, gap: 12},
})
