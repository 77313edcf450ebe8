/*
 * Styles for a payout method's row and its remove button. The words take all the width between
 * icon and arrow, so a long name is cut off instead of pushing the arrow out.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  row: {marginTop: '$cardGap', marginHorizontal: '$pageMargin', borderRadius: '$radius_common'},
  method: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 76,
    paddingHorizontal: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  icon: {width: 34, height: 34},
  words: {flex: 1, gap: 2},
  name: {fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$colorText'},
  account: {fontSize: 13, lineHeight: 18, color: '$colorTextSecondary', fontVariant: ['tabular-nums']},
  remove: {backgroundColor: '$colorTextRed'},
  removeText: {color: '$white'},
})
