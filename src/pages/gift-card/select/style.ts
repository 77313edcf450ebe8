import {createStyle} from '@/utils/style'

export const styles = createStyle({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  card: {flex: 1},
  use: {color: '$white', fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums']},
})
