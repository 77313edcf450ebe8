/*
 * Styles for the card's face, its background, its code button and the skeleton of a list of cards.
 */
import {createStyle} from '@/utils/style'

/**
 * The radius of each disc has to be half its width, 120 of 240 and 76 of 152, to make it a circle.
 */
const disc = {position: 'absolute', backgroundColor: 'rgba(255,255,255,.07)'} as const
/**
 * Entries that spread this put their own values after it, as actionText does with its size of 14.
 */
const text = {color: '$white', fontSize: 13, lineHeight: 18} as const

/**
 * The ground clips the discs and the crown, which reach past its edges. The head's 56 fits the
 * code button's 44 plus padding of 6 above and below, so the head is equally high without the
 * button. The button's visible square is 32 wide, an icon of 20 plus padding, which leaves 6 on
 * each side; the margin of -6 brings its edge back in line with the head's padding.
 */
export const styles = createStyle({
  ground: {borderRadius: 12, overflow: 'hidden'},
  largeDisc: {...disc, top: -96, right: -56, width: 240, height: 240, borderRadius: 120},
  smallDisc: {...disc, bottom: -72, left: -40, width: 152, height: 152, borderRadius: 76},
  crown: {position: 'absolute', top: 0, right: -44, transform: [{rotate: '10deg'}]},

  head: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 16, paddingVertical: 6},
  merchant: {flex: 1, color: '$white', fontSize: 16, lineHeight: 22, fontWeight: '600'},
  facts: {gap: 2, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16},
  number: {
    marginBottom: 6,
    color: '$white',
    fontSize: 22,
    lineHeight: 30,
    fontWeight: '500',
    letterSpacing: 2,
    fontVariant: ['tabular-nums'],
  },
  text,

  strip: {flexDirection: 'row', backgroundColor: 'rgba(0,0,0,.2)'},
  action: {flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8},
  rule: {width: 1, marginVertical: 14, backgroundColor: 'rgba(255,255,255,.4)'},
  actionText: {...text, fontSize: 14, lineHeight: 20, fontWeight: '500', textAlign: 'center'},
  inactive: {color: 'rgba(255,255,255,.7)', fontWeight: '400'},

  skeleton: {gap: 12, paddingTop: 8, paddingHorizontal: '$pageMargin'},
  cardSkeleton: {alignSelf: 'stretch', width: 'auto', height: 200, borderRadius: 12},

  code: {width: 44, height: 44, marginRight: -6, alignItems: 'center', justifyContent: 'center'},
  codeSquare: {padding: 6, borderRadius: 8, backgroundColor: 'rgba(0,0,0,.25)'},
})
