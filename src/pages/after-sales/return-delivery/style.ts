import {createStyle} from '@/utils/style'

export const styles = createStyle({
  label: {width: 120},
  line: {height: 1, marginHorizontal: 12, backgroundColor: '$colorBorder'},
})
