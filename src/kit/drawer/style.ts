/*
 * Styles for the drawer's overlay and panel. `positionRightStyle` takes the panel out of the row
 * and pins it to the right edge.
 */
import {createSheet} from '@/kit/theme'

export const styles = createSheet({
  flexRow: {flexDirection: 'row'},
  positionRightStyle: {position: 'absolute', right: 0},
  drawerWrap: {
    width: '$drawer_sidebar_default_width',
    height: '$drawer_sidebar_default_height',
    backgroundColor: '$drawer_sidebar_background_color',
  },
})
