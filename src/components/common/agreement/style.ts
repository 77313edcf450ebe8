import {createStyle} from '@/utils/style'

const BOX_WIDTH = 28

export const styles = createStyle({
  agreement: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingLeft: BOX_WIDTH},
  checkbox: {marginLeft: -BOX_WIDTH}, // A title that wraps stands below the label, not below the box.
  link: {flexShrink: 1, paddingVertical: 12, marginVertical: -4},
  title: {fontSize: 13, lineHeight: 18, color: '$primaryDeep'},
})

export const checkboxStyles = createStyle({
  checkedLabel: {fontSize: 13, lineHeight: 18, color: '$colorText'},
})
