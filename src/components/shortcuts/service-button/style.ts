import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // The row reaches the screen's edge, so this padding is the page's margin.
  button: {height: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12},
  word: {fontSize: 10, lineHeight: 13, fontWeight: '500'},
})
