import {createStyle} from '@/utils/style'

export const styles = createStyle({
  sheet: {height: 'auto'},
  // Looks like the sheet's own title, which asks the first question.
  question: {paddingTop: 20, paddingBottom: 8, fontSize: 14, lineHeight: 20, color: '$colorText', textAlign: 'center'},
})
