import {createStyle} from '@/utils/style'

export const styles = createStyle({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  tick: {marginRight: -8}, // The checkbox keeps room for a label, which it doesn't have here.
  picture: {width: 96, height: 96, borderRadius: '$radius_sm'},
  facts: {flex: 1},
  name: {fontSize: 14, lineHeight: 18, color: '$colorText'},
  detail: {marginTop: 2, fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
  foot: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 6},
  // On narrow phones the label stands above the amount.
  price: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4},
  label: {fontSize: 12, lineHeight: 16, color: '$colorTextRed'},
  fee: {color: '$colorTextRed'},
  out: {color: '$colorTextSecondary'},
})
