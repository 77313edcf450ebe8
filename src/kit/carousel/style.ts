/*
 * Defines the look of the dots and arrows, with theme values for the dots and fixed numbers for
 * the arrows.
 */
import {createSheet} from '@/kit/theme'

/**
 * The negative margin is half of the height, which puts the middle of the box at 50%.
 */
const arrow = {
  position: 'absolute',
  top: '50%',
  justifyContent: 'center',
  alignItems: 'center',
  width: 44,
  height: 44,
  marginTop: -22,
} as const

/**
 * prev and next are touch areas of 44, and arrow is the visible circle of 32 centred in them.
 * pointActiveStyle changes just the colour, so the size comes from pointStyle.
 */
export const styles = createSheet({
  pagination: {position: 'absolute', justifyContent: 'center', alignItems: 'center'},
  paginationX: {right: 0, bottom: 0, left: 0, height: '$carousel_pagination_height_x'},
  paginationY: {top: 0, right: 0, bottom: 0, width: '$carousel_pagination_width_y'},
  pointStyle: {
    width: '$carousel_point_size',
    height: '$carousel_point_size',
    borderRadius: '$carousel_point_border_radius',
    backgroundColor: '$carousel_point_background_color',
  },
  spaceStyle: {
    marginHorizontal: '$carousel_point_space_margin_horizontal',
    marginVertical: '$carousel_point_space_margin_vertical',
  },
  pointActiveStyle: {backgroundColor: '$carousel_point_active_background_color'},
  prev: {...arrow, left: 0},
  next: {...arrow, right: 0},
  arrow: {
    justifyContent: 'center',
    alignItems: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, .8)',
  },
})
