/*
 * Lays out the product rows, the summary with its count and the sheet of chosen products.
 */
import {createStyle} from '@/utils/style'

/**
 * Digits of equal width keep the text beside the count from shifting when the count changes from,
 * say, 1 to 2.
 */
export const styles = createStyle({
  product: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12},
  picture: {borderRadius: '$radius_common'},
  facts: {flex: 1, gap: 6},
  name: {fontSize: 14, lineHeight: 20, color: '$colorText'},

  summary: {minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4},
  summaryText: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  count: {fontWeight: '600', color: '$primaryDeep', fontVariant: ['tabular-nums']},

  sheet: {height: '60%'},
  chosen: {flexDirection: 'row', alignItems: 'center', paddingLeft: '$pageMargin', paddingVertical: 8},
  remove: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center'},
})
