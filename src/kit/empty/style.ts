/*
 * Styles for the empty state, with most sizes and colours named by theme tokens. Width and height
 * of the image share one token, which keeps it square. The further text has a fixed width from the
 * theme, but `maxWidth` stops it from growing wider than its parent.
 */
import {createSheet} from '@/kit/theme'

export const styles = createSheet({
  emptyStateWrap: {justifyContent: 'center', alignItems: 'center', paddingVertical: '$v_spacing_xs'},
  backgroundImg: {width: '$empty_state_image_size', height: '$empty_state_image_size'},
  title: {
    marginTop: '$v_spacing_sm',
    marginBottom: '$v_spacing_xs',
    fontSize: '$font_size_caption',
    lineHeight: '$empty_state_title_line_height',
    color: '$empty_state_title_color',
    textAlign: 'center',
  },
  assistText: {
    width: '$empty_state_assist_font_width',
    maxWidth: '100%',
    marginBottom: '$v_spacing_sm',
    fontSize: '$font_size_base',
    lineHeight: '$empty_state_assist_line_height',
    color: '$empty_state_assist_font_color',
    textAlign: 'center',
  },
})
