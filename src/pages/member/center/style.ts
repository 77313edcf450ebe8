/*
 * Styles the member centre and its sheet. A tile starts at 40% of the width and grows, so two fit
 * in a row, a third would need 120% and wraps, and a tile alone in its row fills it.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  card: {marginTop: '$cardGap', marginHorizontal: '$pageMargin'},

  figures: {flexDirection: 'row', flexWrap: 'wrap', gap: '$cardGap', margin: '$pageMargin', marginVertical: '$cardGap'},
  figure: {flexGrow: 1, flexBasis: '40%', gap: 4, padding: 12, borderRadius: '$radius_common'},
  figureHead: {flexDirection: 'row', alignItems: 'center', gap: 6},
  title: {flex: 1, fontSize: 13, lineHeight: 18, color: '$gray'},
  value: {fontSize: 18, lineHeight: 26, fontWeight: '600', color: '$colorText', fontVariant: ['tabular-nums']},
  note: {marginHorizontal: '$pageMargin', fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},

  choices: {gap: 12, paddingTop: 8, paddingHorizontal: '$pageMargin', paddingBottom: 12},
})
