import {createStyle} from '@/utils/style'

export const GAP = 10

export const styles = createStyle({
  card: {marginBottom: '$cardGap'},
  columns: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between'},
  strip: {gap: GAP},
  hybrid: {flexDirection: 'row', gap: GAP, marginBottom: '$cardGap'},
  smallOnes: {justifyContent: 'space-between'},
})
