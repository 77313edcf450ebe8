/*
 * Styles the dark box of a toast and the layer that centres it. Values with a dollar sign are keys
 * of the theme, so a theme can change the sizes, while the colours and paddings are fixed here.
 */
import {createSheet} from '@/kit/theme'

export const styles = createSheet({
  layer: {justifyContent: 'center', alignItems: 'center'},
  box: {
    justifyContent: 'center',
    alignItems: 'center',
    minWidth: '$toast_min_width',
    maxWidth: '$toast_max_width',
    minHeight: '$toast_min_height',
    borderRadius: '$toast_border_radius',
    backgroundColor: 'rgba(0, 0, 0, .7)',
  },
  covered: {opacity: 0},
  withIcon: {padding: 24},
  withText: {paddingVertical: 8, paddingHorizontal: 12},
  icon: {width: '$toast_icon_size', height: '$toast_icon_size', marginBottom: '$toast_icon_gap'},
  message: {
    color: '#ffffff',
    fontSize: '$toast_text_font_size',
    lineHeight: '$toast_text_line_height',
    textAlign: 'center',
  },
})
