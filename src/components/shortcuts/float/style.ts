/*
 * The layer covers the page but lets touches through to it, and clips `reach`, which extends 300
 * beyond the float.
 */
import {createStyle} from '@/utils/style'

export const styles = createStyle({
  layer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 99,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  float: {position: 'absolute', userSelect: 'none'},
  reach: {position: 'absolute', top: -300, right: -300, bottom: -300, left: -300},
  content: {flex: 1},
  untouchable: {pointerEvents: 'none'},
})
