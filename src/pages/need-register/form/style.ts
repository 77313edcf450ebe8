import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // The button is 44 high for the thumb, but takes only the 22 of its line.
  remove: {flexDirection: 'row', alignItems: 'center', gap: 4, height: 44, marginVertical: -11},
  removeText: {fontSize: 13, lineHeight: 18, color: '$colorTextRed'},
  add: {marginTop: '$cardGap', marginHorizontal: '$pageMargin'},
})
