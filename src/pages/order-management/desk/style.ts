/*
 * Styles for the store bar, the tabs and their skeleton.
 */
import {createStyle} from '@/utils/style'

/**
 * `store` takes all the width that the search button leaves. `name` only shrinks and doesn't grow,
 * so the arrow stays right behind a short name and isn't pushed out by a long one.
 */
export const styles = createStyle({
  bar: {flexDirection: 'row', alignItems: 'center', backgroundColor: '$white'},
  store: {flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: '$pageMargin'},
  name: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  search: {backgroundColor: '$primaryTint'},
  word: {flex: 1, paddingLeft: '$pageMargin', fontSize: 14, lineHeight: 20, color: '$colorText'},
  viewAll: {color: '$primaryDeep'},
  type: {fontSize: 12, lineHeight: 18},
  tabsSkeleton: {gap: 18, padding: 12, paddingTop: 6, backgroundColor: '$white'},
})
