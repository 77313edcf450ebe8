import {createStyle} from '@/utils/style'

export const styles = createStyle({
  label: {fontSize: 14, lineHeight: 20},
  chosen: {color: '$colorText'},
  placeholder: {flex: 1, fontSize: 14, textAlign: 'right', color: '$colorTextPlaceholder'},
  // As in the lines of a `Section`.
  arrow: {marginLeft: 2, marginRight: -4, color: '$colorIconAssist'},
  line: {height: 1, marginHorizontal: 12, backgroundColor: '$colorBorder'},
})
