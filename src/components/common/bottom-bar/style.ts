/*
 * Styles for the bottom bar, its optional parts and its buttons. A button takes `button` plus one
 * of two widths: `sharedWidth` splits the row evenly, and `ownWidth` leaves room for the summary,
 * which fills the rest. A button's 44 points and the row's padding of 8 at both ends make up its
 * `minHeight` of 60.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // `auto` keeps the bar at the bottom of a page whose body is short.
  bar: {marginTop: 'auto', borderTopWidth: 1, borderTopColor: '$colorBorder', backgroundColor: '$white'},
  strip: {position: 'absolute', left: 0, right: 0, backgroundColor: '$white', pointerEvents: 'none'},
  above: {paddingTop: 10, paddingBottom: 2, paddingHorizontal: '$pageMargin'},
  aboveText: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: '$pageMargin',
  },
  summary: {flex: 1, alignItems: 'flex-start'},
  summaryText: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  button: {height: 44, paddingVertical: 0},
  sharedWidth: {flex: 1, paddingHorizontal: 8},
  ownWidth: {minWidth: 104, maxWidth: '55%', paddingHorizontal: 20},
})
