import {columnWidth} from '@/utils/scale'
import {createStyle} from '@/utils/style'

const width = columnWidth(2, 40)

/** Until the picture has come, it is taken for a usual one. */
export const TILE = {width, height: width * 1.5}

export const styles = createStyle({
  page: {backgroundColor: '$white'},
  chosen: {color: '#0066E0'},
  // With the tiles' own margins they stand as far from the edge as the search bar does.
  grid: {paddingHorizontal: 4},
  tile: {margin: 8, borderRadius: '$radius_common', overflow: 'hidden'},
})

/** From the left, so that the first tab stays where it is when the others come. */
export const tabStyles = createStyle({
  h_tab: {flexGrow: 0},
  h_tabBarContentContainer: {justifyContent: 'flex-start', paddingHorizontal: 4},
})
