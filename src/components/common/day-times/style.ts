/*
 * Styles for the two columns: the days have a fixed width, and the times take the rest.
 */
import {createStyle} from '@/utils/style'

/**
 * `Times` multiplies this to find its scroll offset, so rows need exactly this height, with no gap
 * or margin between them.
 */
export const ROW_HEIGHT = 48

export const styles = createStyle({
  body: {flex: 1, flexDirection: 'row'},
  days: {flexGrow: 0, width: 104, backgroundColor: '$colorBackground'},
  day: {height: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4},
  openDay: {backgroundColor: '$white'},
  dayText: {fontSize: 14, lineHeight: 20, color: '$colorText', fontVariant: ['tabular-nums']},
  openDayText: {fontSize: 16, color: '$primaryDeep'},
  times: {flex: 1},
  time: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
  },
  timeText: {flexShrink: 1, fontSize: 14, lineHeight: 20, color: '$colorText', fontVariant: ['tabular-nums']},
  obstacle: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
})
