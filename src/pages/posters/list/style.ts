import {columnWidth} from '@/utils/scale'
import {createStyle} from '@/utils/style'

const width = columnWidth(2, 40)

/** Most posters have this shape. It keeps the place until the picture has loaded. */
export const TILE = {width, height: width * 1.5}

export const styles = createStyle({
  page: {backgroundColor: '$white'},
  chosen: {color: '#0066E0'},
  // Together with the tiles' margins, this aligns the grid with the search bar.
  grid: {paddingHorizontal: 4},
  tile: {margin: 8, borderRadius: '$radius_common', overflow: 'hidden'},
})

/** The tabs start at the left, so that the first one doesn't move when the others have loaded. */
export const tabStyles = createStyle({
  h_tab: {flexGrow: 0},
  h_tabBarContentContainer: {justifyContent: 'flex-start', paddingHorizontal: 4},
})
