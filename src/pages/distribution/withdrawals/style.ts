/*
 * Styles for a withdrawal's card in the list. The amount's column takes the free width, while a
 * long status may shrink and stays aligned to the right.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: '$cardGap',
    marginHorizontal: '$pageMargin',
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  amount: {flex: 1, gap: 4},
  time: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
  status: {flexShrink: 1, fontSize: 13, lineHeight: 18, fontWeight: '500', textAlign: 'right'},
})
