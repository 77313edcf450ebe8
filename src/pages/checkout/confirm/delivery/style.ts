/*
 * Holds the styles for the parts of the delivery section, from the address and its striped border
 * to the sheet with the delivery times. The exported measures are for code that has to reckon with
 * the same sizes.
 */
import {createStyle} from '@/utils/style'

/** As wide as any card: a narrower one cuts it off. */
export const BORDER_WIDTH = 1024
export const BORDER_HEIGHT = 3

/**
 * The time sheet multiplies this by a row's index to find where to scroll, so the rows must keep
 * exactly this height.
 */
export const SLOT_HEIGHT = 48

/**
 * The `open` styles are laid over the plain ones and name only what differs. The open day's text
 * grows from 14 to 16 but keeps the line height of 20, so its row doesn't shift.
 */
export const styles = createStyle({
  address: {overflow: 'hidden'},
  border: {position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden'},
  stripes: {width: BORDER_WIDTH, height: BORDER_HEIGHT},

  // Up to the card's edges, and down to the middle of the gap to the next row.
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    margin: -12,
    paddingBottom: 6,
    marginBottom: -6,
  },
  words: {flex: 1, gap: 4},
  title: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  detail: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},
  action: {flexDirection: 'row', alignItems: 'center', gap: 4},
  actionText: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary'},

  times: {flexDirection: 'row'},
  days: {flexGrow: 0, width: 96, backgroundColor: '$colorBackground'},
  day: {height: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4},
  openDay: {backgroundColor: '$white'},
  dayText: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  openDayText: {fontSize: 16, color: '$primaryDeep'},
  slots: {flex: 1},
  slot: {
    height: SLOT_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
  },
  slotText: {flexShrink: 1, fontSize: 14, lineHeight: 20, color: '$colorText', fontVariant: ['tabular-nums']},
  fullText: {fontSize: 13, lineHeight: 18, color: '$colorTextAssist'},
})

/** A field among rows. */
export const fieldStyles = createStyle({
  inputContainer: {padding: 0, gap: 8},
  label: {fontSize: 14, color: '$colorText'},
  inputText: {fontSize: 14},
})
