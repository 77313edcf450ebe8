/*
 * Holds the styles of the cart page around its rows: toolbar, sign-in row and the heading of
 * invalid goods.
 */
import {createStyle} from '@/utils/style'

/**
 * The skeleton's top padding equals the toolbar's least height, so that its content starts where
 * the goods do below a toolbar of one line.
 */
const TOOLBAR = 44

/**
 * The capsule in `demandsText` is 26 + 2 × 1 = 28 high, and its radius of 14 is half of that.
 * `invalid` rounds its top corners only, so that rows can follow. `alone` rounds the bottom ones
 * too.
 */
export const styles = createStyle({
  scroller: {flex: 1},
  goods: {marginHorizontal: '$pageMargin'},

  skeleton: {paddingTop: TOOLBAR},
  toolbar: {flexDirection: 'row', alignItems: 'center', minHeight: TOOLBAR, marginLeft: '$pageMargin'},
  // The button is as high as a thumb needs, although its capsule is lower.
  demands: {height: 44, justifyContent: 'center'},
  demandsText: {
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: '$colorBtnBorder',
    borderRadius: 14,
    backgroundColor: '$white',
    fontSize: 12,
    lineHeight: 26,
    color: '$colorText',
  },
  demandsCount: {color: '#CC0000'},
  hint: {
    flex: 1,
    marginLeft: 8,
    marginRight: '$pageMargin',
    fontSize: 11,
    lineHeight: 16,
    color: '$colorTextSecondary',
  },
  edit: {minWidth: 44, height: 44, justifyContent: 'center', alignItems: 'flex-end', paddingRight: '$pageMargin'},
  editText: {fontSize: 14, lineHeight: 20, color: '$colorText'},

  login: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: '$pageMargin',
    paddingVertical: 8,
  },
  loginButton: {paddingHorizontal: 14},
  loginTip: {flex: 1, fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},

  invalid: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    marginTop: '$cardGap',
    paddingLeft: 12,
    borderTopLeftRadius: '$radius_common',
    borderTopRightRadius: '$radius_common',
    backgroundColor: '$white',
  },
  alone: {borderRadius: '$radius_common'},
  invalidTitle: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  clear: {height: 44, justifyContent: 'center', paddingHorizontal: 12},
})
