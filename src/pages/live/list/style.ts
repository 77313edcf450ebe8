import {columnWidth, scaleSize} from '@/utils/scale'
import {createStyle} from '@/utils/style'

const GAP = 10
const EDGE = 12

export const COVER_HEIGHT = scaleSize(264)
export const ONE_WIDE = columnWidth(1, 2 * EDGE)
export const TWO_WIDE = columnWidth(2, 2 * EDGE + GAP)

export const styles = createStyle({
  // Both columns are equally wide, so each card keeps half of the gap free.
  list: {paddingHorizontal: EDGE - GAP / 2, paddingTop: '$cardGap'},
  room: {marginHorizontal: GAP / 2, marginBottom: '$cardGap'},
  goods: {marginTop: 4, marginHorizontal: -2},
  grey: {paddingBottom: 12, borderRadius: '$radius_common', backgroundColor: '$white'},
  line: {marginTop: 10, marginHorizontal: 8},
})
