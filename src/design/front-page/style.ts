import {createStyle} from '@/utils/style'

export const styles = createStyle({
  page: {gap: 10, paddingTop: 10, paddingHorizontal: '$pageMargin'},
  block: {borderRadius: '$radius_common'},
  grid: {paddingTop: 12, paddingBottom: 12, borderRadius: '$radius_common', backgroundColor: '$white'},
  row: {height: 76, flexDirection: 'row', justifyContent: 'space-around'},
})
