import {createStyle} from '@/utils/style'

export const styles = createStyle({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  label: {flex: 1, fontSize: 14, lineHeight: 20, color: '$colorText'},
  most: {flexShrink: 1, fontSize: 12, lineHeight: 18, color: '$colorTextRed'},
  sheet: {height: '50%', minHeight: 372},
  // Looks like the sheet's own title, which asks the first question.
  question: {paddingTop: 20, paddingBottom: 8, fontSize: 14, lineHeight: 20, color: '$colorText', textAlign: 'center'},
})
