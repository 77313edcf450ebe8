/*
 * Holds the sizes and styles that the parts of the article center share. Several numbers depend on
 * each other or on count-tabs.ts, so they have to change together.
 */
import {createStyle} from '@/utils/style'

export const MENU_ROW = 42 // Six rows of this height fill the menu, so none is cut off.
/**
 * With 4 categories the menu is 4 * 42 = 168 high. With 9 it would be 378, so it stays at 252 and
 * scrolls.
 */
export const MOST_MENU_HEIGHT = 252

/**
 * Also the side of the square picture, which therefore fills the product's height.
 */
const GOODS_HEIGHT = 120
/**
 * Room for the dots below a product. The carousel is 120 + 24 = 144 high, and the skeleton makes
 * up the same 144 with its margin, so what follows doesn't jump when the goods come.
 */
const DOTS = 24

/**
 * Without `as const` the values would widen to `string` and no longer fit the style types.
 */
const row = {flexDirection: 'row', alignItems: 'center'} as const

/**
 * The width of `more` has to equal MENU in count-tabs.ts, which sets aside that room before it
 * counts the tabs.
 */
export const styles = createStyle({
  pressed: {opacity: 0.6},
  selectedText: {color: '$primaryDeep'},

  tabs: {...row, height: 44, backgroundColor: '$white'},
  tab: {flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4},
  tabText: {fontSize: 14, lineHeight: 20, color: '$colorTextSecondary'},
  selectedTab: {fontWeight: '500', color: '$colorText'},
  line: {position: 'absolute', bottom: 4, width: 24, height: 2, borderRadius: 1, backgroundColor: '$primaryColor'},
  more: {...row, justifyContent: 'center', gap: 2, width: 72, height: 44},
  menuRow: {width: 106, height: MENU_ROW, paddingVertical: 0},
  menuText: {flex: 1, fontSize: 14, lineHeight: 20, color: '$colorText'},

  pillBar: {flexGrow: 0, backgroundColor: '$white'},
  pills: {flexGrow: 1, gap: 8, paddingHorizontal: '$pageMargin', paddingTop: 4, paddingBottom: 8},
  pill: {
    flexGrow: 1,
    height: 36,
    justifyContent: 'center',
    minWidth: 72,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 18,
    backgroundColor: '$colorBackground',
  },
  selectedPill: {borderColor: '$primaryColor', backgroundColor: '$white'},
  pillText: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary', textAlign: 'center'},

  goods: {height: GOODS_HEIGHT + DOTS},
  goodsSkeleton: {marginBottom: DOTS},
  product: {height: GOODS_HEIGHT, marginHorizontal: '$pageMargin'},
  picture: {width: GOODS_HEIGHT, height: GOODS_HEIGHT},
  dot: {width: 4, height: 4},
  activeDot: {backgroundColor: '$primaryColor'},

  list: {paddingTop: 8},
  article: {marginHorizontal: '$pageMargin'},
})
