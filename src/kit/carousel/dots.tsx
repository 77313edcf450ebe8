/*
 * Draws a row or column of dots over the carousel and marks the current one. It keeps no state:
 * the carousel passes everything in, and hands the same DotsInfo to a custom pagination.
 */
import {View} from 'react-native'
import type {StyleProp, ViewStyle} from 'react-native'
import type {styles as sheet} from './style'

export interface DotsInfo {
  vertical: boolean
  /**
   * Counted from 0; the label adds 1, so index 0 of 3 reads "1 / 3".
   */
  current: number
  count: number
  dotStyle?: StyleProp<ViewStyle>
  dotActiveStyle?: StyleProp<ViewStyle>
  styles: typeof sheet
}

/**
 * Touches pass through to the slider below. The active styles come last, so they win over
 * dotStyle.
 */
export const Dots = ({vertical, current, count, dotStyle, dotActiveStyle, styles}: DotsInfo) => (
  <View pointerEvents="none" style={[styles.pagination, vertical ? styles.paginationY : styles.paginationX]}>
    <View
      testID="carousel-dots"
      role="img"
      aria-label={`${current + 1} / ${count}`}
      style={{flexDirection: vertical ? 'column' : 'row'}}
    >
      {Array.from({length: count}, (_, index) => (
        <View
          key={`dot-${index}`}
          style={[
            styles.pointStyle,
            styles.spaceStyle,
            dotStyle,
            index === current && [styles.pointActiveStyle, dotActiveStyle],
          ]}
        />
      ))}
    </View>
  </View>
)
