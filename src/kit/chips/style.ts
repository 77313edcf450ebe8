import {createSheet} from '@/kit/theme'

// The height is fixed, because vertical paddings would cut the text of the small size.
const wrap = {
  flexDirection: 'row',
  alignItems: 'center',
  borderWidth: '$chips_active_wrap_border_width', // The width is the same in every state, so that nothing moves.
} as const

export const styles = createSheet({
  defaultStyle: {flexDirection: 'row', justifyContent: 'center', maxWidth: '100%'},
  normalWrap: {
    ...wrap,
    paddingHorizontal: '$normal_wrap_padding_herizontal',
    borderRadius: '$normal_wrap_border_radius',
    borderColor: '$normal_wrap_border_color',
    backgroundColor: '$normal_wrap_bg_color',
  },
  normalText: {color: '$normal_text_color', textAlign: 'center'},
  activeWrap: {
    ...wrap,
    paddingHorizontal: '$chips_active_wrap_padding_horizontal',
    borderRadius: '$chips_active_wrap_border_radius',
    borderColor: '$color_primary',
    backgroundColor: '$chips_active_wrap_bg_color',
  },
  activeText: {color: '$color_link', textAlign: 'center'},
  disabledWrap: {
    ...wrap,
    paddingHorizontal: '$chips_disabled_wrap_padding_herizontal',
    borderRadius: '$chips_disabled_wrap_border_radius',
    borderStyle: 'dashed',
    borderColor: '$chips_disabled_wrap_border_color',
  },
  disabledText: {color: '$chips_disabled_text_color', textAlign: 'center'},

  largeSizeWrap: {height: '$chips_large_wrap_height'},
  largeSizeText: {fontSize: '$chips_large_text_font_size', lineHeight: '$chips_large_text_line_height'},
  mediumSizeWrap: {height: '$chips_medium_wrap_height'},
  mediumSizeText: {fontSize: '$chips_medium_text_font_size', lineHeight: '$chips_medium_text_line_height'},
  smallSizeWrap: {height: '$chips_small_wrap_height'},
  smallSizeText: {fontSize: '$chips_small_text_font_size', lineHeight: '$chips_small_text_line_height'},

  text: {flexShrink: 1},
  iconView: {width: '$icon_view_size', height: '$icon_view_size', marginRight: '$icon_view_margin_right'},
  pressed: {opacity: 0.6},
  // The area that can be pressed. It reaches to the middle of the gap between two chips, which is about 8.
  reach: {position: 'absolute', top: -5, right: -5, bottom: -5, left: -5},
})
