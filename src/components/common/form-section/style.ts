import {createStyle} from '@/utils/style'

export const styles = createStyle({
  label: {fontSize: 14, lineHeight: 20},
  chosen: {color: '$colorText'},
  placeholder: {flex: 1, fontSize: 14, textAlign: 'right', color: '$colorTextPlaceholder'},
  line: {height: 1, marginHorizontal: 12, backgroundColor: '$colorBorder'},
})
