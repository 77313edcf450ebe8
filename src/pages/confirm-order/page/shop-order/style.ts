/*
 * Holds the styles that the rows of a shop's order share, from its header down to the subtotal.
 * Values that start with `$` are names that `createStyle` receives in place of fixed colours and
 * sizes.
 */
import {createStyle} from '@/utils/style'

/**
 * `link` and `switch` are 44 high for the finger, but their margins of -11 above and below leave
 * 44 - 22 = 22 in the layout, which is the line height of `shopName`. Change the height and the
 * margins together, or the header's row grows. The limits in percent on `benefitTag` and `amounts`
 * leave room for the text beside them, which takes the rest through `flex: 1`.
 */
export const styles = createStyle({
  shop: {flexDirection: 'row', alignItems: 'flex-start', gap: 8},
  whose: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8},
  shopName: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: '$colorText'},
  link: {height: 44, marginVertical: -11, justifyContent: 'center'},
  switch: {height: 44, marginVertical: -11, flexDirection: 'row', alignItems: 'center'},
  switchText: {fontSize: 13, lineHeight: 18, color: '$primaryDeep'},

  group: {gap: 12},
  nextGroup: {paddingTop: 12, borderTopWidth: 1, borderColor: '$colorBorder'},
  benefit: {flexDirection: 'row', alignItems: 'flex-start', gap: 6},
  benefitTag: {maxWidth: '40%', paddingTop: 1},
  benefitText: {flex: 1, fontSize: 12, lineHeight: 18, color: '$colorText'},
  warning: {fontSize: 12, lineHeight: 18, color: '$colorTextRed'},

  line: {gap: 8},
  product: {flexDirection: 'row', gap: 8},
  facts: {flex: 1, gap: 4},
  name: {fontSize: 14, lineHeight: 20, color: '$colorText'},
  note: {fontSize: 12, lineHeight: 18, fontVariant: ['tabular-nums'], color: '$colorTextSecondary'},
  amounts: {maxWidth: '50%', alignItems: 'flex-end', gap: 2},
  gifts: {gap: 12, padding: 8, borderWidth: 1, borderColor: '$colorBorder', borderRadius: '$radius_common'},

  dueNow: {color: '$primaryDeep'},
  noteField: {paddingHorizontal: 0, marginVertical: -6},
  noteLabel: {color: '$colorText'},
  subtotal: {flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end', gap: 4},
  subtotalText: {fontSize: 13, lineHeight: 20, color: '$colorText'},

  tip: {
    marginTop: '$cardGap',
    marginHorizontal: '$pageMargin',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: '$radius_common',
    backgroundColor: 'rgba(254, 171, 0, 0.1)',
  },
  tipText: {fontSize: 12, lineHeight: 18, color: '$colorTextAmber'},
})
