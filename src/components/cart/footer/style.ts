/*
 * Styles of the footer's bar, its amounts and the sheet with the price detail.
 */
import {createStyle} from '@/utils/style'

/**
 * `amounts` takes the width that the checkbox leaves in `summary`, and its texts are aligned to
 * the right. The minimum height of `amount` keeps it easy to press when it holds little text.
 */
export const styles = createStyle({
  button: {minWidth: 88, paddingHorizontal: 12},
  delete: {borderColor: '$colorTextRed'},
  deleteText: {color: '$colorTextRed'},

  summary: {alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 8},
  amounts: {flex: 1},
  amount: {minHeight: 44, alignItems: 'flex-end', justifyContent: 'center'},
  total: {fontSize: 12, lineHeight: 20, color: '$colorText', textAlign: 'right'},
  // On narrow phones a large discount wraps to a line of its own.
  lastLine: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 6},
  more: {flexDirection: 'row', alignItems: 'center', gap: 2},
  small: {fontSize: 11, lineHeight: 15, color: '$colorTextSecondary', textAlign: 'right'},
  discount: {color: '$colorTextRed'},

  detail: {height: 276},
  tip: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary', textAlign: 'center'},
  details: {gap: 16, padding: 16},
})
