/*
 * Styles of the search entry, where `reach` adds 6 points of touch area above and below without a
 * higher row.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  reach: {flex: 1, minWidth: 0, paddingVertical: 6, marginVertical: -6},
  box: {
    height: '$searchInputHeight',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 10,
    paddingRight: 4,
  },
  word: {flex: 1, fontSize: 13, color: '$colorTextSecondary'},
})
