/*
 * Holds the styles of Home's content, its header and the row of labels, with theme values such as
 * `$white` beside plain numbers.
 */
import {createStyle} from '@/utils/style'

/**
 * A height includes the padding in React Native, so `top` keeps 56 for its content: with an inset
 * of 44 it is 100 high. In `licences`, the margin of -8 cancels the padding of 8, which widens the
 * area to touch without moving the label.
 */
export const styles = createStyle({
  content: {flex: 1},

  header: {paddingHorizontal: '$pageMargin'},
  backdrop: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'hidden'},
  disc: {position: 'absolute', borderRadius: 999, backgroundColor: 'rgba(0, 60, 54, 0.12)'},
  largeDisc: {right: -56, bottom: 36, width: 200, height: 200},
  smallDisc: {left: -48, bottom: -92, width: 150, height: 150},
  // `zIndex` keeps the location's hint visible, which hangs over the search row below.
  top: {
    zIndex: 1,
    height: '$safeTopInset + 56',
    paddingTop: '$safeTopInset',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  row: {height: 32, flexDirection: 'row', alignItems: 'center', marginRight: -12},
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 4,
    borderRadius: 16,
    backgroundColor: '$white',
  },

  labels: {height: 34, flexDirection: 'row', justifyContent: 'space-between'},
  label: {flexDirection: 'row', alignItems: 'center', gap: 3},
  labelMark: {width: 14, height: 14},
  labelText: {fontSize: 11, lineHeight: 14, color: '$white'},
  licences: {flexDirection: 'row', alignItems: 'center', gap: 1, paddingHorizontal: 8, marginHorizontal: -8},
})
