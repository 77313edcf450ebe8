/*
 * Holds the styles of the sheets in this folder. Names that begin with `code` serve the pick-up
 * code, those from `orders` on serve the sheet for joint orders, and `small` serves both.
 */
import {createStyle} from '@/utils/style'

/**
 * Without `as const` the colour's type would widen to `string`, because the object is declared
 * outside the `createStyle` call.
 */
const small = {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'} as const

/**
 * `code` centres its children, so `codeRow` needs `stretch` to fill the 268 points between the
 * paddings (300 - 2 * 16). Otherwise `space-between` would have no room to share out.
 */
export const styles = createStyle({
  small,

  codeBox: {width: 300, borderRadius: '$radius_common', backgroundColor: '$white'},
  code: {alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 16},
  codeGoods: {fontSize: 14, lineHeight: 20, color: '$colorText', textAlign: 'center'},
  codeText: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  codeTip: {fontSize: 13, lineHeight: 18, color: '$colorTextGreen', textAlign: 'center'},
  codeRow: {alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between'},

  orders: {gap: 12, padding: 12},
  question: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary', textAlign: 'center'},
  order: {gap: 8, padding: 12, borderRadius: '$radius_common', backgroundColor: '$colorBackground'},
  shop: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: '$colorText'},
  pictures: {flexDirection: 'row', alignItems: 'center', gap: 8},
  ends: {flexDirection: 'row', justifyContent: 'space-between'},
  amount: {fontSize: 13, lineHeight: 18, color: '$colorText'},
  total: {fontSize: 13, lineHeight: 18, color: '$colorText', textAlign: 'right'},
  sum: {fontSize: 16, fontWeight: '600', color: '$primaryDeep'},
})
