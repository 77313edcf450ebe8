import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // The fixed height keeps the rows of a list equally high.
  container: {height: 55, maxWidth: 260, marginTop: 5, alignItems: 'flex-start', justifyContent: 'space-evenly'},
  member: {maxWidth: '100%', flexDirection: 'row', alignItems: 'center'},
  mark: {flexShrink: 1, width: 29, height: 16, marginRight: 4},
  price: {flexShrink: 0},
  others: {maxWidth: '100%', flexDirection: 'row', gap: 4},
  // On a narrow card the label is cut, never the amount. The label's end wraps to a second line, which the height
  // hides. If there isn't even room for "非会员", the whole label is hidden.
  labelBox: {flexShrink: 1, height: 16, flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden'},
  lineStart: {height: 16},
  label: {minWidth: 36, maxWidth: '100%'},
  normal: {fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums'], color: '$colorTextSecondary'},
})
