import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // Its row reaches to the screen's edge, so the word ends at the page's margin.
  button: {height: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12},
  word: {fontSize: 10, lineHeight: 13, fontWeight: '500'},
})
