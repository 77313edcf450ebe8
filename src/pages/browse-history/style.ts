/*
 * Styles for the list and its day titles, whose digits are equally wide.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  list: {paddingBottom: 12},
  day: {
    marginTop: 12,
    marginHorizontal: '$pageMargin',
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    fontVariant: ['tabular-nums'],
    color: '$colorText',
  },
})
