/*
 * Holds the styles of the cart's header, shop rows, campaign rows and coupon sheet. Names with `$`
 * are theme values that `createStyle` resolves.
 */
import {createStyle} from '@/utils/style'

/**
 * The height adds the safe inset and the padding takes it away again, so 44 remain for the
 * content. With an inset of 20, the header is 64 high.
 */
const HEADER = 44
/**
 * Shared by the blocks that stand alone, with all corners round. `shop` rounds only its top
 * corners, so that goods can join it below. `as const` keeps the literal types when this is
 * spread.
 */
const card = {borderRadius: '$radius_common', backgroundColor: '$white'} as const

/**
 * The margins of `link` make it count as 44 - 2 × 13 = 18 in its row, exactly one line of
 * `campaignText`. Change these numbers together. The border colour in `campaign` shows only once
 * `ruled` adds a width.
 */
export const styles = createStyle({
  header: {
    height: `$safeTopInset + ${HEADER}`,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: '$safeTopInset',
    paddingLeft: '$pageMargin',
  },
  title: {fontSize: 20, lineHeight: 28, fontWeight: '800', color: '$colorText'},
  couponText: {fontSize: 14, lineHeight: 20, color: '$primaryDeep'},
  couponSheet: {backgroundColor: '$colorBackground'},
  coupons: {gap: 10, padding: '$pageMargin'},

  // The padding is small enough for both buttons to fit side by side on a narrow phone.
  empty: {...card, marginTop: '$cardGap', paddingHorizontal: 12},

  shop: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: '$cardGap',
    paddingLeft: 12,
    borderTopLeftRadius: '$radius_common',
    borderTopRightRadius: '$radius_common',
    backgroundColor: '$white',
  },
  shopLink: {flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 4},
  shopName: {flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  shopCoupons: {height: '100%', justifyContent: 'center', paddingHorizontal: 12},

  platform: {...card, marginTop: '$cardGap', paddingHorizontal: 12},
  campaign: {flexDirection: 'row', alignItems: 'flex-start', gap: 6, paddingVertical: 10, borderColor: '$colorBorder'},
  ofShop: {paddingHorizontal: 12, backgroundColor: '$white'},
  ruled: {borderBottomWidth: 1},
  tag: {maxWidth: '40%', paddingTop: 1},
  campaignText: {flex: 1, fontSize: 12, lineHeight: 18, color: '$colorText'},
  noCoupons: {fontSize: 12, lineHeight: 18, color: '$colorTextRed'},
  // The link is as high as a thumb needs. Negative margins keep the row low.
  link: {flexDirection: 'row', alignItems: 'center', height: 44, marginVertical: -13, paddingLeft: 8},
  wayText: {fontSize: 12, lineHeight: 18, color: '$primaryDeep'},
  toggle: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderTopWidth: 1,
    borderColor: '$colorBorder',
  },
  toggleText: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
})
