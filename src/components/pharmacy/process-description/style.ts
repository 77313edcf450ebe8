/*
 * Lays out the explanation as a horizontal line with a dot for each step and texts alternately
 * below and above it. The sizes depend on each other, so the constants keep dots and line
 * together.
 */
import {createStyle} from '@/utils/style'

/**
 * The least height of the space on either side of a dot, whether it holds text or not. Text above
 * a dot has to fit in it: 4 of padding, 18 for the title and 14 for one line of description make
 * 36. Anything taller than 38 would push that dot below the line.
 */
const TEXT = 38
const DOT = 8
/** A step's text may reach this far into the empty space beside it. */
const REACH = 12

/**
 * The line's top is 38 + 8 / 2 = 42, the middle of the dots. The outer texts reach 12 into the
 * row's padding of 16, so the card's hidden overflow doesn't cut them off.
 */
export const styles = createStyle({
  card: {borderRadius: '$radius_common', backgroundColor: '$white', overflow: 'hidden'},
  title: {
    paddingTop: 16,
    paddingHorizontal: REACH,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 'bold',
    color: '$colorText',
  },

  steps: {flexDirection: 'row', marginTop: 12, paddingHorizontal: 16},
  line: {
    position: 'absolute',
    top: TEXT + DOT / 2,
    left: 16,
    right: 16,
    height: 1,
    backgroundColor: '$colorBorder',
  },
  step: {flex: 1, alignItems: 'center'},
  dot: {width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: '$primaryColor'},
  text: {minHeight: TEXT, alignSelf: 'stretch', alignItems: 'center', marginHorizontal: -REACH, paddingTop: 4},
  above: {justifyContent: 'flex-end', paddingTop: 0, paddingBottom: 4},
  stepTitle: {fontSize: 12, lineHeight: 18, fontWeight: 'bold', color: '$colorText'},
  description: {fontSize: 10, lineHeight: 14, color: '$colorTextSecondary', textAlign: 'center'},

  notes: {gap: 2, paddingTop: 12, paddingBottom: 16, paddingHorizontal: REACH},
  note: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},

  buttons: {flexDirection: 'row', borderTopWidth: 1, borderTopColor: '$colorBorder'},
  button: {flex: 1, height: 48, alignItems: 'center', justifyContent: 'center'},
  ok: {borderLeftWidth: 1, borderLeftColor: '$colorBorder'},
  cancel: {fontSize: 16, lineHeight: 22, color: '$colorTextSecondary'},
  okText: {fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: '$primaryDeep'},
})
