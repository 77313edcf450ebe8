/*
 * Holds the looks of the note and of the error. The error's entries are laid over the normal ones,
 * so they name just what differs: the message keeps its size and width and changes its colour.
 */
import {createSheet} from '@/kit/theme'

export const styles = createSheet({
  wrap: {paddingHorizontal: '$inline_text_message_padding_horizontal', backgroundColor: '#fff'},
  errorWrap: {
    paddingVertical: '$inline_text_message_padding_vertical',
    borderTopWidth: '$inline_text_error_message_border_top_width',
    borderTopColor: '$inline_text_error_message_border_top_color',
    backgroundColor: '$inline_text_error_message_background_color',
  },
  message: {
    width: '100%',
    fontSize: '$inline_text_message_font_size',
    lineHeight: '$inline_text_message_line_height',
    color: '$inline_text_message_color',
  },
  errorMessage: {color: '$inline_text_error_message_color'},
})
