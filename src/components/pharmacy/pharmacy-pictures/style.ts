import {createStyle} from '@/utils/style'

export const styles = createStyle({
  // The form's row has no padding of its own below this field.
  field: {alignSelf: 'stretch', gap: 8, paddingTop: 2, paddingBottom: 12},
  tip: {fontSize: 12, lineHeight: 18, color: '$colorTextSecondary'},
  // The picture tiles have a margin of 4 each.
  pictures: {padding: 0, margin: -4},
  picture: {width: 96},
})
