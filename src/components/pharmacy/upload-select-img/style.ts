import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // A form's row, of which this is the editor, ends right below it.
  field: {alignSelf: 'stretch', gap: 8, paddingTop: 2, paddingBottom: 12},
  tip: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  // The tiles bring a margin of 4 each.
  pictures: {padding: 0, margin: -4},
  picture: {width: 96},
})
