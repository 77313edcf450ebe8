/*
 * Holds the styles of the filters: the bar with its attributes and their values, and the drawer
 * with its fields. The drawer's width follows from the screen's, and the width of an option from
 * the drawer's.
 */
import {themes} from '@/constants/themes'
import {deviceWidth} from '@/constants/settings'
import {createStyle} from '@/utils/style'

/**
 * Computed once, when the module loads, so the drawer keeps this width afterwards.
 */
const DRAWER = deviceWidth * 0.9
/**
 * The number itself is needed here, not the name '$cardGap', because `option` calculates with it.
 */
const GAP = themes.$cardGap

/**
 * Three options fill a line. If the drawer is 360 wide, the margin 12 and the gap 8, then (360 -
 * 24 - 16) / 3 is rounded down to 106, and the line takes 334 of 336. Rounded up, it would need
 * 337, and the third would wrap. A change to the padding of `fields` or the gap of `options` must
 * be repeated there. In `reach`, the negative margin cancels the padding, so the area to press
 * grows by 24 without moving its neighbours.
 */
export const styles = createStyle({
  offered: {backgroundColor: '$colorBackground'},
  chosenText: {color: '$primaryDeep'},

  // The bar
  bar: {height: 44, flexDirection: 'row', alignItems: 'center', backgroundColor: '$white'},
  chips: {flexGrow: 1, alignItems: 'center', gap: GAP, paddingHorizontal: '$pageMargin'},
  button: {height: 44, flexDirection: 'row', alignItems: 'center', gap: 2, paddingLeft: 8, paddingRight: '$pageMargin'},
  buttonText: {fontSize: 13, lineHeight: 18},

  // An attribute, and its values
  attribute: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: '$colorBackground',
    borderRadius: 4,
    backgroundColor: '$colorBackground',
  },
  activeAttribute: {borderColor: '$primaryColor', backgroundColor: '$primaryTint'},
  attributeText: {fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
  values: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: '$pageMargin', paddingTop: 4},
  value: {width: '50%', minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4, paddingRight: 8},
  valueText: {flexShrink: 1, fontSize: 14, lineHeight: 20, color: '$colorText'},

  // The drawer
  sidebar: {width: DRAWER},
  drawer: {flex: 1},
  fields: {padding: '$pageMargin', gap: 24},
  field: {gap: 12},
  head: {flexDirection: 'row', alignItems: 'center', gap: 8},
  reach: {paddingVertical: 12, marginVertical: -12},
  title: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: '$colorText'},
  chosen: {flex: 1, fontSize: 12, lineHeight: 18, textAlign: 'right', color: '$primaryDeep'},
  options: {flexDirection: 'row', flexWrap: 'wrap', gap: GAP},
  option: {width: Math.floor((DRAWER - 2 * themes.$pageMargin - 2 * GAP) / 3), height: 36, paddingHorizontal: 4},
  prices: {flexDirection: 'row', alignItems: 'center', gap: GAP},
  price: {
    flex: 1,
    minWidth: 0,
    height: 40,
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderRadius: 20,
    fontSize: 14,
    textAlign: 'center',
    color: '$colorText',
    backgroundColor: '$colorBackground',
  },
  dash: {width: 12, height: 1, backgroundColor: '$colorIconAssist'},
})
