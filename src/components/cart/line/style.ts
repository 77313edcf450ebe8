/*
 * Holds the styles that the parts of a cart line and its promotion sheet share. Three sizes at the
 * top fix the columns, from the checkbox over the picture to the facts, and the styles that must
 * line up are computed from them. The marks on the picture are placed by fixed offsets that depend
 * on each other, so a change to one of them can make two marks overlap.
 */
import {createStyle} from '@/utils/style'

/**
 * The side of the square picture. The checkbox's column has the same height, so its centred
 * content sits level with the picture's middle.
 */
const PICTURE = 72
/** The width of the checkbox's column. It aligns the pictures with the shop's name. */
const TICK = 42
/**
 * The space between the picture and the facts. The divider uses it as well and starts at 42 + 72 +
 * 8 = 122, where the facts begin behind both columns.
 */
const GAP = 8

/**
 * Values that begin with `$` aren't ones React Native knows, so they rely on `createStyle`. Some
 * numbers only work in pairs. A padding with an equal negative margin, like 12 and -12 in
 * `nameReach`, enlarges the area without moving its content. `promotions` is 28 high with 6 of
 * padding, which leaves 22, the height of `pack`. `insured` ends at 16, so `prescription` can
 * start at 18, and `aboveBadge` lifts `corner` by that tag's own height of 16.
 */
export const styles = createStyle({
  line: {flexDirection: 'row', paddingVertical: 12, paddingRight: 12, backgroundColor: '$white'},
  given: {backgroundColor: '$tagRedBg'},
  lastInShop: {
    borderBottomLeftRadius: '$radius_common',
    borderBottomRightRadius: '$radius_common',
    overflow: 'hidden',
  },
  divider: {
    position: 'absolute',
    right: 12,
    bottom: 0,
    left: TICK + PICTURE + GAP,
    height: 1,
    backgroundColor: '$colorBorder',
  },
  campaignEnd: {left: 0, right: 0},

  tick: {width: TICK, height: PICTURE, justifyContent: 'center', paddingLeft: 12},
  expired: {marginLeft: -6, backgroundColor: '$tagInvalidBg'},
  expiredText: {fontSize: 10, color: '$colorTextSecondary'},

  picture: {width: PICTURE, height: PICTURE, borderRadius: '$radius_sm', overflow: 'hidden'},
  // The mark must stay below the insurance's mark, even with the three lines that it has in English.
  prescription: {top: 18, transform: [{translateY: 0}], paddingVertical: 1, paddingHorizontal: 0},
  insured: {position: 'absolute', top: 0, right: 0, width: 31, height: 16, marginTop: 0, marginRight: 0},
  customMark: {position: 'absolute', top: 0, left: 0, width: 24, height: 24},
  corner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 32,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cornerText: {fontSize: 11, lineHeight: 16, color: '$white'},
  live: {left: 0, bottom: 0, paddingTop: 16, paddingRight: 13, paddingBottom: 0, paddingLeft: 0},
  aboveBadge: {bottom: 16},

  facts: {flex: 1, marginLeft: GAP, gap: 6},
  nameReach: {paddingTop: 12, marginTop: -12},
  name: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  invalidName: {color: '$colorTextSecondary'},

  choices: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  // The area to press grows only upwards, because the stepper lies below.
  choiceReach: {flexShrink: 1, paddingTop: 6, marginTop: -6},
  pack: {height: 22, flexDirection: 'row', alignItems: 'center', gap: 4},
  packChip: {paddingHorizontal: 6, borderRadius: '$radius_sm', backgroundColor: '$colorBackground'},
  packText: {flexShrink: 1, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  promotions: {
    height: 28,
    paddingTop: 6,
    marginTop: -6,
    marginLeft: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
  },
  promotionsText: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},

  platform: {flexDirection: 'row', alignItems: 'center', gap: 4},
  platformText: {flexShrink: 1, fontSize: 12, lineHeight: 18, color: '$colorTextAmber'},

  // If price and stepper don't fit side by side, the stepper wraps below the price.
  amounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: 'auto',
    paddingTop: 4,
    gap: 4,
  },
  tax: {width: '100%', marginBottom: -4, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  amount: {flexShrink: 1, flexDirection: 'row', alignItems: 'baseline'},
  forMembers: {marginTop: 0},
  unit: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  stepper: {marginLeft: 'auto'},
  quantity: {maxWidth: 72},
  rewardQuantity: {
    marginLeft: 'auto',
    fontSize: 14,
    lineHeight: 20,
    fontVariant: ['tabular-nums'],
    color: '$colorText',
  },
  limit: {marginTop: -2, textAlign: 'right', fontSize: 11, lineHeight: 16, color: '$colorTextRed'},
  reason: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},

  move: {backgroundColor: '$tagStraightDownBg'},
  delete: {backgroundColor: '$colorTextRed'},
  button: {color: '$white'},

  tip: {
    paddingHorizontal: '$pageMargin',
    paddingVertical: 8,
    backgroundColor: '$tagYellowBg',
    fontSize: 12,
    lineHeight: 18,
    color: '$colorText',
  },
  choicesTitle: {
    paddingHorizontal: '$pageMargin',
    paddingTop: 16,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    color: '$colorText',
  },
  choice: {flexShrink: 1, gap: 4, paddingVertical: 4},
  choiceText: {fontSize: 14, lineHeight: 20, color: '$colorText'},
})
