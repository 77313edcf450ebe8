import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // The button is as high as a thumb needs. Negative margins keep the row low, and take back some of the space after a
  // label.
  button: {flexDirection: 'row', alignItems: 'center', height: 44, marginVertical: -12, marginRight: -12},
  code: {fontSize: 16, lineHeight: 22, color: '$colorText'},
  triangle: {marginLeft: 4, marginRight: 8, color: '$colorIconAssist'},
  line: {width: 1, height: 20, backgroundColor: '$colorBtnBorder'},

  sheet: {height: '80%'},
  row: {flexDirection: 'row', alignItems: 'center', width: '90%', height: 40, paddingLeft: 16},
  letter: {width: 24, fontSize: 12, lineHeight: 16, color: '$colorTextSecondary', textAlign: 'center'},
  name: {flex: 1, fontSize: 14, lineHeight: 20, color: '$colorText'},
  rowCode: {marginLeft: 8, fontSize: 12, lineHeight: 16, color: '$colorTextSecondary'},
})
