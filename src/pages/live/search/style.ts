import {createStyle} from '@/utils/style'

export const styles = createStyle({
  rooms: {paddingTop: '$cardGap'},
  room: {marginHorizontal: '$pageMargin', marginBottom: '$cardGap'},
  sheet: {height: '100%', maxHeight: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0},
})
