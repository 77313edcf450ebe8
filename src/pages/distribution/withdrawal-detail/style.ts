/*
 * Styles for the head of the withdrawal detail page, which a thin line parts from the rows.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  head: {
    alignItems: 'center',
    gap: 4,
    paddingTop: 8,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: '$colorBorder',
  },
  status: {fontSize: 13, lineHeight: 18, fontWeight: '500'},
})
