import {createStyle} from '@/utils/style'

export const styles = createStyle({
  replied: {fontSize: 13, lineHeight: 18, color: '$primaryDeep'},
  waiting: {fontSize: 13, lineHeight: 18, color: '#B97700'}, // amber that can be read on white
  rule: {height: 1, backgroundColor: '$colorBorder'},
  reply: {fontSize: 14, lineHeight: 22, color: '$colorTextSecondary'},
})
