import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // Buttons that don't fit beside each other take a second row, out of a thumb's reach of the first.
  row: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 6, rowGap: 16},
  busy: {opacity: 0.6},
  button: {paddingHorizontal: 10},
})
