import {createStyle} from '@/utils/style'

export const styles = createStyle({
  button: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  word: {fontSize: 10, lineHeight: 13, fontWeight: '500'},
})
