/*
 * Holds the styles for all sections of the page in one sheet. The upper sections have fixed
 * heights, kept as constants, because the backdrop lies behind them and its height is computed
 * from theirs. Sections below the counters share the margins and corners of `card`. Values with a
 * `$` are left for `createStyle` to resolve.
 */
import {createStyle} from '@/utils/style'

/**
 * The bar's height below the status bar, which is added as top padding. The links in it are 44
 * high too, so a smaller value would let them stick out.
 */
const TOP_BAR = 44
/**
 * This includes the bottom padding of 12, which leaves 68 for the avatar of 64.
 */
const PROFILE = 80
/**
 * Half of this counts towards the backdrop: 44 + 80 + 80 / 2 = 164 below the status bar, while the
 * counters reach from 124 to 204. A vertical margin on any of these three sections would shift
 * that and has to be added to the sum.
 */
const COUNTERS = 80

/**
 * Exported because the icon in the staff tag takes its colour as a prop, and it should match the
 * text beside it.
 */
export const STAFF_INK = '#5C3B00'

/**
 * Spread at the start of a style, so keys after it can override it. `as const` keeps the strings
 * as literal types instead of widening them to `string`. The counters don't use it, since its top
 * margin would move them away from the backdrop's edge.
 */
const card = {marginTop: '$cardGap', marginHorizontal: '$pageMargin', borderRadius: '$radius_common'} as const

/**
 * Several styles pair vertical padding with a negative margin to enlarge the area to press without
 * moving the layout. `levelReach` adds 12 above and below a pill of 20, which makes 44 to press,
 * and the margins of -12 bring it back to the 20 that `titles` allows. `offerReach` does the same
 * with 32 + 2 × 6 = 44. Change both numbers together. `clockGround` lets presses through to what
 * lies under it and clips its backdrop to the status bar. `service` takes a quarter of the width,
 * so a fifth entry starts a new row.
 */
export const styles = createStyle({
  content: {paddingBottom: 24},
  gold: {color: '$vipColor'},

  // The backdrop ends behind the middle of the counters.
  backdrop: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: `$safeTopInset + ${TOP_BAR + PROFILE + COUNTERS / 2}`,
    overflow: 'hidden',
  },
  clockGround: {
    pointerEvents: 'none',
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: '$safeTopInset',
    overflow: 'hidden',
  },
  disc: {position: 'absolute', borderRadius: 999, backgroundColor: 'rgba(255, 255, 255, 0.22)'},
  goldDisc: {backgroundColor: 'rgba(244, 224, 151, 0.06)'},
  largeDisc: {right: -56, top: -70, width: 200, height: 200},
  smallDisc: {left: -48, top: 90, width: 150, height: 150},

  topBar: {
    height: `$safeTopInset + ${TOP_BAR}`,
    paddingTop: '$safeTopInset',
    paddingHorizontal: 10, // Leaves room for a long number on the badge.
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  topLink: {flexGrow: 0, flexShrink: 0, flexBasis: 44, height: 44, paddingVertical: 0},
  enter: {paddingVertical: 10, paddingHorizontal: 6},
  enterFace: {
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  enterText: {fontSize: 12, lineHeight: 16, color: '$white'},

  badge: {position: 'absolute', top: 4, left: '50%', marginLeft: 3},
  badgeBubble: {top: 0, left: 0, right: 'auto', backgroundColor: '$colorTextRed'},

  profile: {
    height: PROFILE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: '$pageMargin',
    paddingBottom: 12,
  },
  who: {flex: 1, gap: 6},
  name: {fontSize: 18, lineHeight: 26, fontWeight: '600', color: '$colorText'},
  titles: {height: 20, flexDirection: 'row', alignItems: 'center', gap: 6},
  vip: {height: 16, justifyContent: 'center', paddingHorizontal: 5, borderRadius: 4},
  vipText: {fontSize: 11, lineHeight: 14, fontWeight: '700', color: '#4A3812'},
  levelReach: {flexShrink: 1, paddingVertical: 12, marginVertical: -12},
  level: {
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 7,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  goldLevel: {borderColor: 'rgba(244, 224, 151, 0.6)'},
  levelText: {flexShrink: 1, fontSize: 12, lineHeight: 16},
  staff: {
    height: 18,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 6,
    borderRadius: 9,
    backgroundColor: '#FFAC00',
  },
  staffText: {fontSize: 11, lineHeight: 14, color: STAFF_INK},

  counters: {
    height: COUNTERS,
    flexDirection: 'row',
    marginHorizontal: '$pageMargin',
    borderRadius: '$radius_common',
  },
  counter: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4},
  count: {fontSize: 18, lineHeight: 24, fontWeight: '700', fontVariant: ['tabular-nums'], color: '$white'},
  countLabel: {fontSize: 13, lineHeight: 18, color: '$white'},

  cardPlace: {...card, height: 80},
  lost: {...card, backgroundColor: '$white'},
  card: {...card, paddingVertical: 4, paddingHorizontal: 12, backgroundColor: '#E0F4F0'},
  cardRow: {height: 36, flexDirection: 'row', alignItems: 'center', gap: 20},
  store: {borderRadius: 5, marginRight: -12},
  merchant: {flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '700', color: '$primaryDeep'},
  action: {alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 4},
  arrow: {marginHorizontal: -4}, // The icon's drawing has empty space on both sides.
  actionText: {fontSize: 13, lineHeight: 18, fontVariant: ['tabular-nums'], color: '$primaryDeep'},

  offer: {
    ...card,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    backgroundColor: '#FEF3E0',
    overflow: 'hidden',
  },
  crown: {position: 'absolute', left: 16, top: 6, transform: [{rotate: '-12deg'}]},
  offerText: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: '#7A4300'},
  offerReach: {paddingVertical: 6, marginVertical: -6},
  offerButton: {width: 90, height: 32, justifyContent: 'center', borderRadius: 6},
  offerButtonText: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: '$amberInk', textAlign: 'center'},

  community: {...card, height: 70, alignItems: 'center', justifyContent: 'center', gap: 4},
  communityText: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$colorTextAmber'},

  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: -4,
    marginBottom: -8,
    marginHorizontal: -12,
    paddingHorizontal: 4,
  },
  cellLabel: {marginTop: 6, fontSize: 12, lineHeight: 16, color: '$colorText', textAlign: 'center'},
  wordPlace: {marginTop: 8, marginBottom: 2},
  order: {justifyContent: 'flex-start', paddingVertical: 8, paddingHorizontal: 2},
  service: {
    flexGrow: 0,
    flexShrink: 0,
    flexBasis: '25%',
    alignItems: 'center',
    justifyContent: 'flex-start',
    paddingVertical: 8,
    paddingHorizontal: 2,
  },

  footer: {alignItems: 'center', marginTop: 14},
  hotline: {paddingVertical: 12, marginBottom: -16},
  hotlineText: {fontSize: 13, lineHeight: 20, color: '$colorTextSecondary'},
})
