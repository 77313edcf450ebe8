/*
 * Holds the measures and the themed styles of the picker's sheet, toolbar and wheels. The heights
 * of the wheel, its rows, the band and the veils all come from `ROW_HEIGHT` and `ROWS`, so that
 * they stay in line.
 */
import {createSheet} from '@/kit/theme'

/**
 * The tests scroll by the same 44 per row, so a change here must be made there too.
 */
export const ROW_HEIGHT = 44
/**
 * An odd number leaves whole rows on both sides of the middle one.
 */
const ROWS = 5
/**
 * The height above and below the middle row: 44 * 4 / 2 = 88. As padding of the rows, it lets the
 * first and the last row reach the middle.
 */
const OUTER_HEIGHT = (ROW_HEIGHT * (ROWS - 1)) / 2

const button = {
  justifyContent: 'center',
  height: 44,
  minWidth: 44,
  paddingHorizontal: 16,
} as const

/**
 * The columns lie above the band, and the veils above the columns. The veils take no touches, so
 * the rows below them can still be dragged.
 */
export const styles = createSheet({
  pickerFlex: {position: 'absolute', bottom: 0, width: '100%'},
  pickerWrap: {alignItems: 'center', width: '100%', zIndex: 33},
  pickerOperation: {
    width: '100%',
    borderTopLeftRadius: '$picker_border_radius',
    borderTopRightRadius: '$picker_border_radius',
    backgroundColor: '$fill_base',
  },

  pickerToolLine: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    height: 44,
    borderTopLeftRadius: '$picker_border_radius',
    borderTopRightRadius: '$picker_border_radius',
    backgroundColor: '#F5F5F5',
  },
  button,
  pressed: {opacity: 0.5},
  cancelText: {fontSize: 14, lineHeight: 20, color: '#6E6E6E'},
  sureText: {fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: '$color_link'},
  titleText: {flexShrink: 1, maxWidth: 200, fontSize: 14, lineHeight: 20, color: '$color_text_base'},

  wheel: {flexDirection: 'row', height: ROW_HEIGHT * ROWS, paddingHorizontal: 12, overflow: 'hidden'},
  column: {flex: 1, zIndex: 1},
  rows: {paddingVertical: OUTER_HEIGHT},
  row: {justifyContent: 'center', height: ROW_HEIGHT, paddingHorizontal: 2},
  rowText: {fontSize: 16, lineHeight: 20, color: '$color_text_base', textAlign: 'center'},
  narrowText: {fontSize: 14},
  band: {
    position: 'absolute',
    top: OUTER_HEIGHT,
    left: 12,
    right: 12,
    height: ROW_HEIGHT,
    borderRadius: 8,
    backgroundColor: '#F5F5F5',
  },
  veil: {position: 'absolute', left: 0, right: 0, height: OUTER_HEIGHT, zIndex: 2, pointerEvents: 'none'},
  above: {top: 0},
  below: {bottom: 0},
})
