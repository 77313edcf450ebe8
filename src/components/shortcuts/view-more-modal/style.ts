/*
 * Styles of the menu's panel, which hangs from the top edge: its padding keeps the cross below the
 * safe inset, and only the bottom corners are round. An entry takes 20% of the width, so five fit
 * in a row before the next wraps.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  panel: {
    paddingTop: '$safeTopInset',
    paddingBottom: 8,
    borderBottomLeftRadius: '$radius_large',
    borderBottomRightRadius: '$radius_large',
    backgroundColor: '$white',
  },
  closeRow: {height: 44, alignItems: 'flex-end'},
  entries: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: '$pageMargin'},
  entry: {width: '20%', alignItems: 'center', paddingVertical: 8, gap: 6},
  disc: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: '$colorBackground',
  },
  icon: {width: 24, height: 24, color: '$colorText'},
  text: {fontSize: 12, lineHeight: 16, color: '$colorText'},
})
