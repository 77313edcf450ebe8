import {isNarrowPhone} from '@/utils/scale'
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  summary: {flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: isNarrowPhone ? 6 : 10},
  badge: {alignSelf: 'center'},
  call: {minHeight: 44, justifyContent: 'center'},
  facet: {alignItems: 'center', gap: 2},
  facetText: {fontSize: 10, lineHeight: 14, color: '$colorTextSecondary'},
  rule: {width: 1, height: 24, backgroundColor: '$colorBorder'},
  sums: {flex: 1, gap: 1},
  // An original price that doesn't fit beside the total wraps to a second line, which the fixed height hides. A price
  // that is cut off would mislead.
  amounts: {
    height: 23,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 4,
    overflow: 'hidden',
  },
  original: {fontSize: 11, lineHeight: 14},
  fee: {fontSize: 10, lineHeight: 14, color: '$colorTextSecondary'},
  button: {minWidth: 92, paddingHorizontal: 12},
})
