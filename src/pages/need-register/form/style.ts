import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // As high as a thumb, in a line of 22.
  remove: {flexDirection: 'row', alignItems: 'center', gap: 4, height: 44, marginVertical: -11},
  removeText: {fontSize: 13, lineHeight: 18, color: '$colorTextRed'},
  add: {marginTop: '$cardGap', marginHorizontal: '$pageMargin'},
})
