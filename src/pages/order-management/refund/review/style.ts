/*
 * Holds the looks of the review's cards, rows and batch sheet in one place, since its components
 * share several of them. What can be pressed or typed into is 44 high, and negative margins take
 * back the extra room where that would push the content apart. Counts, codes and notes use digits
 * of equal width, so numbers stay aligned and do not shift as they change.
 */
import {createStyle} from '@/utils/style'

/**
 * Some sizes depend on each other. `more` is 44 high, but its margins of -12 above and below leave
 * it 20 in the column, so changing one means changing the other. `codeRow` wraps once the label,
 * the gap of 8 and the 232 of `code` no longer fit side by side, and `flex: 1` then lets the field
 * fill its line.
 */
export const styles = createStyle({
  text: {fontSize: 14, lineHeight: 20, color: '$colorText', fontVariant: ['tabular-nums']},
  note: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},

  progress: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '$primaryColor',
    borderRadius: '$radius_sm',
  },
  counts: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 12},
  checked: {color: '$primaryDeep', fontWeight: '600'},
  waiting: {color: '$colorTextRed', fontWeight: '600'},
  fold: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  foldIcon: {color: '$colorTextSecondary'},

  rule: {height: 1, backgroundColor: '$colorBorder'},
  // The negative margin makes up for the room that the row has above its text.
  row: {minHeight: 44, marginTop: -6, flexDirection: 'row', alignItems: 'center', gap: 8},
  label: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  star: {color: '$primaryDeep'},
  lot: {flex: 1, fontSize: 14, lineHeight: 20, color: '$colorText', textAlign: 'right'},
  placeholder: {color: '$colorTextSecondary'},
  // On a narrow phone the field gets its own line, because the whole code must be visible.
  codeRow: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4},
  code: {
    flex: 1,
    minWidth: 232,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: '$radius_sm',
    backgroundColor: '$colorBackground',
  },
  field: {flex: 1, minWidth: 0, height: 44, padding: 0, paddingLeft: 8, fontSize: 13, fontVariant: ['tabular-nums']},
  scan: {flexDirection: 'row', alignItems: 'center', gap: 4, height: 44, paddingHorizontal: 8},
  scanIcon: {color: '$primaryDeep'},
  scanText: {fontSize: 13, lineHeight: 18, color: '$primaryDeep'},
  sold: {marginTop: 4, fontSize: 12, lineHeight: 18, color: '$colorTextRed'},

  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 44,
    marginVertical: -12,
  },
  moreText: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  moreIcon: {color: '$colorTextSecondary'},

  typed: {
    height: 44,
    marginHorizontal: 12,
    marginBottom: 8,
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderRadius: '$radius_common',
    backgroundColor: '$colorBackground',
    fontSize: 14,
  },
  choice: {gap: 2, paddingVertical: 8},
})
