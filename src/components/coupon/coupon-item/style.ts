/*
 * Styles for the parts of a coupon card: the paper with its tear line, the contents of ticket and
 * stub, the control and the strip. The constants tie together measures that must agree across
 * several entries. Variants such as `apply`, `overStrip` or `square` hold just what differs, so
 * they must follow their base style in a list.
 */
import {createStyle} from '@/utils/style'

/**
 * `as const` keeps the literal types, which would widen to `string` and no longer fit a style when
 * spread.
 */
const centred = {alignItems: 'center', justifyContent: 'center'} as const
/**
 * The stub's content is `STUB + TEAR` = 96 wide, as it also covers the tear. Its paddings of 16
 * and 8 leave 72, enough for the control's 64.
 */
const STUB = 80
/**
 * Equals the width of the viewBoxes in ./paper, and the notch's 9 equals their height, so the
 * paths are drawn unscaled.
 */
const TEAR = 16
const CONTROL = 64

/**
 * The two transforms of `lowerNotch` add up to an upside-down flip: a rotation alone would also
 * swap the colours of ticket and stub. The `top` of `dashes` makes up for the negative margin of
 * `line`, so the first dash starts where the notch ends. In `head`, the margins of -8 cancel its
 * paddings of 8: the strip grows no taller, but a press counts up to its upper edge.
 */
export const styles = createStyle({
  card: {alignSelf: 'stretch', borderRadius: 12},
  white: {color: '$white'},
  /** A faded text needs this darker colour to stay readable. */
  dark: {color: '$colorText'},
  faded: {opacity: 0.5},

  paper: {minHeight: 110, flexDirection: 'row'},
  ground: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, flexDirection: 'row'},
  // Ticket and stub reach 1 under the tear line. Otherwise a seam shows on widths that aren't whole pixels.
  ticketGround: {flex: 1, marginRight: -1, borderTopLeftRadius: 12},
  tear: {width: TEAR},
  notch: {width: TEAR, height: 9},
  lowerNotch: {width: TEAR, height: 9, transform: [{rotate: '180deg'}, {scaleX: -1}]},
  line: {flex: 1, flexDirection: 'row', marginVertical: -1, overflow: 'hidden'},
  half: {flex: 1},
  dashes: {position: 'absolute', top: 1, left: 0, width: TEAR, height: 280},
  stubGround: {width: STUB, marginLeft: -1, borderTopRightRadius: 12},

  ticket: {flex: 1, justifyContent: 'center', gap: 4, paddingTop: 18, paddingBottom: 10, paddingLeft: 12},
  stub: {...centred, width: STUB + TEAR, paddingLeft: TEAR, paddingRight: 8},

  group: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 8,
    borderTopLeftRadius: 12,
    borderBottomRightRadius: 8,
    backgroundColor: 'rgba(204, 52, 44, 0.08)',
  },
  groupText: {fontSize: 10, lineHeight: 17, color: '$colorTextRed'},
  darkGroup: {backgroundColor: 'rgba(0, 0, 0, 0.2)'},

  value: {fontWeight: '700', fontVariant: ['tabular-nums'], color: '$colorTextRed'},
  tenths: {fontSize: 18},
  name: {fontSize: 18, lineHeight: 24, fontWeight: '500', color: '$colorTextAmber'},
  condition: {fontSize: 13, lineHeight: 17, color: '$colorText'},
  validity: {flexDirection: 'row', flexWrap: 'wrap'},
  date: {fontSize: 11, lineHeight: 15, color: '$colorTextSecondary'},

  control: {...centred, width: CONTROL, height: CONTROL, borderRadius: CONTROL / 2},
  controlText: {fontSize: 12, lineHeight: 16, textAlign: 'center'},
  receive: {borderWidth: 1, borderColor: '$colorTextRed'},
  receiveText: {color: '$colorTextRed'},
  apply: {borderColor: '$colorTextAmber'},
  applyText: {color: '$colorTextAmber'},
  use: {backgroundColor: '#E96465'},
  useText: {fontWeight: '600', color: '$white'},
  over: {backgroundColor: 'rgba(0, 0, 0, 0.45)'},
  earlyText: {color: '$colorTextSecondary'},

  strip: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    gap: 6,
    borderBottomLeftRadius: '$radius_common',
    borderBottomRightRadius: '$radius_common',
    backgroundColor: '$tagRedBg',
  },
  overStrip: {backgroundColor: '$unavailableBackgroundLighter'},
  applyStrip: {backgroundColor: '$tagYellowBg'},
  square: {borderBottomLeftRadius: 0, borderBottomRightRadius: 0},
  head: {flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: -8, paddingVertical: 8},
  stripName: {flex: 1, fontSize: 12, lineHeight: 17, color: '$colorText'},
  notes: {fontSize: 12, lineHeight: 17, color: '$colorTextSecondary'},
  reason: {flexDirection: 'row', gap: 4},
  reasonText: {flex: 1, fontSize: 12, lineHeight: 17, color: '$colorTextSecondary'},
  reasonLabel: {color: '$colorTextAmber'},
})
