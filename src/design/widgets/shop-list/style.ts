/*
 * Styles for the list's two columns, its placeholders, its empty and failed states, and the link
 * to the search.
 */
import {createStyle} from '@/utils/style'

/**
 * Shared by the placeholders and the messages, so they keep the same gap and corners. `as const`
 * keeps the theme names as literal types.
 */
const shape = {marginBottom: '$cardGap', borderRadius: '$radius_common'} as const

export const styles = createStyle({
  gap: {marginBottom: '$cardGap'},
  greyRow: {...shape, flexDirection: 'row', gap: 8, padding: 8, backgroundColor: '$white'},
  columns: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between'},
  columnShape: {...shape, height: 212},
  nothing: {...shape, backgroundColor: '$white'},

  more: {height: 44, alignItems: 'center', justifyContent: 'center', backgroundColor: '$colorBackground'},
  pill: {
    minWidth: 92,
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: '$primaryColor',
    borderRadius: 14,
    backgroundColor: '$white',
  },
  pillText: {fontSize: 12, color: '$primaryDeep'},
})
