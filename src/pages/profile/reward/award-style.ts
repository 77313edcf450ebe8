/*
 * Styles the dialog with a claimed reward: a column of card and closing cross, a disc on the
 * card's upper edge, and the coupon tickets inside. A ticket looks torn because two white circles
 * cover the ends of a narrow strip, with a dashed line between them. They aren't real holes, so
 * they must keep the colour of the card behind.
 */
import {createStyle} from '@/utils/style'

/**
 * Width of the strip and diameter of the notches. Each notch is moved out by half of it, 6 of 12,
 * and the strip's `overflow` cuts it to a half disc.
 */
const NOTCH = 12
const PAPER = '#FFF3E0'

/**
 * Some sizes hang together. The disc reaches 40 into the card, so the top padding of 52 leaves 12
 * above the title. The list is at most 170 high: two tickets with their gaps take 144, and the 26
 * left show a part of the third, a hint that the list scrolls.
 */
export const styles = createStyle({
  // In a low window the disc is cut off, and not the cross.
  column: {
    alignSelf: 'stretch',
    maxHeight: '100%',
    alignItems: 'center',
    justifyContent: 'flex-end',
    marginHorizontal: 32,
    gap: 24,
  },
  card: {
    alignSelf: 'stretch',
    alignItems: 'center',
    paddingTop: 52,
    paddingHorizontal: 20,
    paddingBottom: 20,
    borderRadius: '$radius_large',
  },
  // The upper half of the disc stands out of the card.
  disc: {
    position: 'absolute',
    top: -40,
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderColor: '$white',
    borderRadius: 40,
    backgroundColor: '$yellow',
  },
  title: {fontSize: 15, lineHeight: 22, color: '$colorText'},
  sum: {
    marginTop: 4,
    fontSize: 24,
    lineHeight: 32,
    fontWeight: '700',
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    color: '$colorTextRed',
  },
  more: {alignSelf: 'stretch', marginTop: 20},
  place: {marginTop: 12, fontSize: 12, lineHeight: 18, textAlign: 'center', color: '$colorTextSecondary'},
  close: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '$white',
    borderRadius: 22,
  },

  coupons: {alignSelf: 'stretch', maxHeight: 170, marginTop: 16},
  tickets: {gap: 8},
  ticket: {height: 64, flexDirection: 'row', borderRadius: '$radius_common', backgroundColor: PAPER},
  worth: {width: 84, alignItems: 'center', justifyContent: 'center'},
  tear: {width: NOTCH, alignItems: 'center', overflow: 'hidden'},
  notch: {position: 'absolute', width: NOTCH, height: NOTCH, borderRadius: NOTCH / 2, backgroundColor: '$white'},
  upperNotch: {top: -NOTCH / 2},
  lowerNotch: {bottom: -NOTCH / 2},
  dashes: {flex: 1, marginVertical: 8, borderLeftWidth: 1, borderStyle: 'dashed', borderColor: '#E8B77A'},
  facts: {flex: 1, justifyContent: 'center', gap: 2, paddingHorizontal: 8},
  name: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$colorText'},
  condition: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
})
