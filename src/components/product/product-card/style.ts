import {PRICE_HEIGHT, TAGS_HEIGHT} from '@/components/product/card-parts/style'
import {columnWidth} from '@/utils/scale'
import {createStyle} from '@/utils/style'

const HALF = columnWidth(2, 32)
const THIRD = columnWidth(3, 40)
const PADDING = 8
const LINE = 18
const SMALL_NAME = 46

/**
 * The height of a `ProductCard` whose picture has this height. It is the same for all items, unless the card names the
 * shop.
 */
export const productCardHeight = (picture = HALF) => picture + PADDING + 3 * LINE + PRICE_HEIGHT + TAGS_HEIGHT + PADDING

/** The height of an `ItemSmall` whose picture has this height. */
export const itemSmallHeight = (picture = THIRD) => picture + SMALL_NAME + PRICE_HEIGHT + TAGS_HEIGHT + PADDING

const card = {
  alignItems: 'center',
  borderRadius: '$radius_common',
  backgroundColor: '$white',
  overflow: 'hidden',
} as const

export const cardStyle = createStyle({
  card: {...card, width: HALF},
  face: {flexGrow: 1, alignSelf: 'stretch', alignItems: 'center'},
  picture: {width: HALF, height: HALF},
  square: {width: '100%', aspectRatio: 1},
  bottom: {flexGrow: 1, alignSelf: 'stretch', padding: PADDING},
  // This grows if a neighbour is higher, so the prices of a row are level.
  threeLines: {flexGrow: 1, minHeight: 3 * LINE},
  // A card that names the shop has less room. The second line of a product's name then hides the advertisement.
  twoLines: {height: 2 * LINE, overflow: 'hidden'},
  // Safari would squeeze the name to make room for the line below it.
  name: {flexShrink: 0, fontSize: 14, lineHeight: LINE, color: '$colorText'},
  line: {fontSize: 12, lineHeight: LINE, color: '$colorTextSecondary'},
  priceRow: {justifyContent: 'space-between'},
  // Only as high as the price needs. An empty line above the shop's name would split the card in two.
  aboveShop: {height: 'auto', minHeight: 26, maxHeight: PRICE_HEIGHT},
  shopName: {marginBottom: 4},

  corner: {
    position: 'absolute',
    top: -42,
    left: -42,
    width: 84,
    height: 84,
    paddingBottom: 3,
    justifyContent: 'flex-end',
    backgroundColor: '#6E6E6E',
    transform: [{rotate: '-45deg'}],
  },
  cornerText: {fontSize: 12, lineHeight: LINE, textAlign: 'center', color: '$white'},
})

export const smallStyle = createStyle({
  card: {...card, width: THIRD},
  picture: {width: THIRD, height: THIRD},
  bottom: {flexGrow: 1, alignSelf: 'stretch', paddingHorizontal: 6, paddingBottom: PADDING},
  name: {
    flexGrow: 1,
    minHeight: 2 * LINE,
    marginTop: SMALL_NAME - 2 * LINE - 2,
    marginBottom: 2,
    fontSize: 12,
    lineHeight: LINE,
    color: '$colorText',
  },
  // The tags stay close to the price. At the card's lower edge they would seem to belong to the picture below.
  foot: {minHeight: PRICE_HEIGHT + TAGS_HEIGHT},
  price: {height: 'auto', minHeight: 28, maxHeight: PRICE_HEIGHT},
  tags: {height: TAGS_HEIGHT},
})

export const skeletonStyle = createStyle({
  picture: {backgroundColor: '$skeletonBackground'},
  smallTitle: {marginTop: 9, marginBottom: SMALL_NAME - 25},
  price: {marginTop: 4, marginBottom: PRICE_HEIGHT - 22 + TAGS_HEIGHT},
})

export const recommendListStyles = createStyle({
  recommendTitle: {marginBottom: 12, fontSize: 14, fontWeight: 'bold', textAlign: 'center', color: '$colorText'},
  recommendContent: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between'},
  itemWrap: {marginBottom: 8},
})
