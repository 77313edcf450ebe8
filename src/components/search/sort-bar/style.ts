/*
 * Lays out the bar as a row whose columns share the width, and the panel of the menu with one row
 * for each order.
 */
import {createStyle} from '@/utils/style'

const HEIGHT = 40
/**
 * `as const` keeps 'row' and 'center' as literal types, since the style types don't take just any
 * string.
 */
const middle = {flexDirection: 'row', alignItems: 'center'} as const

export const styles = createStyle({
  bar: {...middle, height: HEIGHT, backgroundColor: '$white'},
  column: {
    ...middle,
    flexGrow: 1,
    flexShrink: 1,
    height: '100%',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 2,
  },
  label: {flexShrink: 1, fontSize: 14, lineHeight: 20, color: '$colorText'},
  active: {fontWeight: '500', color: '$primaryDeep'},
  divider: {width: 1, height: 16, backgroundColor: '$colorBorder'},

  panel: {
    flexShrink: 1,
    paddingVertical: 4,
    borderBottomLeftRadius: '$radius_common',
    borderBottomRightRadius: '$radius_common',
    backgroundColor: '$white',
  },
  order: {...middle, height: 44, justifyContent: 'space-between', paddingHorizontal: '$pageMargin'},
})
