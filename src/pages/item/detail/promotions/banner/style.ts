/*
 * Styles for a promotion's banner, the rows of PromotionExtra and the button of the rules sheet.
 * ground carries the colour for the banner and the subsidy line together.
 */
import {createStyle} from '@/utils/style'
import {PROMOTION_COLOUR} from '../../data/vocabulary'
import {PRICE_HEIGHT} from '../../price/style'

/**
 * The banner has PRICE_HEIGHT as its least height, not as a fixed one, so larger text can stretch
 * it beyond 56. A subsidy line comes on top of that.
 */
export const styles = createStyle({
  ground: {backgroundColor: PROMOTION_COLOUR},
  banner: {minHeight: PRICE_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12},
  prices: {flex: 1},
  time: {alignItems: 'flex-end', gap: 2},
  label: {flexDirection: 'row', alignItems: 'center', gap: 4},
  text: {fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums'], color: '$amberInk'},
  subsidy: {paddingHorizontal: 12, paddingBottom: 8},

  extra: {
    gap: 8,
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: '$colorBackground',
    backgroundColor: '$white',
  },
  values: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6},
  value: {fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: '$colorText'},
  amount: {color: '$primaryDeep', fontWeight: '600'},
  former: {lineHeight: 20},

  understood: {backgroundColor: '$colorTextRed', borderColor: '$colorTextRed'},
})
