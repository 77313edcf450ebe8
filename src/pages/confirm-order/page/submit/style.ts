import {createStyle} from '@/utils/style'

export const styles = createStyle({
  total: {fontSize: 12, lineHeight: 26, color: '$colorText'},
  amount: {color: '$colorTextRed'},
  count: {fontSize: 11, lineHeight: 15, color: '$colorTextSecondary'},
  notice: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
})
