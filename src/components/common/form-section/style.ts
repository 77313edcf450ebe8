import {createStyle} from '@/utils/style'

export const styles = createStyle({
  label: {fontSize: 14, lineHeight: 20},
  line: {height: 1, marginHorizontal: 12, backgroundColor: '$colorBorder'},
})
