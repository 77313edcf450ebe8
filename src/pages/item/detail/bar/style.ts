import {createStyle} from '@/utils/style'

export const styles = createStyle({
  bar: {flexDirection: 'row', gap: 12},
  // Each bar takes presses up to the middle of the gap between two bars.
  control: {alignItems: 'center', paddingVertical: 12, marginVertical: -6},
  label: {minWidth: 42, alignSelf: 'flex-start', fontSize: 14, lineHeight: 20, color: '$colorTextSecondary'},
  englishLabel: {width: 72}, // Longer labels wrap, so that the values stay in one column.
  content: {flex: 1, gap: 4},
  text: {fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: '$colorText'},
})
