import {createStyle} from '@/utils/style'

export const styles = createStyle({
  total: {fontSize: 12, lineHeight: 26, color: '$colorText'},
  amount: {color: '$colorTextRed'},
  count: {fontSize: 11, lineHeight: 15, color: '$colorTextSecondary'},
  notice: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  failed: {fontSize: 12, lineHeight: 18, color: '$colorText'},
  ways: {flexDirection: 'row', gap: 8, marginLeft: -8},
  // A way on is as high as a thumb needs. Negative margins keep the summary as high as with the amount due.
  way: {minWidth: 44, height: 44, justifyContent: 'center', marginTop: -12, marginBottom: -9, paddingHorizontal: 8},
  wayText: {fontSize: 14, lineHeight: 20, color: '$primaryDeep'},
})
